/*
 * Serves the feed and the member settings that shape it. A request first gets its posts filtered,
 * put in language order and arranged by the book setting; then blocks, adverts and suggestions are
 * woven in by position, and the finished rows are cut into pages. Authors whom a member wants to
 * see less are kept in a set that the next feed request reads.
 */
import { araSatirlar } from '../books/genelBakis';
import { raporButonu } from '../goals/raporButonu';
import { girisli, type Istek, sayfala, type Yollar } from '../istek';
import { akistaGizlenenler } from '../posts/gonderiAyarlari';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler, type OrnekGonderi } from '../posts/gonderiler';
import { takipler } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { yeniUyeMi } from '../readers/ornekOkurlar';
import { dilindekilerOnce } from '../siralama';
import { uyeSecimleri } from '../uyeSecimleri';
import { akisAyarlari } from './akisAyarlari';

/**
 * Blocks follow the 5th, 11th and 17th post and so on; adverts follow the 9th, 18th and so on.
 */
const BLOK_ARASI = 6;
const REKLAM_ARASI = 9;
const KITAP_TURLERI = new Set(['sozler', 'yorumlar', 'okumalar']);
const azGorulenler = uyeSecimleri<number>();

/**
 * The index is the value of kitapAyari: 0 everything, 1 books only, 2 books first, 3 no books.
 * Reordering the list changes what clients get.
 */
const kitapAyarlari: ((
  liste: OrnekGonderi[],
  kitapMi: (g: OrnekGonderi) => boolean,
) => OrnekGonderi[])[] = [
  (liste) => liste,
  (liste, kitapMi) => liste.filter(kitapMi),
  (liste, kitapMi) => [...liste.filter(kitapMi), ...liste.filter((g) => !kitapMi(g))],
  (liste, kitapMi) => liste.filter((g) => !kitapMi(g)),
];

function akisGonderileri(istek: Istek): OrnekGonderi[] {
  const { uye, alanlar } = istek;
  // In this mode a member sees followed readers and their own posts, and a guest gets an empty
  // list.
  const takipMi = alanlar.oneCikanMi === '0';
  const liste = gonderiler()
    .filter(({ id }) => !uye || !akistaGizlenenler.varMi(uye, id))
    .filter(({ uyeId }) => !takipMi || (!!uye && (takipler(uye).has(uyeId) || uyeId === uye.id)))
    .filter(({ uyeId }) => !uye || !azGorulenler.varMi(uye, uyeId))
    .map((gonderi) => ({ gonderi, dil: okurBul(gonderi.uyeId)?.dil ?? 'tr' }));
  const kitapMi = ({ turu }: OrnekGonderi) => KITAP_TURLERI.has(turu);
  // A missing or unknown setting finds no entry and falls back to the first, which changes
  // nothing.
  const sec = kitapAyarlari[Number(alanlar.kitapAyari)] ?? kitapAyarlari[0];
  const sirali = dilindekilerOnce(liste, istek).map(({ gonderi }) => gonderi);
  return sec?.(sirali, kitapMi) ?? sirali;
}

export const yollar: Yollar = {
  akis: (istek) => {
    const liste = akisGonderileri(istek);
    const takipMi = istek.alanlar.oneCikanMi === '0';
    // Empty blocks go before places are given out, so they leave no gap in the feed.
    const bloklar = takipMi ? [] : araSatirlar(istek).filter((blok) => blok.length > 0);
    // Extras are placed by position in the whole list before paging, so they do not repeat at the
    // start of each page.
    const satirlar = liste.flatMap((gonderi, sira): object[] => [
      { ...gonderiKaydi(istek, gonderi), yer: takipMi ? 'takiplerListe' : 'akis' },
      ...((sira % BLOK_ARASI === BLOK_ARASI - 2 && bloklar[Math.floor(sira / BLOK_ARASI)]) || []),
      ...(sira === 8 && istek.uye && !yeniUyeMi(istek.uye.id) && !takipMi
        ? [raporButonu(istek, istek.uye)]
        : []),
      ...(!takipMi && sira % REKLAM_ARASI === REKLAM_ARASI - 1
        ? [{ renderTuru: 'reklam', boyut: sira % 2 ? 'mediumRectangle' : 'largeBanner', id: '' }]
        : []),
      ...(sira === 12 && istek.uye && !takipMi ? [{ renderTuru: 'takipOnerileriLazy' }] : []),
    ]);
    // The highest id of the whole feed, not of this page; the 0 covers an empty list, where
    // Math.max would give -Infinity.
    const ilkId = Math.max(0, ...liste.map(({ id }) => id));
    return {
      ...sayfala(satirlar, istek),
      ilkId,
      ...(istek.alanlar.gonderiDebug && { turler: ['cache', 'yeni', 'takip'] }),
    };
  },
  'v2/uyeler/ayarlar/akisKitapAyarla': girisli(({ uye, alanlar }) => {
    // Missing or unreadable input becomes 0, the setting that shows everything.
    akisAyarlari(uye).kitap = Number(alanlar.ayar) || 0;
    return {};
  }),
  'v2/oneriler/uyeDahaAzGoster': girisli(({ uye, alanlar }) => {
    azGorulenler.kumesi(uye).add(Number(alanlar.id));
    return {};
  }),
  'v2/oneriler/uyeDahaAzGosterGeriAl': girisli(({ uye, alanlar }) => {
    azGorulenler.kumesi(uye).delete(Number(alanlar.id));
    return {};
  }),
  'v2/gonderiler/diger/ilgiKutucuguGizle': girisli(() => ({})),
};
