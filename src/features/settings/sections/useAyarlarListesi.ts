/*
 * Builds the table that gives each settings section its key, group, title, icon, component and
 * visibility. The hook gathers what the table depends on, such as the language, the member's
 * rights and the linked accounts, and returns a function that makes the table from them.
 * AyarlarRouterHam calls that function and looks a section up by `seo`. Debug sections are
 * appended at the end when one of three conditions holds.
 */
import { useCallback } from 'react';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useCokluHesapListe } from '../../../state/useCokluHesapListe';
import { useProdDebug } from '../../../state/useProdDebug';
import { useUyeSec, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import {
  IkonAyarlar,
  IkonEngelle,
  IkonGuvenlik,
  IkonHashtag,
  IkonKamera,
  IkonKilit,
  IkonKilitBos,
  IkonMtBildirimlerBos,
  IkonMtCarpi,
  IkonMtDil,
  IkonMtGeceModuBos,
  IkonMtKisiAyarlarBos,
  IkonMtSorunBildirBos,
  IkonOkurPuani,
  IkonSessiz,
  IkonTurlerBos,
  IkonV3KitapDolu,
  IkonV3YazarDolu,
} from '../../../ui/icon/ikonlar';
import { AyarlarFotograflar } from '../../posts/AyarlarFotograflar';
import { okurAyarlari } from '../../readers/ayarBolumleri';
import { Debug } from '../debug/Debug';
import { IstekDebug } from '../debug/IstekDebug';
import { NativeUpdateDebug } from '../debug/NativeUpdateDebug';
import { GeceModuIcerik } from '../GeceModuIcerik';
import { HesapAyarlari } from '../own/HesapAyarlari';
import { HesapKapat } from '../own/HesapKapat';
import { HesapSil } from '../own/HesapSil';
import { SifeDegistir } from '../own/SifeDegistir';
import { BildirimAyarlari } from '../rows/BildirimAyarlari';
import { GizlilikAyarlari } from '../rows/GizlilikAyarlari';
import { AkisIcerikAyarlari } from './AkisIcerikAyarlari';
import type { AyarBolumu } from './ayarBolumleri';
import { BagliHesaplar } from './BagliHesaplar';
import { DilAyarlari } from './DilAyarlari';
import { HesapGizliligi } from './HesapGizliligi';

/**
 * For sections that scroll by themselves. Bolum then puts the Component straight into the column,
 * without CrossContentBase and without the fixed middle width; a second scroller around a list
 * would compete with the list's own.
 */
const liste = { isListe: true };
/**
 * The same, and Bolum also leaves out UstMenu, because these sections bring their own top bar.
 * Without the second flag two bars would stand above each other.
 */
const kendiBasligi = { isListe: true, isNoUstMenu: true };

/** Builds the table of all settings, hidden ones included. */
export function useAyarlarListesi() {
  const { ayarlar: m } = useCeviri('ortak');
  const ziyaretci = useZiyaretciMi();
  const anaYetki = useUyeSec(({ uye }) => !!uye.anaYetki);
  // Reduced to a boolean, so a change elsewhere in the member's record doesn't alter this
  // dependency of the callback. It decides whether the privacy row carries the `gizli` note in
  // `sagBilgi`.
  const gizliMi = useUyeSec(({ uye }) => nu(uye.isGizli) === 1);
  // The value may be something other than an array, hence the Array.isArray check below. With no
  // list or an empty one the linked accounts are hidden; one entry is enough to show them.
  const { liste: hesaplar } = useCokluHesapListe();
  const prodDebug = useProdDebug();

  // Returns a builder, not the table, so a caller writes useAyarlarListesi()(). Each call makes
  // new objects, so compare entries by `seo` and not by reference. Whatever the builder reads from
  // the hook has to stand in the dependency list, or the titles and visibility would stay as they
  // were at an earlier render.
  return useCallback((): AyarBolumu[] => {
    // The visibility is spread into the entries: `uyeye` hides a section from visitors, `herkese`
    // hides it from nobody, and `adresle` keeps it out of the menu for everybody, as with closing
    // and deleting the account. Linked accounts work out their own value.
    const uyeye = { gizle: ziyaretci };
    const herkese = { gizle: false };
    const adresle = { gizle: true };
    // Keep each `seo` unique: the router takes the first match, so a second entry with the same
    // key could never be opened. Changing a key also changes the address of its section. `turu`
    // has to be one of the groups in ayarTurDizi, which the type checks.
    const bolumler: AyarBolumu[] = [
      {
        seo: 'hesap',
        turu: 'hesap',
        baslik: m.hesap,
        Ikon: IkonAyarlar,
        Component: HesapAyarlari,
        ...uyeye,
      },
      {
        seo: 'gizlilik',
        turu: 'gizlilik',
        baslik: m.gizlilikAyarlari,
        Ikon: IkonKilit,
        Component: GizlilikAyarlari,
        ...uyeye,
      },
      {
        seo: 'bagli-hesaplar',
        turu: 'hesap',
        baslik: m.bagliHesaplar,
        Ikon: IkonMtKisiAyarlarBos,
        Component: BagliHesaplar,
        gizle: !(Array.isArray(hesaplar) && hesaplar[0]),
      },
      {
        seo: 'bildirim',
        turu: 'hesap',
        baslik: m.bildirim,
        Ikon: IkonMtBildirimlerBos,
        Component: BildirimAyarlari,
        ...uyeye,
      },
      {
        seo: 'hesap-gizliligi',
        turu: 'gizlilik',
        baslik: m.hesapGizliligi,
        Ikon: IkonKilitBos,
        Component: HesapGizliligi,
        sagBilgi: gizliMi ? m.gizli : undefined,
        ...herkese,
      },
      {
        seo: 'dil',
        turu: 'arayuz',
        baslik: m.dil,
        Ikon: IkonMtDil,
        Component: DilAyarlari,
        ...uyeye,
      },
      {
        seo: 'sifre',
        turu: 'hesap',
        baslik: m.sifre,
        Ikon: IkonGuvenlik,
        Component: SifeDegistir,
        ...uyeye,
      },
      {
        seo: 'engellediklerim',
        turu: 'gizlilik',
        baslik: m.engelledigimOkurlar,
        Ikon: IkonEngelle,
        Component: okurAyarlari.Engellediklerim,
        ...liste,
        ...uyeye,
      },
      {
        seo: 'sessize-aldiklarim',
        turu: 'gizlilik',
        baslik: m.sessizeAldigimOkurlar,
        Ikon: IkonSessiz,
        Component: okurAyarlari.SessizeAldiklarim,
        ...liste,
        ...uyeye,
      },
      {
        seo: 'takip-ettigim-konular',
        turu: 'icerikTakipler',
        baslik: m.takipEttigimKonular,
        Ikon: IkonHashtag,
        Component: okurAyarlari.TakipEttigimKonular,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'takip-ettigim-yazarlar',
        turu: 'icerikTakipler',
        baslik: m.takipEttigimYazarlar,
        Ikon: IkonV3YazarDolu,
        Component: okurAyarlari.TakipEttigimYazarlar,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'takip-ettigim-kitaplar',
        turu: 'icerikTakipler',
        baslik: m.takipEttigimKitaplar,
        Ikon: IkonV3KitapDolu,
        Component: okurAyarlari.TakipEttigimKitaplar,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'sessize-aldigim-konular',
        turu: 'icerikSessizler',
        baslik: m.sessizeAldigimKonular,
        Ikon: IkonHashtag,
        Component: okurAyarlari.SessizeAldigimKonular,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'sessize-aldigim-yazarlar',
        turu: 'icerikSessizler',
        baslik: m.sessizeAldigimYazarlar,
        Ikon: IkonV3YazarDolu,
        Component: okurAyarlari.SessizeAldigimYazarlar,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'sessize-aldigim-kitaplar',
        turu: 'icerikSessizler',
        baslik: m.sessizeAldigimKitaplar,
        Ikon: IkonV3KitapDolu,
        Component: okurAyarlari.SessizeAldgimKitaplar,
        ...kendiBasligi,
        ...uyeye,
      },
      {
        seo: 'ekran',
        turu: 'arayuz',
        baslik: m.geceModu,
        Ikon: IkonMtGeceModuBos,
        Component: GeceModuIcerik,
        ...herkese,
      },
      {
        seo: 'akis-icerik-ayarlari',
        turu: 'akis',
        baslik: m.akisIcerikTerchileri,
        Ikon: IkonTurlerBos,
        Component: AkisIcerikAyarlari,
        ...herkese,
      },
      {
        seo: 'fotograflar',
        turu: 'akis',
        baslik: m.fotograflar,
        Ikon: IkonKamera,
        Component: AyarlarFotograflar,
        ...herkese,
      },
      {
        seo: 'kapat',
        turu: '',
        baslik: m.hesabimiKapat,
        Ikon: IkonMtCarpi,
        Component: HesapKapat,
        ...adresle,
      },
      {
        seo: 'sil',
        turu: '',
        baslik: m.hesabimiSil,
        Ikon: IkonMtCarpi,
        Component: HesapSil,
        ...adresle,
      },
      {
        seo: 'siki-okurluk',
        turu: '',
        baslik: m.sikiOkurluk,
        Ikon: IkonOkurPuani,
        Component: okurAyarlari.SikiOkurluk,
        ...uyeye,
      },
    ];
    // One of the three is enough: a member without `anaYetki` still gets the debug sections in a
    // beta build or with prodDebug on. When none holds, the sections are absent and not just
    // hidden, so the address `debug` leads to the prompt to choose.
    if (!anaYetki && !derlemeBilgileri.beta && !prodDebug) return bolumler;
    // Shared by the debug entries. Without `as const` the type of `turu` would widen to string and
    // no longer fit AyarBolumu.
    const debug = { turu: 'debug', Ikon: IkonMtSorunBildirBos, gizle: false } as const;
    // The update section is added where `nativeP` is set; elsewhere an empty array is spread,
    // which adds nothing.
    return [
      ...bolumler,
      { ...debug, seo: 'debug', baslik: m.debug, Component: Debug },
      { ...debug, seo: 'istek-debug', baslik: m.istekDebug, Component: IstekDebug },
      ...(platformBilgileri.nativeP
        ? [{ ...debug, seo: 'update-debug', baslik: m.updateDebug, Component: NativeUpdateDebug }]
        : []),
    ];
  }, [m, ziyaretci, anaYetki, gizliMi, hesaplar, prodDebug]);
}
