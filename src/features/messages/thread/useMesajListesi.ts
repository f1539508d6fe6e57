import { useEffect, useRef, useState } from 'react';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ListeIslemleri, ListeSatiri } from '../../../lists/listeTurleri';
import { useApiListe } from '../../../lists/useApiListe';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import type { Sayi } from '../../../records/degerler';
import type { Konusma, Mesaj } from '../../../records/konusma';
import { useAppFocus } from '../../../state/useAppFocus';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { yoldakiMesajlar } from '../core/geciciMesajlar';
import { useKacanSorulunca } from '../core/useKacanSorulunca';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';
import {
  ayikla,
  cikanSayisi,
  mesajAnahtari,
  mesajiKoy,
  satirVarMi,
  sayfayiBirlestir,
  sonMesaj,
  yerineAl,
  yerlesikler,
} from './mesajSatirlari';
import { useYoldakileriAra } from './useYoldakileriAra';
import { yoldakiYazilar } from './yoldakiYazilar';

const YAZILAN_SATIR = 12;
/** A list that has just refreshed takes no other refresh for a moment. */
const YENILEME_ARASI = 250;
/** After which a thread asks again for what did not come; each further time it waits twice as long. */
const YENIDEN_DENEME_ARASI = 3000;

type Girdi = {
  konusmaId: Sayi;
  ilkKonusma: Konusma;
  konusmaGeldi: (konusma: Konusma, baslikBilgi: string) => void;
  enYeniyeGit: (canli?: boolean) => void;
  /** The reader looks at older messages. */
  uzakta: boolean;
};

/** How the last page went that the reader waited for. */
type SayfaDurumu = 'bekleniyor' | 'geldi' | 'gelmedi';

/** The rows of a thread, in step with the service, the connection and the list of conversations. */
export function useMesajListesi({ konusmaId, ilkKonusma, konusmaGeldi, ...kaydirma }: Girdi) {
  const { enYeniyeGit, uzakta } = kaydirma;
  const { konusmaBulunamadi } = useCeviri('ortak');
  const ek = useEkMetin();
  const uyeYenile = useUyeBilgileriYenile();
  const uyeId = useUyeId();
  const konusmaDegisti = useSetKonusmaDegisim();
  const apiPropsRef = useRef({ id: konusmaId });
  const listeRef = useRef<Partial<ListeIslemleri>>(null);
  const onPlanda = useAppFocus();
  const odakta = useNativeIsFocused() && onPlanda;

  const [json] = useState(() => {
    const gidenler = yoldakiMesajlar(konusmaId).toReversed() as unknown as ListeSatiri[];
    const digerleri = doluOgeler(ilkKonusma.sonMesajlar).filter((satir) => !satir.isGonderiliyor);
    const { satirlar } = sayfayiBirlestir(gidenler, digerleri);
    return { gonderiler: satirlar, sayfa: 1, toplamSayfa: 1 };
  });
  const [sayfaDurumu, setSayfaDurumu] = useState<SayfaDurumu>('bekleniyor');
  // What is fetched after a reconnection nobody waits for: it fails unseen, and moves nobody.
  const bekleniyorMu = useRef(true);
  const istenirken = useRef<ReadonlySet<string>>(undefined);
  const sonSayfaMi = useRef(false);
  const oncekiSatirSayisi = useRef(0);
  const yenileniyorMu = useRef(false);
  const yazilar = yoldakiYazilar(uyeId, konusmaId);
  const yoldakileriAra = useYoldakileriAra(konusmaId);
  const aranacaklar = useRef(yazilar.aranacaklar());
  // Fetching counts as reading: a hidden thread waits until it is seen.
  const eksikMi = useRef(false);
  const deneme = useRef<ReturnType<typeof setTimeout>>(undefined);
  const denemeArasi = useRef(YENIDEN_DENEME_ARASI);

  const liste = useApiListe({
    url: 'mesajlarOku',
    veriYokMetni: konusmaBulunamadi,
    apiPropsRef,
    json,
    listIslemRef: listeRef,
    keyExtractor: mesajAnahtari,
    onYenile: () => {
      eksikMi.current = false;
      yenileniyorMu.current = true;
      istenirken.current = yerlesikler(dataRef2.current);
      aranacaklar.current = yazilar.aranacaklar();
    },
    onApiSonuclandi: ({ sonuclar }) => {
      sonSayfaMi.current = nu(sonuclar.toplamSayfa) <= 1;
      oncekiSatirSayisi.current = dataRef2.current.length;
    },
    birlestir: (eski, gelen) => {
      const sonuc = sayfayiBirlestir(eski, gelen, {
        istenirken: istenirken.current,
        sonSayfaMi: sonSayfaMi.current,
      });
      if (sonuc.devamVar) liste.satirlarCikti(cikanSayisi(eski, sonuc.satirlar));
      return sonuc;
    },
    onApiBasarili: ({ sonuclar, sayfa }) => {
      const konusma = sonuclar.konusmaItem as Konusma | undefined;
      if (konusma) konusmaGeldi(konusma, metni(sonuclar.baslikBilgi));
      uyeYenile('mesajlar');
      satirlariAyikla();
      setSayfaDurumu('geldi');
      if (sayfa > 1) return;
      denemeArasi.current = YENIDEN_DENEME_ARASI;
      void yoldakileriAra(aranacaklar.current, sonuclar).then((bittiMi) => {
        if (!bittiMi) eksigiTekrarDene();
      });
      eksigiSonraCek();
      if (bekleniyorMu.current || !uzakta) setTimeout(() => enYeniyeGit(false), 1);
      bekleniyorMu.current = false;
    },
    onYuklendi: ({ sayfa }) => {
      // A page whose rows all stand here already: the scroll position asks for no other one.
      const yeniVarMi = dataRef2.current.length > oncekiSatirSayisi.current;
      // After deletions the next page may be the first one once more.
      const devamMiydi = sayfa > 1 || !yenileniyorMu.current;
      yenileniyorMu.current = false;
      if (devamMiydi && sayfa === liste.sayfaRef.current && !yeniVarMi) liste.onScrollAlt();
    },
    onApiBasarisiz: ({ sonuclar: { hataMesaji }, sayfa }) => {
      // An older page tells of it where it would stand. The reader goes on writing.
      if (sayfa > 1) return;
      // The service has its reasons, as for whoever was removed from the group: it would only repeat them.
      const reddedildiMi =
        !!hataMesaji && ![ek('baglantidaHata'), ek('sunucuHatasi')].includes(hataMesaji);
      if (bekleniyorMu.current || reddedildiMi) setSayfaDurumu('gelmedi');
      eksigiSonraCek();
      eksikMi.current = true;
      if (!bekleniyorMu.current && !reddedildiMi) eksigiTekrarDene();
      bekleniyorMu.current = false;
    },
  });
  const { dataRef2, dataDegisim, setDataRef2 } = liste;

  const satirlariAyikla = useNonReactiveCallback((saklanan?: Sayi) => {
    const tekler = ayikla(dataRef2.current);
    if (tekler !== dataRef2.current) liste.satirlarCikti(cikanSayisi(dataRef2.current, tekler));
    const kalan = saklanan === undefined ? tekler : yerineAl(tekler, saklanan);
    if (kalan !== dataRef2.current) setDataRef2(kalan);
  });

  const yenile = useNonReactiveCallback(() => listeRef.current?.yenileSade?.());
  useEffect(() => {
    // Without rows the list asks by itself.
    if (dataRef2.current.length) yenile();
  }, [dataRef2, yenile]);
  const eksigiCek = useNonReactiveCallback(() => {
    if (odakta && eksikMi.current) yenile();
  });
  const eksigiTekrarDene = () => {
    eksikMi.current = true;
    clearTimeout(deneme.current);
    deneme.current = setTimeout(eksigiCek, denemeArasi.current);
    denemeArasi.current *= 2;
  };
  /** The page that has just come, or failed, may have left before there was something to fetch. */
  const eksigiSonraCek = () => {
    if (eksikMi.current) setTimeout(eksigiCek, YENILEME_ARASI);
  };
  useKacanSorulunca(() => {
    eksikMi.current = true;
    eksigiCek();
    eksigiSonraCek();
  });
  useEffect(() => {
    if (odakta) eksigiCek();
  }, [odakta, eksigiCek]);

  const mesajEkle = useNonReactiveCallback((mesaj: Mesaj) => {
    // A page may have brought it already, and has it in its place.
    if (mesaj.isGonderiliyor || !satirVarMi(dataRef2.current, mesaj)) {
      setDataRef2(mesajiKoy(dataRef2.current, mesaj as unknown as ListeSatiri));
      enYeniyeGit();
    }
    eksigiCek();
  });
  useGetDataDegisimler(([turu, degisim]) => {
    if (turu !== 'mesaj') return;
    const { id, eskiId, isGonderiliyor } = degisim as Partial<Mesaj>;
    satirlariAyikla(eskiId && !isGonderiliyor ? id : undefined);
  }, 'mesajlar');

  // The list of conversations, and the next opening, start from these rows.
  const yazilan = useRef<{ satirlar: ListeSatiri[]; odakta: boolean }>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows live in a ref; their version tells of a change
  useEffect(() => {
    const satirlar = dataRef2.current.slice(0, YAZILAN_SATIR);
    const { current: eski } = yazilan;
    const ayniMi =
      eski?.odakta === odakta &&
      eski.satirlar.length === satirlar.length &&
      eski.satirlar.every((satir, sira) => satir === satirlar[sira]);
    if (!satirlar.length || ayniMi) return;
    const mesaj = sonMesaj(dataRef2.current);
    const yeniGelen =
      eski &&
      mesaj &&
      mesaj.id !== sonMesaj(eski.satirlar)?.id &&
      `${mesaj.uye?.id}` !== `${uyeId}`;
    yazilan.current = { satirlar, odakta };
    konusmaDegisti({
      konusmaid: konusmaId,
      sonMesajlar: satirlar,
      ...(mesaj && { mesaj }),
      // Read is only what a reader can have seen.
      ...(odakta && { gorulme: '1', okunma: '1' }),
      ...(!odakta && yeniGelen && { gorulme: 0, okunma: 0 }),
    });
  }, [dataDegisim, odakta]);

  return { ...liste, listeRef, mesajEkle, odakta, sayfaDurumu };
}
