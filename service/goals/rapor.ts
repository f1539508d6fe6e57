/*
 * Builds the report of a reader's year from the sample books, not from the reader's own sheet. The
 * handler finds the reader and the year, and raporYap sorts the books, deals them out to twelve
 * months and derives the totals and rankings from that one selection. The same reader and year
 * therefore give the same books while the sample list stays as it is. The goal is the figure that
 * comes from what members have saved, through hedefBul.
 */
import type { OkumaRaporuKaydi } from '../../src/records/okumaRaporu';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, kitaplar, type OrnekKitap } from '../books/kitaplar';
import { bulunamadi, dilde, type Istek, type Yollar } from '../istek';
import { gonderiler } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi } from '../readers/okurKaydi';
import { type OrnekOkur, okurBul } from '../readers/okurlar';
import { hedefBul } from './hedefler';
import { raporKonusu } from './raporButonu';

/**
 * The order has to match the parameters of dilde, since these tuples are spread into it.
 */
type Uc = [tr: string, en: string, az: string];

const LISTEDE = 5;
/**
 * Minutes counted for a page: 1000 pages give 1600 minutes.
 */
const DAKIKA = 1.6;
/** Books finished from January to December. */
const aySayilari = [4, 3, 5, 2, 6, 3, 2, 7, 4, 0, 5, 3];
/**
 * Shares of the report's own totals, by how many years back they lie. The leading 1 is the
 * report's year itself; with 44 books the year before shows 44 * 0.72, rounded to 32.
 */
const gecmisSeneler = [1, 0.72, 1.12, 0.46, 0.6, 0.24];

const diller: Record<OrnekKitap['dil'], Uc> = {
  tr: ['Türkçe', 'Turkish', 'Türkcə'],
  en: ['İngilizce', 'English', 'İngiliscə'],
  az: ['Azerbaycanca', 'Azerbaijani', 'Azərbaycanca'],
};
/**
 * The country is taken from the book's language unless yazarUlkeleri names the author.
 */
const ulkeler: Record<OrnekKitap['dil'], Uc> = {
  tr: ['Türkiye', 'Turkey', 'Türkiyə'],
  en: ['İngiltere', 'England', 'İngiltərə'],
  az: ['Azerbaycan', 'Azerbaijan', 'Azərbaycan'],
};
const amerika: Uc = ['ABD', 'United States', 'ABŞ'];
const irlanda: Uc = ['İrlanda', 'Ireland', 'İrlandiya'];
/**
 * Keys must equal the author's adi exactly. Without an entry, Mark Twain's English books would
 * count for England.
 */
const yazarUlkeleri = new Map([
  ['Mark Twain', amerika],
  ['Herman Melville', amerika],
  ['Louisa May Alcott', amerika],
  ['Oscar Wilde', irlanda],
  ['Bram Stoker', irlanda],
]);
/**
 * The first pattern that fits wins, so narrow kinds stand above broad ones: "Tarihî roman" also
 * fits the plain novel, and "Uzun öykü" also fits the short story.
 */
const turler: [Uc, RegExp][] = [
  [['Tarihî roman', 'Historical novel', 'Tarixi roman'], /tarih|historical/i],
  [['Gotik roman', 'Gothic novel', 'Qotik roman'], /gothic/i],
  [['Bilim kurgu', 'Science fiction', 'Elmi fantastika'], /science/i],
  [['Roman', 'Novel', 'Roman'], /roman|novel/i],
  [['Uzun öykü', 'Novella', 'Povest'], /uzun|povest/i],
  [['Öykü', 'Short story', 'Hekayə'], /öykü|hekay/i],
  [['Oyun', 'Play', 'Pyes'], /tiyatro|komediya/i],
  [['Şiir', 'Poetry', 'Şeir'], /şiir|şeir|poem|epi|destan/i],
];

function yazilar(istek: Istek) {
  const sec = (uc: Uc) => dilde(istek, ...uc);
  // Rounds before formatting, so 12345.6 reads 12.346 in Turkish and 12,346 in English.
  const bicim = (sayi: number) =>
    Math.round(sayi).toLocaleString(dilde(istek, 'tr', 'en', 'az'), { useGrouping: true });
  return {
    sec,
    bicim,
    kitap: (n: number) => sec([`${n} kitap`, n === 1 ? '1 book' : `${n} books`, `${n} kitab`]),
    sayfa: (n: number) => sec([`${bicim(n)} sayfa`, `${bicim(n)} pages`, `${bicim(n)} səhifə`]),
    // Months count from 0, and the year 2024 only serves to make a date. The capital is made by
    // the rules of the language, so Azerbaijani "iyun" becomes "İyun" with its dot.
    ay: (sira: number) => {
      const dil = dilde(istek, 'tr', 'en', 'az');
      const ad = new Date(2024, sira).toLocaleDateString(dil, { month: 'long' });
      return ad.charAt(0).toLocaleUpperCase(dil) + ad.slice(1);
    },
  };
}

const sayfalari = (liste: OrnekKitap[]) => liste.reduce((t, k) => t + k.sayfaSayisi, 0);

/** Names with the number of books, the most frequent first. */
function sirala(adlar: string[], kitap: (n: number) => string) {
  // A Map keeps the order of first appearance and the sort is stable, so names with equal counts
  // stay in the order in which they were read.
  const sayilar = new Map<string, number>();
  for (const ad of adlar) sayilar.set(ad, (sayilar.get(ad) ?? 0) + 1);
  return [...sayilar]
    .sort(([, a], [, b]) => b - a)
    .map(([baslik, n]) => ({ baslik, bilgi: kitap(n) }));
}

function begenilenAlinti(istek: Istek, { id, dil }: OrnekOkur): OkumaRaporuKaydi['alinti'] {
  // The reader's own quotes come first, then the most liked, all from books in the reader's
  // language. The filter makes a new array, so sorting it leaves the shared list of posts alone.
  const alintilar = gonderiler()
    .filter(({ turu, kitapId }) => turu === 'sozler' && kitapBul(kitapId ?? 0)?.dil === dil)
    .sort(
      (a, b) => Number(b.uyeId === id) - Number(a.uyeId === id) || b.begeniSayisi - a.begeniSayisi,
    );
  const [alinti] = alintilar;
  const kitap = kitapBul(alinti?.kitapId ?? 0);
  // The report shows the quote with its author, so a missing quote or a book without an author
  // gives null.
  if (!alinti || !kitap?.yazar) return null;
  return {
    sozParse: metinKaydi(istek, alinti.yazi, `rapor-${alinti.id}`)[1],
    yazar: yazarKaydi(istek, kitap.yazar),
    kitap: { adi: kitap.adi },
    begeniSayisi: 1250 + alinti.begeniSayisi,
  };
}

/** What a reader has read in a year: books of their own language first. */
function raporYap(istek: Istek, okur: OrnekOkur, sene: number): OkumaRaporuKaydi {
  const y = yazilar(istek);
  const uye = okurKaydi(istek, okur);
  const temel = { sene, seneRw: { sene }, uye, konu: raporKonusu(istek, okur) };
  // A reader who has read nothing gets this short form, without totals or lists.
  if (!okur.okudu) return { ...temel, okudu: 0 };

  // Sorts a copy, because the sort and the splice below would otherwise change the shared list.
  // Within a language the order depends on the year: book 3 has (21 + 2025) % 31 = 0 in 2025 and
  // comes first, but 1 in 2026.
  const kalanlar = [...kitaplar()].sort(
    (a, b) =>
      Number(b.dil === okur.dil) - Number(a.dil === okur.dil) ||
      ((a.id * 7 + sene) % 31) - ((b.id * 7 + sene) % 31),
  );
  // Each splice takes its books off the front, so no two months share one. The counts add up to
  // 44; with fewer books the later months get less or nothing.
  const aylar = aySayilari.map((sayi) => kalanlar.splice(0, sayi));
  const okunanlar = aylar.flat();
  const sayfa = sayfalari(okunanlar);
  const yazarlar = sirala(
    okunanlar.flatMap(({ yazar }) => yazar?.adi ?? []),
    y.kitap,
  );
  // Daily figures divide by 365 in leap years too: 12000 pages give 33 a day, and at 1.6 minutes a
  // page 53 minutes. A year without a goal shows 0 for hedefKitapSayisi.
  return {
    ...temel,
    hedefKitapSayisi: hedefBul(okur.id, sene)?.hedef ?? 0,
    okudu: okunanlar.length,
    incelemeSayisi: 12 + (okur.id % 7),
    alintiSayisi: 186 + okur.id,
    sayfa: y.bicim(sayfa),
    sayfaGun: Math.round(sayfa / 365),
    dakikaMetin: y.bicim(sayfa * DAKIKA),
    dakikaGun: Math.round((sayfa * DAKIKA) / 365),
    enBegendigiKitaplar: okunanlar
      .filter(({ puan, resim }) => resim && Number(puan) > 8)
      .slice(0, LISTEDE)
      .map((kitap, sira) => {
        // The reader's rating is made up from the place in the list: 10 for the first three, 9 for
        // the rest.
        const puan = sira < 3 ? 10 : 9;
        return {
          ...kitapKaydi(istek, kitap),
          yazarAdi: kitap.yazar?.adi,
          altYazi: y.sec([`${puan}/10 puan verdi`, `rated it ${puan}/10`, `${puan}/10 bal verdi`]),
        };
      }),
    aylik: aylar.map((liste, sira) => ({
      baslik: y.ay(sira),
      bilgi: liste.length
        ? `${y.kitap(liste.length)}, ${y.sayfa(sayfalari(liste))}`
        : y.sec(['Kitap bitirmedi', 'No books finished', 'Kitab bitirmədi']),
      liste: liste.slice(0, LISTEDE).map((kitap) => kitapKaydi(istek, kitap)),
      ekstraSayisi: Math.max(0, liste.length - LISTEDE),
    })),
    seneler: gecmisSeneler.map((pay, geri) => ({
      baslik: String(sene - geri),
      kitapSayisi: Math.round(okunanlar.length * pay),
      sayfaSayisi: Math.round(sayfa * pay),
    })),
    yazarlarSene: yazarlar.slice(0, LISTEDE).flatMap(({ baslik, bilgi }) => {
      // The ranking holds names only, so the author is fetched again from the first book that
      // carries the name.
      const yazar = okunanlar.find((kitap) => kitap.yazar?.adi === baslik)?.yazar;
      return yazar ? { ...yazarKaydi(istek, yazar), bilgi } : [];
    }),
    dillerSene: sirala(
      okunanlar.map(({ dil }) => y.sec(diller[dil])),
      y.kitap,
    ),
    ulkelerSene: sirala(
      okunanlar.map(({ dil, yazar }) => y.sec(yazarUlkeleri.get(yazar?.adi ?? '') ?? ulkeler[dil])),
      y.kitap,
    ),
    turlerSene: sirala(
      okunanlar.map(({ tur }) => {
        // A kind that no pattern fits is shown as the book has it, in the book's own wording.
        const bulunan = turler.find(([, desen]) => desen.test(tur));
        return bulunan ? y.sec(bulunan[0]) : tur;
      }),
      y.kitap,
    ),
    alinti: begenilenAlinti(istek, okur),
  };
}

export const yollar: Yollar = {
  // Not wrapped in girisli, so it answers without a sign-in and for the reader named in uyeId. A
  // missing or zero year counts as not found.
  okumaHedefiDetay: (istek) => {
    const okur = okurBul(Number(istek.alanlar.uyeId));
    const sene = Number(istek.alanlar.sene);
    return okur && sene ? { hedef: raporYap(istek, okur, sene) } : bulunamadi;
  },
};
