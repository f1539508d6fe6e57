import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { arayaGirenler } from '../api/arayaGirenler';
import { getRenderTuru } from '../api/getRenderTuru';
import { useApiGetObj } from '../api/useApiGet';
import { useGetDegisimlerListe } from '../api/useGetDataDegisimler';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { doluOgeler } from '../base/doluOgeler';
import { emptyArray } from '../base/emptyArray';
import { getStateRef } from '../base/getStateRef';
import { consoleLog } from '../base/log/consoleLog';
import { objectKisalt } from '../base/log/objectKisalt';
import { nu } from '../base/nu';
import { refiObjYap } from '../base/odak';
import { sayisi } from '../base/sayisi';
import { useIsMounted } from '../base/useIsMounted';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useStateRef } from '../base/useStateRef';
import { useDilSafe } from '../lang/useDilSafe';
import { useEkMetin } from '../lang/useEkMetin';
import { useSetNoReklamSayfalari } from '../state/useSetNoReklamSayfalari';
import { useUyeAnaYetki } from '../state/useUyeBilgileri';
import { type BosYolu, ListeBosGorunumu, ListeFooter, ListeHatasi } from './ListeDurumlari';
import {
  type ApiIstekTuru,
  apiIstekTurleri,
  type ListeCevabi,
  type ListeIslemleri,
  type ListeSatiri,
  type ListIslemRef,
} from './listeTurleri';
import { useListeCache } from './useListeCache';

export type ListeSonucu = { sonuclar: ListeCevabi; sayfa: number; fromCache: false };
export type ListeBosDurumu = {
  loading: boolean;
  dataVarMi: boolean;
  /** Why there are no rows: nothing there, or, with `hataMi`, a page that did not come. */
  hataMetni: string;
  hataMi: boolean;
  yenidenDene: () => void;
};

export type ApiListeSecenekleri = {
  url: string;
  apiUrl?: string;
  /** The screen's own request fields, read afresh at every request. */
  apiPropsRef?: RefObject<object | null | undefined>;
  /** Any change starts the list over. */
  apiPropsDegisim?: unknown;
  /** What the first request needs is still on its way. */
  bekle?: boolean;
  /** A change asks for the same rows, in another order: the old ones stay until the new ones are here. */
  satirlarKalir?: boolean;
  apiListeKey?: string;
  veriYokMetni?: string;
  kumeInitial?: unknown;
  /** A first page that the screen already holds. */
  json?: ListeCevabi;
  onApiSonuclandi?: (sonuc: ListeSonucu) => void;
  onApiBasarili?: (sonuc: ListeSonucu) => void;
  onApiBasarisiz?: (sonuc: ListeSonucu) => void;
  onYuklendi?: (bilgi: { sayfa: number }) => void;
  onYenile?: () => void;
  /** Stands in the place of the retry while there is nothing to show. */
  bosYolu?: BosYolu;
  bosRender?: (durum: ListeBosDurumu) => ReactNode;
  /** What a list of whole pages says must not move them: a failed refresh is the screen's to tell. */
  sayfaYuksekligi?: number;
  keyExtractor?: (satir: ListeSatiri, sira: number) => string;
  listIslemRef?: ListIslemRef;
  /**
   * Lays a refreshed first page over the rows in the place of replacing them all. `devamVar`: the rows of later pages
   * go on from it, and so does the paging.
   */
  birlestir?: (
    eski: ListeSatiri[],
    gelen: ListeSatiri[],
  ) => { satirlar: ListeSatiri[]; devamVar: boolean };
  debug?: boolean;
};

const degistirenler = new Set<ApiIstekTuru>([
  'apiPropsDegisti',
  'yenidenDene',
  'listeSifirlaProps',
  'yenileme',
  'donus',
  'klasikSayfalama',
  'sayfaDegisti',
]);
const HEADER_GECIKMESI = 200;

const satirAnahtari = (satir: ListeSatiri | undefined, sira: number) =>
  satir?.id ? `${getRenderTuru(satir)}-${satir.id}` : String(sira);

/** Where a failure shows: under the rows a page that did not come, above them a refresh, in their place the first page. */
type Hata = {
  yer: 'alt' | 'ust' | 'bos';
  metin: string;
  kopukMu?: boolean;
} | null;

/** Reads a list from the service page by page and keeps its rows in step with the rest of the app. */
export function useApiListe({
  url,
  apiUrl,
  apiPropsRef,
  apiPropsDegisim,
  bekle = false,
  satirlarKalir,
  apiListeKey = 'gonderiler',
  veriYokMetni: verilenMetin,
  kumeInitial,
  json,
  onApiSonuclandi,
  onApiBasarili,
  onApiBasarisiz,
  onYuklendi,
  onYenile,
  bosYolu,
  bosRender,
  sayfaYuksekligi,
  keyExtractor = satirAnahtari,
  listIslemRef,
  birlestir,
  debug = false,
}: ApiListeSecenekleri) {
  const apiGet = useApiGetObj();
  const dil = useDilSafe();
  const ek = useEkMetin();
  const veriYokMetni = verilenMetin ?? ek('kayitBulunamadi');
  const setNoReklam = useSetNoReklamSayfalari();
  const gosterildiMi = useIsMounted();
  const anaYetki = useUyeAnaYetki();
  const [istekTuruGonder] = useState(derlemeBilgileri.beta || anaYetki);
  const ilk = useListeCache({ json });

  const [dataRef2, setDataRef2, dataDegisim] = useStateRef(ilk.data);
  const [sayfaRef, setSayfa, sayfaSurumu] = useStateRef(ilk.sayfa);
  const [toplamSayfaRef, setToplamSayfa, toplamSurumu] = useStateRef(ilk.toplamSayfa);
  const [metinRef, setMetin, metinSurumu] = useStateRef(veriYokMetni);
  const [hataRef, setHata, hataSurumu] = useStateRef<Hata>(null);
  const [loadingRef, setLoading, loadingSurumu] = useStateRef(emptyArray(ilk.data));
  const [cekiliyorRef, setCekiliyor, cekiliyorSurumu] = useStateRef(false);
  const [headerRef, setHeader, headerSurumu] = useStateRef(false);
  const toplamIcerikRef = useRef(ilk.toplamIcerik);
  const sayfadaRef = useRef(ilk.sayfada);
  const kumeRef = useRef(ilk.kume);
  const zRef = useRef(ilk.z);
  // What each page says of the next one.
  const imlecler = useRef<{ kume?: unknown; z?: unknown }[]>([]);
  const suren = useRef<AbortController>(undefined);
  // The list tells of its end once. A refresh may take the place of the page that it then asked for.
  const sonBekliyor = useRef(false);
  // Rows that the service has no more: what followed them has moved up, to a page that was read already.
  const cikanSayisi = useRef(0);
  const istenirkenCikan = useRef(0);
  // The rows are those of another order or filter: no page can follow them until the first one is here.
  const kopukMu = useRef(false);

  const sorgu = (tur: ApiIstekTuru, sayfa: number) => {
    const ilkSayfaMi = sayfa === 1;
    const istek: Record<string, unknown> = { ...apiPropsRef?.current };
    istek.sayfa ??= sayfa;
    const { kume, z } = imlecler.current[sayfa - 1] ?? { kume: kumeRef.current, z: zRef.current };
    istek.kume ??= ilkSayfaMi ? kumeInitial || -1 : kume;
    istek.z ??= ilkSayfaMi ? 0 : z;
    if (istekTuruGonder) istek._istekTuru = apiIstekTurleri[tur];
    return istek;
  };

  const satirlari = (cevap: ListeCevabi) => doluOgeler(cevap[apiListeKey] as ListeSatiri[]);

  const sayfaGeldi = (tur: ApiIstekTuru, cevap: ListeCevabi, istenen: number) => {
    const satirlar = satirlari(cevap);
    const bosMu = emptyArray(satirlar);
    kopukMu.current = false;
    if (birlestir && tur === 'yenileme') {
      const sonuc = birlestir(dataRef2.current, satirlar);
      setDataRef2(sonuc.satirlar);
      setHata(null);
      if (sonuc.devamVar) return;
    } else if (degistirenler.has(tur)) setDataRef2(satirlar);
    else {
      sonBekliyor.current = false;
      if (!bosMu) setDataRef2([...dataRef2.current, ...satirlar]);
    }
    // Without a number it is the page that was asked for.
    setSayfa(sayisi(cevap.sayfa) || istenen);
    setToplamSayfa(sayisi(cevap.toplamSayfa));
    cikanSayisi.current -= istenirkenCikan.current;
    sayfadaRef.current = sayisi(cevap.sayfada) || sayisi(cevap.sayfaBasi);
    toplamIcerikRef.current = sayisi(
      'toplamicerik' in cevap ? cevap.toplamicerik : cevap.toplamIcerik,
    );
    kumeRef.current = cevap.kume;
    zRef.current = cevap.z;
    imlecler.current[sayfaRef.current] = { kume: cevap.kume, z: cevap.z };
    setMetin(veriYokMetni);
    setHata(null);
    if (bosMu && gosterildiMi.current) setNoReklam(undefined, true);
  };

  const sayfaGelmedi = (tur: ApiIstekTuru, cevap: ListeCevabi) => {
    const kapaliMi = !!cevap.gizliMesaj && !!nu(cevap.gizliGosterme);
    const metin =
      (kapaliMi && cevap.gizliMesaj) || cevap.hataMetni || cevap.hataMesaji || veriYokMetni;
    // The reader keeps what they have, unless the list is not theirs to see.
    if (!kapaliMi && cevap.hataTuru !== 'oturum' && !emptyArray(dataRef2.current)) {
      if (tur === 'donus' && !kopukMu.current) return;
      const yer = degistirenler.has(tur) ? 'ust' : 'alt';
      return setHata({ yer, metin, kopukMu: kopukMu.current });
    }
    setMetin(metin);
    setHata(kapaliMi ? null : { yer: 'bos', metin });
    setSayfa(1);
    // Its end asks for nothing: the rows before the next page are not there.
    setToplamSayfa(1);
    sonBekliyor.current = false;
    setDataRef2([]);
  };

  const yukle = useNonReactiveCallback(async (tur: ApiIstekTuru, sayfa = 1) => {
    if (!gosterildiMi.current) return;
    if (loadingRef.current && (tur === 'onScrollAlt' || tur === 'dahaFazla')) return;
    setLoading(true);
    suren.current?.abort('iptal');
    const source = new AbortController();
    suren.current = source;
    istenirkenCikan.current = cikanSayisi.current;
    const guncelle = arayaGirenler();
    const sayfaCek = (sayfa: number) =>
      apiGet<ListeCevabi>({
        url,
        apiUrl,
        data: sorgu(tur, sayfa),
        noMesaj: 1,
        // The reader did not ask for it.
        noGirisPopup: tur === 'donus',
        source,
      });
    // Who comes back keeps their place: as many pages are read as they had.
    const sonSayfa = tur === 'donus' ? sayfaRef.current : sayfa;
    const oncekiler: ListeSatiri[] = [];
    let sonuclar = await sayfaCek(sayfa);
    while (sayfa < sonSayfa && sayfa < sayisi(sonuclar.toplamSayfa)) {
      oncekiler.push(...satirlari(sonuclar));
      imlecler.current[sayfa] = { kume: sonuclar.kume, z: sonuclar.z };
      sayfa++;
      sonuclar = await sayfaCek(sayfa);
    }
    if (oncekiler.length && sonuclar[apiListeKey]) {
      sonuclar = { ...sonuclar, [apiListeKey]: [...oncekiler, ...satirlari(sonuclar)] };
    }
    cevapGeldi(tur, sayfa, guncelle(sonuclar));
  });

  const cevapGeldi = useNonReactiveCallback(
    (tur: ApiIstekTuru, sayfa: number, sonuclar: ListeCevabi) => {
      if (debug) consoleLog('useApiListe', url, tur, sayfa, objectKisalt(sonuclar, 10));
      if (sonuclar.iptal) return;
      // At a return all pages come at once, from the first one on.
      const ilkSayfa = tur === 'donus' ? 1 : sayfa;
      const bilgi: ListeSonucu = { sonuclar, sayfa: ilkSayfa, fromCache: false };
      onApiSonuclandi?.(bilgi);
      const geldiMi = sonuclar.hata ? !!satirlari(sonuclar).length : !!sonuclar[apiListeKey];
      if (geldiMi) {
        sayfaGeldi(tur, sonuclar, sayfa);
        onApiBasarili?.(bilgi);
      } else {
        sayfaGelmedi(tur, sonuclar);
        onApiBasarisiz?.(bilgi);
      }
      if (sonuclar.hataMetni) setMetin(sonuclar.hataMetni);
      setLoading(false);
      setCekiliyor(false);
      setTimeout(() => {
        if (gosterildiMi.current) setHeader(false);
      }, HEADER_GECIKMESI);
      onYuklendi?.({ sayfa });
      if (geldiMi && degistirenler.has(tur) && sonBekliyor.current) onScrollAlt();
    },
  );

  const listeSifirla = useNonReactiveCallback(
    (satirlar: ListeSatiri[] = [], tur: ApiIstekTuru = 'listeSifirlaProps') => {
      setLoading(true);
      setDataRef2(satirlar);
      sonBekliyor.current = false;
      // Rows that stay keep their place in the pages, in case the new ones don't come.
      if (emptyArray(satirlar)) {
        zRef.current = 0;
        kumeRef.current = 0;
        setSayfa(1);
        setToplamSayfa(1);
        toplamIcerikRef.current = 1;
      } else if (tur !== 'donus') kopukMu.current = true;
      setMetin(veriYokMetni);
      if (tur !== 'donus') setHata(null);
      yukle(tur);
    },
  );

  const yenile = useNonReactiveCallback((mod?: string) => {
    if (cekiliyorRef.current || headerRef.current) return;
    onYenile?.();
    if (mod === 'withHeader') setHeader(true);
    else setCekiliyor(true);
    setLoading(true);
    yukle('yenileme');
  });

  const sonrakiSayfa = () => {
    const { current: cikan } = cikanSayisi;
    const geri = cikan && Math.ceil(cikan / (sayfadaRef.current || cikan));
    return Math.max(1, sayfaRef.current + 1 - geri);
  };
  const onScrollAlt = useNonReactiveCallback(() => {
    if (toplamSayfaRef.current <= sayfaRef.current) return;
    sonBekliyor.current = true;
    if (loadingRef.current) return;
    // After a page that did not come the reader asks again, not the scroll position.
    if (hataRef.current?.yer === 'alt' || kopukMu.current) return;
    yukle('onScrollAlt', sonrakiSayfa());
  });
  const dahaFazla = useNonReactiveCallback(() => {
    yukle('dahaFazla', sonrakiSayfa());
  });
  const yenidenDene = useNonReactiveCallback(() => {
    yukle('yenidenDene');
  });

  const basladiMi = useRef(false);
  const basla = useNonReactiveCallback(() => {
    if (basladiMi.current) {
      return listeSifirla(satirlarKalir ? dataRef2.current : [], 'apiPropsDegisti');
    }
    basladiMi.current = true;
    if (emptyArray(dataRef2.current)) yukle('ilkIstek');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: any change of the request starts the list over
  useEffect(() => {
    if (!bekle) basla();
  }, [
    basla,
    bekle,
    url,
    apiUrl,
    apiListeKey,
    kumeInitial,
    veriYokMetni,
    dil,
    apiPropsRef,
    apiPropsDegisim,
  ]);

  // What was missing may have been added on another page.
  const ekran = useContext(NavigationContext);
  const donunce = useNonReactiveCallback(() => {
    if (basladiMi.current && !loadingRef.current && emptyArray(dataRef2.current)) yukle('donus');
  });
  useEffect(() => ekran?.addListener('focus', donunce), [ekran, donunce]);

  useGetDegisimlerListe(dataRef2, setDataRef2);

  useEffect(() => {
    if (!refiObjYap(listIslemRef)) return;
    const islemler: Omit<ListeIslemleri, 'usteCik' | 'asagiyaGit' | 'satiriGoster'> = {
      usteCikVeYenile: () => {
        listIslemRef.current.usteCik?.();
        yenile('withHeader');
      },
      yenile: () => yenile('withHeader'),
      yenileSade: () => yenile(),
      yerindeYenile: () => listeSifirla(dataRef2.current, 'donus'),
      listeSifirla,
      getData: () => dataRef2.current,
      setData: setDataRef2,
    };
    Object.assign(listIslemRef.current, islemler);
  }, [listIslemRef, yenile, listeSifirla, dataRef2, setDataRef2]);

  const loading = getStateRef(loadingRef, loadingSurumu) ?? false;
  const hataMetni = getStateRef(metinRef, metinSurumu) ?? '';
  const hata = getStateRef(hataRef, hataSurumu);
  const dataVarMi = !emptyArray(getStateRef(dataRef2, dataDegisim));
  const sonrasiVarMi =
    (getStateRef(toplamSayfaRef, toplamSurumu) ?? 0) > (getStateRef(sayfaRef, sayfaSurumu) ?? 0);
  const altHataMi = hata?.yer === 'alt' || (hata?.kopukMu && sonrasiVarMi);

  return {
    dataRef2,
    dataDegisim,
    setDataRef2,
    dataVarMi,
    onScrollAlt,
    /** Tells of rows that were deleted on the service and here: the next page follows the last row that is left. */
    satirlarCikti: (sayi: number) => {
      cikanSayisi.current += sayi;
    },
    renderFooter: dataVarMi && (
      <ListeFooter
        // A browser that stopped at it would follow it below the new rows.
        key={dataRef2.current.length}
        sayfaYuksekligi={sayfaYuksekligi}
        hata={altHataMi && !loading ? hata?.metin : undefined}
        loading={loading}
        sonrasiVarMi={sonrasiVarMi}
        dahaFazla={hata?.kopukMu ? () => yenile('withHeader') : dahaFazla}
      />
    ),
    /** A failed refresh, told above the rows that it left in place. */
    renderUstHata:
      dataVarMi && hata?.yer === 'ust' && !loading && !sayfaYuksekligi ? (
        <ListeHatasi metin={hata.metin} yenidenDene={() => yenile('withHeader')} />
      ) : null,
    bosRender: bosRender ? (
      bosRender({ loading, dataVarMi, hataMetni, hataMi: hata?.yer === 'bos', yenidenDene })
    ) : (
      <ListeBosGorunumu
        loading={loading}
        metin={hataMetni}
        yenidenDene={yenidenDene}
        yol={hata ? undefined : bosYolu}
      />
    ),
    keyExtractor,
    yenileniyor: getStateRef(cekiliyorRef, cekiliyorSurumu) ?? false,
    yenileniyorWithHeader: getStateRef(headerRef, headerSurumu) ?? false,
    yenile,
    listeSifirla,
    sayfaRef,
    toplamSayfaRef,
    toplamIcerikRef,
    kumeRef,
    zRef,
  };
}
