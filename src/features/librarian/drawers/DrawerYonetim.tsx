/*
 * Draws the administrators' menu and keeps its rights and counts fresh. `DrawerYonetimHam` loads
 * one menu object through `useCekmeceMenusu` and hands it to the smaller menus, each of which
 * checks its own right and draws nothing without it. Reloads come from the hook's timer, from the
 * app returning to the front and from the button at the bottom. Each answer also refreshes the
 * counts kept elsewhere through `sayilariYenile`.
 */
import { memo, useEffect, useRef } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { surumBilgileri } from '../../../base/config/surumBilgileri';
import { nu } from '../../../base/nu';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useAppFocus } from '../../../state/useAppFocus';
import { Buton } from '../../../ui/button/Buton';
import { DrawerCizgi } from '../../../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import {
  IkonMtAnaSayfaBos,
  IkonMtGeriBildirim,
  IkonMtGozBos,
  IkonMtHikayelerBos,
  IkonSag,
  IkonVideolarBos,
} from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { devMi } from './devMi';
import { MenuOkurSikayetleri } from './MenuOkurSikayetleri';
import { MenuOneriler } from './MenuOneriler';
import { MenuPerformans } from './MenuPerformans';
import { MenuSayilar } from './MenuSayilar';
import { MenuSikayetler } from './MenuSikayetler';
import { MenuVeritabanlari } from './MenuVeritabanlari';
import { useCekmeceMenusu } from './useCekmeceMenusu';
import { YonetimDevOgeleri } from './YonetimDevOgeleri';
import { YonetimIpAyarla } from './YonetimIpAyarla';
import { YonetimReklamlar } from './YonetimReklamlar';
import type { YonetimMenuProps, YonetimMenusu } from './yonetimMenusu';

/**
 * Milliseconds: 20 seconds between two silent loads while the drawer is open.
 */
const ARALIK = 20_000;
/**
 * `sayiVarsa(5, 'okunmamış')` gives "5 okunmamış", and a count of zero or less gives empty text.
 * The test uses `nu`, but the text prints the value as it came.
 */
const sayiVarsa = (sayi: unknown, ad: string) => (nu(sayi) > 0 ? `${sayi} ${ad}` : '');

/** What waits for moderators: stories, videos, topics. */
function IcerikOgeleri({ menu, closeDrawer, mini }: YonetimMenuProps) {
  // `yetkiBaslikYonetimi` opens both the topics and the stories. They stand in separate blocks
  // because the videos, with a right of their own, come between them. Each block brings its
  // divider along, so a hidden block leaves no stray line.
  const yonetim = useLinkYonetim();
  const link = useLinkDynamic();
  const ortak = { closeDrawer, mini };
  return (
    <>
      {!!menu.yetkiBaslikYonetimi && (
        <>
          <DrawerCizgi mini={mini} />
          <DrawerItem
            {...ortak}
            title="Başlıklar"
            ikon={IkonSag}
            bilgi={nu(menu.bekleyenBasliklar) > 0 ? String(menu.bekleyenBasliklar) : ''}
            onPress={yonetim('basliklar/basliklar')}
          />
        </>
      )}
      {!!menu.yetkiVideoYonetimi && (
        <>
          <DrawerCizgi mini={mini} />
          <DrawerItem
            {...ortak}
            title="Videolar"
            ikon={IkonVideolarBos}
            sayi={menu.bekleyenVideolar}
            onPress={link('y/videolar')}
          />
        </>
      )}
      {!!menu.yetkiBaslikYonetimi && (
        <>
          <DrawerCizgi mini={mini} />
          <DrawerItem
            {...ortak}
            title="Hikayeler"
            ikon={IkonMtHikayelerBos}
            sayi={menu.bekleyenHikayeler}
            onPress={yonetim('hikayeler/hikayeler')}
          />
        </>
      )}
    </>
  );
}

/**
 * Unlike `YonetimMenuProps` this has no `menu`, because the drawer fetches the menu and passes it
 * down.
 */
type Props = { closeDrawer: () => void; mini?: boolean };

function DrawerYonetimHam({ closeDrawer, mini }: Props) {
  const apiGet = useApiV2Get();
  const sayilariYenile = useSayilariYenile('DrawerYonetim');
  const yonetim = useLinkYonetim();
  const link = useLinkDynamic();
  // `loading` is true during silent loads too, so the button at the bottom also shows the timer's
  // work. `yukle` takes the silent flag, and a call made while another load runs returns at once.
  const { menu, loaded, loading, yukle } = useCekmeceMenusu<YonetimMenusu>({
    // Silent loads suppress both messages and the login popup. Those the administrator starts with
    // the button, and the first one, do not.
    cek: (sessiz) =>
      apiGet<ApiCevabi & { menu?: YonetimMenusu }>({
        url: 'yonetim/genel/menu',
        noMesaj: sessiz,
        noGirisPopup: sessiz,
      }),
    aralik: ARALIK,
    // Runs after each completed request, even when the answer holds no menu. `void` drops the
    // result, so the menu does not wait for the refresh.
    onCevap: () => void sayilariYenile(),
  });
  const onPlanda = useAppFocus();
  // Starts with the current focus, so mounting in front does not count as a return and adds no
  // load to the hook's own first one.
  const oncekiOdak = useRef(onPlanda);
  // Only a change from false to true loads again. The hook's timer skips its turns while the app
  // is away, so without this the counts could stay old for up to 20 seconds after the return. The
  // effect does not look at whether the drawer is open.
  useEffect(() => {
    if (onPlanda && !oncekiOdak.current) void yukle(true);
    // Must come after the comparison; written earlier, it would make the old and new values equal
    // and no return would be noticed.
    oncekiOdak.current = onPlanda;
  }, [onPlanda, yukle]);

  // Waits for the first load only; the old menu stays on screen during later ones.
  if (!loaded) return <Yukleniyor className="pv-10" />;
  const ortak = { closeDrawer, mini };
  // The smaller menus get `menu` as well, while plain entries get only `ortak`.
  const p = { ...ortak, menu };
  return (
    <>
      <DrawerItem
        {...ortak}
        title="Ana Sayfa"
        ikon={IkonMtAnaSayfaBos}
        onPress={yonetim('ana-sayfa')}
      />
      <DrawerItem
        {...ortak}
        title="Geri Bildirimler"
        ikon={IkonMtGeriBildirim}
        bilgi={`${sayiVarsa(menu.okunmamisGeriBildirimler, 'okunmamış')} ${sayiVarsa(menu.isaretliGeriBildirimler, 'işaretli')}`}
        onPress={link('y/geri-bildirimler')}
      />
      <MenuPerformans {...p} />
      <MenuSikayetler {...p} />
      <MenuOkurSikayetleri {...p} />
      <YonetimReklamlar {...p} />
      <IcerikOgeleri {...p} />
      <DrawerCizgi mini={mini} />
      {!!menu.yetkiKciBasvurulari && (
        <DrawerItem
          {...ortak}
          title="Kütüphaneci Başvuruları"
          ikon={IkonSag}
          bilgi={`${Math.trunc(nu(menu.bekleyenKutuphaneciBavurulari))} başvuru`}
          sayi={Math.trunc(nu(menu.bekleyenKutuphaneciBavurulariAcil))}
          onPress={yonetim('kutuphaneci-basvurulari')}
        />
      )}
      {devMi(menu) && (
        <DrawerItem
          {...ortak}
          title="Gösterimler"
          ikon={IkonMtGozBos}
          onPress={yonetim('gosterimler')}
        />
      )}
      <MenuOneriler {...p} />
      <MenuVeritabanlari {...p} />
      <MenuSayilar {...p} />
      <YonetimDevOgeleri {...p} />
      <DrawerCizgi />
      <Kap className="flex-row flex-wrap flex-center gap-2 pv-3">
        <Yazi silik fontSize={12}>
          {surumBilgileri.appSurum}
        </Yazi>
        {!!menu.yetkiDev && <YonetimIpAyarla />}
        <Buton
          size="small"
          variant="cizgi"
          loading={loading}
          disabled={loading}
          onPress={() => void yukle()}
        >
          Yenile
        </Buton>
      </Kap>
    </>
  );
}

/** The administrators' menu. */
export const DrawerYonetim = memo(DrawerYonetimHam);
