/*
 * Draws the librarians' menu in the drawer from the rights and counts that `useCekmeceMenusu`
 * fetches. `DrawerKutuphanecilikHam` owns the request and shows a spinner until the first load
 * ends. It then passes the fetched menu to `KutuphaneciOgeleri` for the group behind the librarian
 * right, and places the entries with rights of their own below it. The lists of moderators and
 * librarians and the account entry at the bottom need no right.
 */
import { memo } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useNokta } from '../../../api/useNokta';
import { ayarlar } from '../../../base/config/ayarlar';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitapEkle } from '../../../links/useLinkKitapEkle';
import { useLinkKutuphaneciListesi } from '../../../links/useLinkKutuphaneciListesi';
import { useLinkKutuphanecilikAkis } from '../../../links/useLinkKutuphanecilikAkis';
import { useLinkOkur } from '../../../links/useLinkOkur';
import { useLinkYazarEkle } from '../../../links/useLinkYazarEkle';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { noktalar } from '../../../state/noktalar';
import { DrawerCizgi } from '../../../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import {
  IkonLirevoSiyah,
  IkonMtAnaSayfaBos,
  IkonMtAtesBos,
  IkonMtEkleKutuBos,
  IkonMtSSS,
  IkonSag,
} from '../../../ui/icon/ikonlar';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useLinkIstekler } from '../useLinkIstekler';
import { useCekmeceMenusu } from './useCekmeceMenusu';
import { useLinkKutuphanecilikRehberi } from './useLinkKutuphanecilikRehberi';
import { useLinkYonlendirmeler } from './useLinkYonlendirmeler';

/**
 * Milliseconds, so the menu is asked for again every 10 seconds while the drawer is open and the
 * app is in front.
 */
const ARALIK = 10_000;
const { kutuphanecilerHesabi } = ayarlar;

/**
 * All fields are optional because the menu is an empty object until an answer brings one. Two of
 * the rights are tested for truthiness alone, while `yetkiModlukIcerikDenetleme` is read as a
 * number.
 */
type KutuphanecilikMenusu = {
  yetkiKutuphanecilik?: unknown;
  bekleyenIstekler?: Sayi;
  yetkiModlukIcerikDenetleme?: Sayi;
  bekleyenKutuphaneciIstekleri?: Sayi;
  yetkiIcerikYonlendirme?: unknown;
};

/**
 * The menu is not among the props, since the drawer loads it itself; `KutuphaneciOgeleri` adds it
 * to this type.
 */
type Props = { closeDrawer: () => void; mini?: boolean };

/**
 * A count of 3 gives "3 istek"; a missing or zero count gives empty text, so the entry stays
 * without a note rather than saying "0 istek".
 */
const istekSayisi = (sayi?: Sayi) => (nu(sayi) ? `${sayi} istek` : '');

/**
 * Taking `menu` out of the props leaves `closeDrawer` and `mini` in `ortak`, which is spread into
 * each entry.
 */
function KutuphaneciOgeleri({ menu, ...ortak }: Props & { menu: KutuphanecilikMenusu }) {
  const m = useCeviri('kutuphanecilik');
  const akis = useLinkKutuphanecilikAkis();
  const istekler = useLinkIstekler();
  const kitapEkle = useLinkKitapEkle();
  const yazarEkle = useLinkYazarEkle();
  const rehber = useLinkKutuphanecilikRehberi();
  // Feeds the `nokta` prop of the guide's entry below.
  const [rehberYeniMi] = useNokta(noktalar.kciRehberi);
  // The check stands after the hooks because React needs the same hooks on each render, and this
  // right can change with any reload.
  if (!menu.yetkiKutuphanecilik) return null;
  return (
    <>
      <DrawerItem {...ortak} title={m.akis} ikon={IkonMtAnaSayfaBos} onPress={akis()} />
      <DrawerItem
        {...ortak}
        title={m.istekler}
        ikon={IkonSag}
        bilgi={istekSayisi(menu.bekleyenIstekler)}
        onPress={istekler({})}
      />
      <DrawerItem
        {...ortak}
        title={m['kitap-ekle']}
        ikon={IkonMtEkleKutuBos}
        onPress={kitapEkle()}
      />
      <DrawerItem
        {...ortak}
        title={m['yazar-ekle']}
        ikon={IkonMtEkleKutuBos}
        onPress={yazarEkle()}
      />
      <DrawerItem
        {...ortak}
        title={m.rehber}
        ikon={IkonMtSSS}
        nokta={rehberYeniMi}
        onPress={rehber()}
      />
    </>
  );
}

function DrawerKutuphanecilikHam(ortak: Props) {
  const m = useCeviri('kutuphanecilik');
  const apiGet = useApiGetObj();
  const istekler = useLinkIstekler();
  const yonlendirmeler = useLinkYonlendirmeler();
  const liste = useLinkKutuphaneciListesi();
  const okur = useLinkOkur();
  // After the first load `loaded` stays true, so later reloads replace the entries in place and
  // the spinner does not come back.
  const { menu, loaded } = useCekmeceMenusu<KutuphanecilikMenusu>({
    // `sessiz` is false for the first load and true for the repeated ones, which therefore ask for
    // neither messages nor a login popup.
    cek: (sessiz) =>
      apiGet<ApiCevabi & { menu?: KutuphanecilikMenusu }>({
        url: 'kutuphanecilik/menu',
        noMesaj: sessiz,
        noGirisPopup: sessiz,
      }),
    aralik: ARALIK,
  });
  // An answer without a menu also ends the spinner. `menu` is then still empty, so the entries
  // that need a right stay hidden and the general lists show.
  if (!loaded) return <Yukleniyor className="pv-10" />;
  return (
    <>
      <KutuphaneciOgeleri {...ortak} menu={menu} />
      {Math.trunc(nu(menu.yetkiModlukIcerikDenetleme)) > 0 && (
        <DrawerItem
          {...ortak}
          title={m.kciistekkeri}
          ikon={IkonMtAtesBos}
          bilgi={istekSayisi(menu.bekleyenKutuphaneciIstekleri)}
          onPress={istekler({ kutuphaneci: '1' })}
        />
      )}
      {!!menu.yetkiIcerikYonlendirme && (
        <DrawerItem {...ortak} title={m.yonlendirmeler} ikon={IkonSag} onPress={yonlendirmeler()} />
      )}
      <DrawerCizgi mini={ortak.mini} />
      <DrawerItem
        {...ortak}
        title="Moderatörler"
        ikon={IkonSag}
        onPress={liste({ sirala: 'moderatorler' })}
      />
      <DrawerItem
        {...ortak}
        title="Kütüphaneciler"
        ikon={IkonSag}
        onPress={liste({ sirala: 'kutuphaneciler' })}
      />
      <DrawerItem
        {...ortak}
        title="Geçen Ayın En İyi Kütüphanecileri"
        ikon={IkonSag}
        onPress={liste({ sirala: 'gecen-ayin-iyileri' })}
      />
      <DrawerCizgi mini={ortak.mini} />
      <DrawerItem
        {...ortak}
        title="Lirevo Kütüphaneciler"
        ikon={IkonLirevoSiyah}
        bilgi={`@${kutuphanecilerHesabi.kadi}`}
        onPress={okur({ okur: kutuphanecilerHesabi })}
      />
    </>
  );
}

/** The librarians' menu. */
export const DrawerKutuphanecilik = memo(DrawerKutuphanecilikHam);
