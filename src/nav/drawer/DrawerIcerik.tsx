/*
 * Builds the main menu of the drawer from the window width, the sign-in state and the member's
 * permissions. Wide windows get extra rows, and the rows for management, librarians and ads each
 * depend on a condition of their own. Most rows follow a link and are given closeDrawer. The
 * management and librarian buttons set the drawer's kind instead, after which DrawerIc swaps this
 * body for another.
 */
import { memo } from 'react';
import { useNokta } from '../../api/useNokta';
import { useGetYonetimAcilSayilar } from '../../api/useSayilariYenile';
import { useReklamConfig } from '../../features/ads/useReklamConfig';
import { useAkisYeniVarMi } from '../../features/feed/useAkisYeniVarMi';
import { useGetPopulerTab } from '../../features/feed/useGetPopulerTab';
import { YillikButon } from '../../features/goals/YillikButon';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkAramaKutusu } from '../../links/useLinkAramaKutusu';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useLinkReklamlar } from '../../links/useLinkReklamlar';
import { noktalar } from '../../state/noktalar';
import { useDurum } from '../../state/useDurum';
import { useTakiplerYeniVarMi } from '../../state/useTakiplerYeniVarMi';
import { useKutuphanecilikYetkisi, useUyeDurum, useUyeSec } from '../../state/useUyeBilgileri';
import { useIsBpMobile } from '../../style/useWindowSizes';
import { DrawerAppBilgiDynamic } from '../../ui/drawer/DrawerAppBilgi';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../../ui/drawer/DrawerItem';
import {
  IkonMtAnaSayfaBos,
  IkonMtAraBos,
  IkonMtAtesBos,
  IkonMtHikayelerBos,
  IkonMtIlgilerBos,
  IkonMtReklamlar,
  IkonSag,
  IkonV3KitapBos,
  IkonV3NeokusamBos,
  IkonVideolarBos,
  IkonYonetim,
} from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { DrawerKesfet } from './DrawerKesfet';
import { DrawerProfil } from './DrawerProfil';
import { useSetDrawerTuru } from './DrawerTuruProvider';
import { HesapMenuEpostaOnayi } from './HesapMenuEpostaOnayi';
import { useHesapMenusu } from './useHesapMenusu';

/**
 * The value is not taken to be a text here, so whoever shows it has to check its type first.
 */
export const useKutuphaneciButonBilgi = () =>
  useDurum(({ genelCevap }) => genelCevap.kutuphaneciButonBilgi);

// These three leave the drawer open: it only changes its menu.

export function DrawerYonetimButon() {
  const { yonetim } = useCeviri('ortak');
  const setTuru = useSetDrawerTuru();
  // The cast marks the count as optional: while it is missing, sayi is undefined.
  const { toplamBekleyen } = useGetYonetimAcilSayilar() as { toplamBekleyen?: number };
  return (
    <DrawerItem
      title={yonetim}
      ikon={IkonYonetim}
      IkonSag={IkonSag}
      sayi={toplamBekleyen}
      onPress={() => setTuru('yonetim')}
    />
  );
}

export function DrawerKutuphanecilikButon() {
  const { kutuphanecilik } = useCeviri('ortak');
  const setTuru = useSetDrawerTuru();
  // Only the first element is needed here, the flag that shows the dot.
  const [noktaVarMi] = useNokta(noktalar.kciRehberi);
  // Passed on only when it is a string. Any other value becomes undefined, so the row never gets
  // an object or a number as its text.
  const bilgi = useKutuphaneciButonBilgi();
  return (
    <DrawerItem
      title={kutuphanecilik}
      ikon={IkonV3KitapBos}
      IkonSag={IkonSag}
      nokta={noktaVarMi}
      bilgi={typeof bilgi === 'string' ? bilgi : undefined}
      onPress={() => setTuru('kutuphanecilik')}
    />
  );
}

export function DrawerReklamlarButon() {
  const { reklamlar } = useCeviri('ortak');
  // This row follows a link, where the two buttons above call setTuru.
  const reklamlarLinki = useLinkReklamlar();
  return (
    <DrawerItem
      title={reklamlar}
      ikon={IkonMtReklamlar}
      ikonFontSize={24}
      IkonSag={IkonSag}
      onPress={reklamlarLinki('')}
    />
  );
}

/** The web site's messages entry. */
export const DrawerWebMesajlar = () => null;

/**
 * Rendered only in wide windows. As a component of its own it also keeps the hooks for new posts
 * from running in narrow ones.
 */
function GenisEkranSatirlari({ closeDrawer }: { closeDrawer: () => void }) {
  const { akis, ara } = useCeviri('ortak');
  const aramaLinki = useLinkAramaKutusu();
  const [akisYeniVarMi] = useAkisYeniVarMi();
  // Either flag is enough to light the dot on the feed row: new posts in the feed, or something
  // new from those followed.
  const takiplerYeniVarMi = useTakiplerYeniVarMi();
  return (
    <>
      <DrawerItem
        title={akis}
        ikon={IkonMtAnaSayfaBos}
        sayfa="akis"
        nokta={akisYeniVarMi || takiplerYeniVarMi}
        closeDrawer={closeDrawer}
      />
      <DrawerItem
        title={ara}
        ikon={IkonMtAraBos}
        onPress={aramaLinki({ q: '' })}
        closeDrawer={closeDrawer}
      />
    </>
  );
}

function DrawerIcerikHam({ closeDrawer, mini }: { closeDrawer: () => void; mini?: boolean }) {
  const m = useCeviri('ortak');
  // All the wide-only rows below share this one value, so they appear and vanish together when the
  // window crosses the mobile breakpoint.
  const genisMi = !useIsBpMobile();
  const uyeMi = useUyeDurum();
  // The reminder also needs uyeMi, because a missing approval alone does not show that somebody is
  // signed in.
  const epostaOnayi = useUyeSec(({ uye }) => uye.epostaOnayi);
  // yetkiler may be missing, and then the result is false. A min of 0 also counts as no
  // permission, while 1 shows the management row.
  const yonetimMi = useUyeSec(({ uye }) => !!uye.yetkiler?.min);
  const kutuphaneciMi = useKutuphanecilikYetkisi();
  // The three conditions are independent of each other, so a member can see none, some or all of
  // the special rows.
  const { isPanelActive } = useReklamConfig();
  // The account menu may be absent, which leaves raporButon undefined and the yearly button out.
  // The mini drawer leaves it out even when the data is there.
  const raporButon = useHesapMenusu()?.raporButon;
  // With a tab at hand, the popular row opens 'populer/[s]' with that tab as s. Without one it
  // opens plain 'populer', so the route never gets an empty parameter.
  const siralama = useGetPopulerTab();
  // Each link(...) call below runs while rendering and only prepares what a press will do.
  const link = useLinkDynamic();
  return (
    <>
      {genisMi && <GenisEkranSatirlari closeDrawer={closeDrawer} />}
      <DrawerItem
        title={m.videolar}
        ikon={IkonVideolarBos}
        onPress={link('video')}
        closeDrawer={closeDrawer}
      />
      <DrawerItem
        title={m.populer}
        ikon={IkonMtAtesBos}
        onPress={siralama ? link('populer/[s]', { s: siralama }) : link('populer')}
        closeDrawer={closeDrawer}
      />
      {genisMi && (
        <DrawerItem
          title={m.konular}
          ikon={IkonMtIlgilerBos}
          onPress={link('konular')}
          closeDrawer={closeDrawer}
        />
      )}
      <DrawerItem
        title={m.neOkusam}
        ikon={IkonV3NeokusamBos}
        ikonFontSize={28}
        onPress={link('ne-okusam')}
        closeDrawer={closeDrawer}
      />
      {genisMi && (
        <>
          <DrawerWebMesajlar />
          <DrawerItem
            title={m.Hikayeler}
            ikon={IkonMtHikayelerBos}
            sayfa="hikayeler"
            closeDrawer={closeDrawer}
          />
        </>
      )}
      {uyeMi && !epostaOnayi && <HesapMenuEpostaOnayi setHiddenVisible={closeDrawer} />}
      {raporButon && !mini && <YillikButon isDikey item={raporButon} onPressed={closeDrawer} />}
      <DrawerProfil closeDrawer={closeDrawer} />
      <DrawerCizgi />
      {yonetimMi && <DrawerYonetimButon />}
      {kutuphaneciMi && <DrawerKutuphanecilikButon />}
      {isPanelActive && <DrawerReklamlarButon />}
      <DrawerKesfet setHiddenVisible={closeDrawer} />
      {genisMi && (
        <>
          <DrawerCizgi />
          <DrawerAppBilgiDynamic />
        </>
      )}
      <Kap className="mt-4" />
    </>
  );
}

/** The main menu of the drawer. */
export const DrawerIcerik = memo(DrawerIcerikHam);
