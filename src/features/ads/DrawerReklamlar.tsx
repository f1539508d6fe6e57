/*
 * Lists the advertiser pages in the drawer and marks the one that is open. satir builds the props
 * that the plain links share, from the name of their section, and the seo of the current page is
 * compared with these names. The item that creates an ad is written out by hand, because it opens
 * ReklamOlustur and follows no link.
 */
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useLinkHakkinda } from '../../links/useLinkHakkinda';
import { useLinkReklamlar } from '../../links/useLinkReklamlar';
import { useSayfaSeo } from '../../links/web/useSayfaSeo';
import { useUyeDurum } from '../../state/useUyeBilgileri';
import { Dugme } from '../../ui/Dugme';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../../ui/drawer/DrawerItem';
import {
  IkonBakiye,
  IkonBilgiC,
  IkonMtAnaSayfaBos,
  IkonMtEkleKutuBos,
  IkonMtReklamlar,
  IkonMtSSS,
  IkonSatinAl,
} from '../../ui/icon/ikonlar';
import { Yazi } from '../../ui/Yazi';
import { ReklamOlustur } from './promote/ReklamOlustur';
import { useDilReklamlar } from './useDilReklamlar';
import { useReklamBakiyesi } from './useReklamBakiyesi';

/**
 * closeDrawer goes to each link row and to ReklamOlustur; mini goes to the rows and the dividing
 * lines.
 */
type Props = { closeDrawer: () => void; mini?: boolean };

/** The advertiser menu of the drawer. */
export function DrawerReklamlar({ closeDrawer, mini }: Props) {
  const m = useDilReklamlar();
  const { hakkindaMenu } = useCeviri('ortak');
  const ek = useEkMetin();
  const uyeMi = useUyeDurum();
  // The hook runs for visitors too, as hooks may not be conditional; the balance is shown only
  // when uyeMi is true.
  const bakiye = useReklamBakiyesi();
  const reklamlarLinki = useLinkReklamlar();
  const hakkindaLinki = useLinkHakkinda();
  const { seo } = useSayfaSeo();
  // The first name is both the target of the link and a match for the active mark; the others only
  // mark. With satir('reklamlar', 'reklam') the item is active on either page, yet it links to
  // 'reklamlar'.
  const satir = (bolum: string, ...digerleri: string[]) => ({
    mini,
    closeDrawer,
    active: [bolum, ...digerleri].includes(seo),
    onPress: reklamlarLinki(bolum),
  });
  // Props that follow a spread satir add to it. The create item has no onPress or closeDrawer of
  // its own: ReklamOlustur around it gets closeDrawer as onOpen.
  return (
    <>
      <DrawerItem {...satir('')} title={m.anaSayfa} ikon={IkonMtAnaSayfaBos} />
      <DrawerItem {...satir('reklamlar', 'reklam')} title={m.reklamlar} ikon={IkonMtReklamlar} />
      <ReklamOlustur onOpen={closeDrawer}>
        <DrawerItem
          mini={mini}
          active={seo === 'reklam-olustur'}
          title={m.reklamOlustur}
          ikon={IkonMtEkleKutuBos}
          color="mavi"
        />
      </ReklamOlustur>
      <DrawerCizgi mini={mini} />
      <DrawerItem
        {...satir('odemelerim')}
        title={m.odemelerim}
        ikon={IkonBakiye}
        bilgi={uyeMi ? ek('bakiyeniz')(bakiye) : undefined}
      />
      <DrawerItem {...satir('odeme-ekle', 'odeme-yap')} title={m.odemeEkle} ikon={IkonSatinAl} />
      <DrawerCizgi mini={mini} />
      <DrawerItem {...satir('sik-sorulan-sorular')} title={m.sikSorulanSorular} ikon={IkonMtSSS} />
      <DrawerItem {...satir('iletisim')} title={m.iletisim} ikon={IkonBilgiC} />
      <Dugme
        className="p-2 active:opacity-65__i"
        onPress={hakkindaLinki({ seo: 'lirevo-reklam-sozlesmesi' })}
      >
        <Yazi fb fontSize={14} color="mavi">
          {hakkindaMenu['lirevo-reklam-sozlesmesi']}
        </Yazi>
      </Dugme>
    </>
  );
}
