/*
 * Keeps the app-wide switches, counts and small maps in one flat state whose shape comes from the
 * initial values. Many actions are plain setters made by `alani`; the others clean, merge or limit
 * their input before it is stored. Nearly all writes pass through `yaz`, which hands back the old
 * state when the value is the same. On a change of member, the fields in `uyeninAlanlari` go back
 * to their starting values, so a new field that belongs to one member has to be entered there too.
 */
import { platformBilgileri } from '../base/config/platformBilgileri';
import { dilimYap } from '../base/dilimYap';
import { temizleNativeAltTabPrefix } from '../base/temizleNativeAltTabPrefix';

type Kayit<T = unknown> = Record<string, T>;
export type NoktaDurumu = { kontrol: boolean; gorulduMu: boolean };

/**
 * The state type is read from this object, so the casts matter: without one, `modalKapatKodu`
 * would have the type null and its setter would take no string, and an empty map would accept no
 * typed entries.
 */
export const GENEL_REDUCER_INITIAL = {
  /** Debug switch of a release build. */
  prodDebug: false,
  akisYeniVarMi: false,
  takiplerYeniVarMi: false,
  navGeriAyarlandiMi: true,
  navGeriMi: false,
  appFocus: true,
  nativeMevcutSayfa: '',
  nativeMevcutSayfaConverted: '',
  /** A screen reader is on. */
  accessDurum: false,
  reklamSDKLoaded: false,
  disReklamIlkIstek: false,
  reklamKisisel: true,
  debugReklamKapat: false,
  debugReklamSabitKapat: false,
  seoDebug: false,
  /** Typing marks by conversation id. */
  yaziyorlar: {} as Kayit,
  /** New-feature dots by stored name. */
  noktalar: {} as Kayit<NoktaDurumu>,
  noktalarAyarlanma: false,
  yonetimAcilSayilar: {} as Kayit,
  kutuphaneciButonBilgi: '' as string | Record<string, unknown>,
  reklamPanelConfig: {} as Kayit,
  /** Pages free of ads. */
  noReklamSayfalar: { 'giris-yap': 1 } as Kayit<1>,
  cokluHesapListe: {} as Kayit,
  cokluHesapMenu: false,
  /** Raised by login and logout: the navigator starts afresh. */
  nativeNavSurum: 1,
  modalKapatKodu: null as string | null,
  digerMedyayiDurdur: '',
  videoIsSesAcik: false,
  /** Messages that the service has not confirmed yet, by conversation id. */
  konusmaGeciciMesajlar: {} as Kayit<unknown[]>,
  backdropZIndex: 20,
  online: true,
  routerDebug: [] as Kayit[],
  userAgent: { isMobile: true, isIos: false, isAndroid: false, isBot: false },
  isSeoSayfalar: {} as Kayit,
  isCsr: platformBilgileri.nativeP,
  seoDebugSayfa: '',
};

export type GenelDurum = typeof GENEL_REDUCER_INITIAL;

/** What the service counts and opens for one member. */
const uyeninAlanlari = {
  akisYeniVarMi: false,
  takiplerYeniVarMi: false,
  yonetimAcilSayilar: {},
  kutuphaneciButonBilgi: '',
  reklamPanelConfig: {},
  cokluHesapListe: {},
} satisfies Partial<GenelDurum>;

/**
 * Compares by reference: a primitive that is equal, or the very same object, leaves the state
 * untouched, while a new object with equal content counts as a change.
 */
const yaz = <A extends keyof GenelDurum>(durum: GenelDurum, alan: A, deger: GenelDurum[A]) =>
  durum[alan] === deger ? durum : { ...durum, [alan]: deger };

/**
 * Ties the payload to the type of the field, so `setProdDebug` takes a boolean and
 * `backdropZIndex` a number. The value replaces the old one whole; maps set this way are not
 * merged.
 */
const alani =
  <A extends keyof GenelDurum>(alan: A) =>
  (durum: GenelDurum, deger: GenelDurum[A]) =>
    yaz(durum, alan, deger);

/**
 * Keeps the debug list from growing for as long as the app runs.
 */
const ROUTER_DEBUG_SINIRI = 50;

const { actions, reducer } = dilimYap('genel', GENEL_REDUCER_INITIAL, {
  /** Another member, or a visitor, holds the phone. */
  uyeDegisti: (durum: GenelDurum) => ({ ...durum, ...uyeninAlanlari }),
  setProdDebug: alani('prodDebug'),
  akisYeniVarMi: alani('akisYeniVarMi'),
  takiplerYeniVarMi: alani('takiplerYeniVarMi'),
  routerGeriAyarlandiMi: alani('navGeriAyarlandiMi'),
  routerGeriMi: alani('navGeriMi'),
  appFocus: alani('appFocus'),
  // The prefix is removed before the comparison, so two names that differ in nothing but that
  // prefix count as the same page.
  setNativeMevcutSayfa: (durum: GenelDurum, sayfa: string) =>
    yaz(durum, 'nativeMevcutSayfa', temizleNativeAltTabPrefix(sayfa)),
  setNativeMevcutSayfaConverted: (durum: GenelDurum, yol: string) =>
    yaz(durum, 'nativeMevcutSayfaConverted', temizleNativeAltTabPrefix(yol)),
  accessVarMi: alani('accessDurum'),
  reklamSDKLoaded: alani('reklamSDKLoaded'),
  disReklamIstek: alani('disReklamIlkIstek'),
  reklamKisisel: alani('reklamKisisel'),
  debugReklamKapat: alani('debugReklamKapat'),
  debugReklamSabitKapat: alani('debugReklamSabitKapat'),
  seoDebug: alani('seoDebug'),
  // Merges one mark into the map and leaves the other conversations alone. The map is new on each
  // call, so the state changes even when the mark is the same.
  yaziyorIsaretle: (durum: GenelDurum, [anahtar, deger]: [string, unknown]) =>
    yaz(durum, 'yaziyorlar', { ...durum.yaziyorlar, [anahtar]: deger }),
  // The flag is raised in the same write as the dot, so no reader can see a stored dot while
  // `noktalarAyarlanma` is still false.
  setNoktalar: (durum: GenelDurum, [anahtar, deger]: [string, NoktaDurumu]) => ({
    ...durum,
    noktalar: { ...durum.noktalar, [anahtar]: deger },
    noktalarAyarlanma: true,
  }),
  yonetimAcilSayilar: alani('yonetimAcilSayilar'),
  kutuphaneciBilgiButon: alani('kutuphaneciButonBilgi'),
  reklamPanelConfig: alani('reklamPanelConfig'),
  // Pages are added and not taken out here; one already marked, such as 'giris-yap' from the
  // start, returns the same state.
  noReklamSayfalar: (durum: GenelDurum, sayfa: string) =>
    durum.noReklamSayfalar[sayfa]
      ? durum
      : yaz(durum, 'noReklamSayfalar', { ...durum.noReklamSayfalar, [sayfa]: 1 }),
  cokluHesap: alani('cokluHesapListe'),
  cokluHesapMenu: alani('cokluHesapMenu'),
  // The payload is a step, not the new number: from 1, a step of 1 gives 2. `cacheAnahtari` puts
  // the number before its keys, so 'x' is then looked up as '2-x' and the entry under '1-x' is no
  // longer met.
  nativeNavSurumu: (durum: GenelDurum, artis: number) =>
    yaz(durum, 'nativeNavSurum', durum.nativeNavSurum + artis),
  modalKapatKodu: alani('modalKapatKodu'),
  setDigerMedyayiDurdur: alani('digerMedyayiDurdur'),
  setVideoSesAcik: alani('videoIsSesAcik'),
  konusmaGeciciMesajlarEkle: (
    durum: GenelDurum,
    { konusmaId, mesaj }: { konusmaId: string | number; mesaj: unknown },
  ) => {
    // The first message of a conversation starts its own list, and later ones go to the end. The
    // ids 5 and '5' reach the same list, as object keys are strings.
    const mesajlar = [...(durum.konusmaGeciciMesajlar[konusmaId] ?? []), mesaj];
    return yaz(durum, 'konusmaGeciciMesajlar', {
      ...durum.konusmaGeciciMesajlar,
      [konusmaId]: mesajlar,
    });
  },
  konusmaGeciciMesajlarGuncelle: alani('konusmaGeciciMesajlar'),
  backdropZIndex: alani('backdropZIndex'),
  setRouterDebug: (durum: GenelDurum, kayit: Kayit) => {
    // The time is written first, so a `zaman` in the record itself replaces it.
    const yeni = { zaman: new Date().toISOString(), ...kayit };
    // Newest first: with 50 records held, one more pushes out the oldest.
    return yaz(durum, 'routerDebug', [yeni, ...durum.routerDebug].slice(0, ROUTER_DEBUG_SINIRI));
  },
  setUserAgent: alani('userAgent'),
  isCsr: alani('isCsr'),
  seoSayfa: alani('seoDebugSayfa'),
});

export const genelReducer = reducer;
export const {
  uyeDegisti,
  setProdDebug,
  akisYeniVarMi,
  takiplerYeniVarMi,
  appFocus,
  setNativeMevcutSayfa,
  setNativeMevcutSayfaConverted,
  accessVarMi,
  reklamSDKLoaded,
  disReklamIstek,
  reklamKisisel,
  debugReklamKapat,
  debugReklamSabitKapat,
  seoDebug,
  yaziyorIsaretle,
  setNoktalar,
  yonetimAcilSayilar,
  kutuphaneciBilgiButon,
  reklamPanelConfig,
  noReklamSayfalar,
  cokluHesap,
  cokluHesapMenu,
  nativeNavSurumu,
  modalKapatKodu,
  setDigerMedyayiDurdur,
  setVideoSesAcik,
  konusmaGeciciMesajlarEkle,
  konusmaGeciciMesajlarGuncelle,
  setRouterDebug,
} = actions;
