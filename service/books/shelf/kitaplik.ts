/*
 * Serves a member's book lists: the shelves, sort orders and filters of the page, the rows of one
 * chosen list, and bulk changes by a signed-in member. The route table finds the owner by name,
 * then a shelf name is turned into rows, joined to books, filtered, sorted and shaped into cards.
 * Readings, library, likes and own shelves are kept by other modules and looked up anew for each
 * list. Sample readings are written separately, by baslangic.
 */
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../../istek';
import { okurKaydi } from '../../readers/okurKaydi';
import { type OrnekOkur, okurlar } from '../../readers/okurlar';
import { suzVeSirala } from '../../siralama';
import { begenilenYazarlar } from '../author/yazarSecimleri';
import { begenilenler, kutuphanesi } from '../kitapDugmeleri';
import { kitapKaydi, yazarKaydi } from '../kitapKaydi';
import { kitapBul, kitaplar, yazarlar } from '../kitaplar';
import { type Okuma, okumalar, okumaYaz } from '../sheet/okumalar';
import { raflar } from '../sheet/raflar';

/** Reading statuses by list. */
const durumlar: Record<string, number> = {
  okuduklari: 1,
  okuyacaklari: 0,
  okuyorOlduklari: 2,
  yarimBiraktiklari: 3,
};

/** Gives every member a library to look at; the first books stay as the members' sheets expect them. */
export function baslangic() {
  for (const okur of okurlar()) {
    if (okur.kadi === 'sessiz') continue;
    for (const { id, dil, sayfaSayisi } of kitaplar()) {
      // Remainders 6 and 7 are skipped further down, so about a quarter of the suitable books
      // stays out. For book 14 and reader 1, (70 + 3) % 8 is 1, which picks status 1.
      const sira = (id * 5 + okur.id * 3) % 8;
      // Readings that are already there are passed over, so nothing a member has is overwritten.
      if (id < 11 || dil !== okur.dil || sira > 5 || okumalar(okur).has(id)) continue;
      const durum = [1, 1, 0, 1, 3, 1][sira] ?? 1;
      // Days stop at 28, so the date exists in any month. Book 14 gets 15.11.2024 and, as 14 is
      // not divisible by 3, a rating of 6 + 4 = 10.
      const gun = String(1 + ((id * 7) % 28)).padStart(2, '0');
      const ay = String(1 + ((id * 5) % 12)).padStart(2, '0');
      // Sample readers have their count already.
      okumaYaz({ id: okur.id }, id, {
        durum,
        sayfa: sayfaSayisi,
        sayfa2: durum === 3 ? Math.round(sayfaSayisi / 3) : 0,
        okuduTarihsaat: durum === 1 ? `${gun}.${ay}.${2022 + (id % 4)}` : '',
        puan: durum === 1 && id % 3 ? 6 + (id % 5) : 0,
      });
    }
  }
}

/**
 * Relies on the day.month.year form with two-digit day and month: 15.11.2024 gives 2024.
 */
const yil = ({ okuduTarihsaat }: Okuma) => okuduTarihsaat.slice(6);
/**
 * Turns 15.11.2024 into 20241115, so that comparing the texts compares the dates. A reading
 * without a date becomes 0 and counts as older than the dated ones.
 */
const gunSirasi = ({ okuduTarihsaat }: Okuma) =>
  okuduTarihsaat.split('.').toReversed().join('') || '0';

/**
 * There is no okuma when the book is in the library, liked or on an own shelf but has no reading.
 */
type Satir = { id: number; okuma?: Okuma };

/**
 * Tries the status lists first, then ratings, library and liked books, and takes anything else as
 * the id of a shelf the member made. An unknown name gives an empty list.
 */
function raftakiler(okur: OrnekOkur, raf: string): Satir[] {
  const hepsi = [...okumalar(okur)].map(([id, okuma]) => ({ id, okuma }));
  const idler = (kume: Iterable<number>) =>
    [...kume].map((id) => ({ id, okuma: okumalar(okur).get(id) }));
  // Looks for the key and not for a truthy status, because 0 is a status too. Inherited names such
  // as toString do not match.
  if (Object.hasOwn(durumlar, raf)) {
    return hepsi.filter(({ okuma }) => okuma.durum === durumlar[raf]);
  }
  // Rated books count whatever their status; a rating of 0 means unrated.
  if (raf === 'puanlamalari') return hepsi.filter(({ okuma }) => okuma.puan);
  if (raf === 'kutuphanesi') return idler(kutuphanesi.kumesi(okur));
  if (raf === 'begendigiKitap') return idler(begenilenler.kumesi(okur));
  return idler(raflar(okur).find(({ id }) => String(id) === raf)?.kitaplar ?? []);
}

/** Whether a search leaves a book out, because the member has it in that list. */
export function raftaVarMi({ uye, alanlar }: Istek, kitapId: number) {
  // The search has its own names for the lists. A name that is not here, or a request without a
  // member, leaves no book out.
  const raf = {
    okuduklarim: 'okuduklari',
    okuyacaklarim: 'okuyacaklari',
    kutuphanem: 'kutuphanesi',
  }[alanlar.haricKitaplar ?? ''];
  return !!uye && !!raf && raftakiler(uye, raf).some(({ id }) => id === kitapId);
}

function kitaplikBilgiler(istek: Istek, okur: OrnekOkur) {
  const sira = (seo: string, tr: string, en: string, az: string) => ({
    seo,
    baslik: dilde(istek, tr, en, az),
  });
  const hepsi = sira('', 'Tümü', 'All', 'Hamısı');
  const yeniler = sira('', 'Son eklenenler', 'Newest first', 'Son əlavə olunanlar');
  const alfabetik = sira('alfabetik', 'Alfabetik', 'By title', 'Əlifba sırası ilə');
  const puan = sira('puan', 'Puanına göre', 'By rating', 'Balına görə');
  // The author, genre and year filters are counted from finished books, even while another list is
  // open.
  const okunan = raftakiler(okur, 'okuduklari');
  // Counts repeated keys and keeps one entry for each, in order of first appearance: 5, 7, 5 gives
  // 5 with two books, then 7 with one. This is why the years are sorted before they come here.
  const sayili = (adlar: [seo: string, baslik: string, resim?: string][]) =>
    [...new Map(adlar.map((ad) => [ad[0], ad])).values()].map(([seo, baslik, resim]) => {
      const sayi = adlar.filter(([biri]) => biri === seo).length;
      const bilgi = dilde(istek, `${sayi} kitap`, `${sayi} books`, `${sayi} kitab`);
      return { seo, baslik, bilgi, resim };
    });
  // Readings whose book is not found drop out here instead of breaking the counts.
  const okunanKitaplar = okunan.flatMap(({ id }) => kitapBul(id) ?? []);
  const seneler = okunan.flatMap(({ okuma }) => (okuma && yil(okuma)) || []);
  return {
    raflar: [
      sira('okuduklari', 'Okudukları', 'Read', 'Oxuduqları'),
      sira('okuyacaklari', 'Okuyacakları', 'Want to read', 'Oxuyacaqları'),
      sira('okuyorOlduklari', 'Şu an okudukları', 'Reading now', 'Oxumaqda olduqları'),
      sira('yarimBiraktiklari', 'Yarım bıraktıkları', 'Given up', 'Yarımçıq qoyduqları'),
      sira('kutuphanesi', 'Kütüphanesi', 'Library', 'Kitabxanası'),
      sira('puanlamalari', 'Puanlamaları', 'Ratings', 'Qiymətləndirmələri'),
      sira('begendigiKitap', 'Beğendiği kitaplar', 'Liked books', 'Bəyəndiyi kitablar'),
      sira('begendigiYazar', 'Beğendiği yazarlar', 'Liked authors', 'Bəyəndiyi müəlliflər'),
      ...raflar(okur).map(({ id, baslik }) => ({ seo: String(id), baslik })),
    ],
    okuduklariSirala: [yeniler, alfabetik, puan],
    okuyacaklarSirala: [yeniler, alfabetik],
    yarimBiraktiklariSirala: [yeniler, alfabetik],
    kutuphanesiSirala: [yeniler, alfabetik],
    puanSiralamalari: [yeniler, alfabetik, puan],
    puanlar: [
      hepsi,
      ...[10, 9, 8, 7, 6].map((sayi) => ({ seo: String(sayi), baslik: `${sayi}/10` })),
    ],
    yazarlar: [
      hepsi,
      ...sayili(
        okunanKitaplar.flatMap(({ yazar }): [string, string, string][] =>
          yazar ? [[String(yazar.id), yazar.adi, yazarKaydi(istek, yazar).resim]] : [],
        ),
      ),
    ],
    turler: [hepsi, ...sayili(okunanKitaplar.map(({ tur }) => [tur, tur]))],
    seneler: [
      hepsi,
      ...sayili(seneler.toSorted((a, b) => Number(b) - Number(a)).map((sene) => [sene, sene])),
    ],
  };
}

const sahibi = ({ alanlar }: Istek) => okurlar().find(({ kadi }) => kadi === alanlar.kadi);

/**
 * Returns author records for the list of liked authors and book cards for the others, hence the
 * loose return type. With seritMi the cards carry the year instead of the full date and rating.
 */
function rafSatirlari(istek: Istek, okur: OrnekOkur, seritMi = false): object[] {
  const { raf = '', siralama, yazarId, turId, puan, sene } = istek.alanlar;
  if (raf === 'begendigiYazar') {
    const begenilen = yazarlar().filter(({ id }) => begenilenYazarlar.varMi(okur, id));
    return suzVeSirala(begenilen, istek).map((yazar) => yazarKaydi(istek, yazar));
  }
  const satirlar = raftakiler(okur, raf || 'okuduklari').flatMap(({ id, okuma }) => {
    const kitap = kitapBul(id);
    if (!kitap) return [];
    // An absent filter lets a row through. Author and rating arrive as text and are turned into
    // numbers, while genre and year are compared as text.
    const uygunMu =
      (!yazarId || kitap.yazar?.id === Number(yazarId)) &&
      (!turId || kitap.tur === turId) &&
      (!puan || okuma?.puan === Number(puan)) &&
      (!sene || (!!okuma && yil(okuma) === sene));
    return uygunMu ? [{ id, adi: kitap.adi, kitap, okuma }] : [];
  });
  // The sort is stable, so rows that compare as equal keep the order that suzVeSirala gave them.
  const sirali = suzVeSirala(satirlar, istek).toSorted((a, b) => {
    if (siralama === 'alfabetik') return a.adi.localeCompare(b.adi);
    if (siralama === 'puan') return (b.okuma?.puan ?? 0) - (a.okuma?.puan ?? 0);
    // Newest first: 20241115 comes before 20240302.
    return a.okuma && b.okuma ? gunSirasi(b.okuma).localeCompare(gunSirasi(a.okuma)) : 0;
  });
  return sirali.map(({ id, kitap, okuma }) => {
    const puani = okuma?.puan
      ? dilde(istek, `Puanı: ${okuma.puan}`, `Rated ${okuma.puan}`, `Balı: ${okuma.puan}`)
      : '';
    return {
      ...kitapKaydi(
        istek,
        kitap,
        kitap.baskilar.find((baski) => baski.id === id),
      ),
      // A card of a strip has room for the year.
      ekBilgi: seritMi
        ? okuma && yil(okuma)
        : [okuma?.okuduTarihsaat, puani].filter(Boolean).join(' · '),
    };
  });
}

/**
 * Wraps one change to one book into a handler for a comma-separated list of ids, run for the
 * signed-in member.
 */
const toplu = (islem: (uye: { id: number }, id: number, istek: Istek) => void) =>
  girisli((istek) => {
    const idler = (istek.alanlar.ids ?? '').split(',').filter(Boolean);
    for (const id of idler) islem(istek.uye, Number(id), istek);
    // Counts the ids sent, not the readings that really changed; 12,,15 counts as two.
    const sayi = idler.length;
    return {
      bilgiMesaji: dilde(
        istek,
        `${sayi} kitap güncellendi.`,
        `${sayi} books updated.`,
        `${sayi} kitab yeniləndi.`,
      ),
    };
  });

export const yollar: Yollar = {
  'v2/uyeler/kitaplar/bilgiler': (istek) => {
    const okur = sahibi(istek);
    if (!okur) return bulunamadi;
    return { kitaplikBilgiler: kitaplikBilgiler(istek, okur), okur: okurKaydi(istek, okur) };
  },
  'v2/uyeler/kitaplar/liste': (istek) => {
    const okur = sahibi(istek);
    if (!okur) return bulunamadi;
    return {
      ...sayfala(rafSatirlari(istek, okur), istek),
      kitaplikBilgiler: kitaplikBilgiler(istek, okur),
    };
  },
  'v2/uyeler/okumalar/topluSil': toplu((uye, id) => okumaYaz(uye, id, { durum: -1 })),
  'v2/uyeler/okumalar/topluKutuphanedenSil': toplu((uye, id) => {
    kutuphanesi.kumesi(uye).delete(id);
  }),
  'v2/uyeler/okumalar/topluTarihGuncelle': toplu((uye, id, { alanlar }) =>
    okumaYaz(uye, id, { okuduTarihsaat: alanlar.tarihsaat }),
  ),
};

/** How many a list holds, and the first of them. */
export function rafOzeti(istek: Istek, okur: OrnekOkur, raf: string) {
  // Passes on just the language and the shelf, so filters or sorting of the current request cannot
  // alter the summary. The count is taken before the cut to twelve.
  const satirlar = rafSatirlari(
    { ...istek, alanlar: { hl: istek.alanlar.hl ?? 'tr', raf } },
    okur,
    true,
  );
  return { sayi: satirlar.length, liste: satirlar.slice(0, 12) };
}

/** The books that a member has read, with the year where it is known. */
export const okunanlar = (okur: OrnekOkur) =>
  raftakiler(okur, 'okuduklari').flatMap(({ id, okuma }) => {
    const kitap = kitapBul(id);
    return kitap ? [{ ...kitap, sene: okuma ? yil(okuma) : '' }] : [];
  });
