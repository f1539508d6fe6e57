/*
 * Holds the language tables to one shape, with Turkish as the measure. Two helpers flatten a
 * nested table into dotted paths, one with the kind of each entry and one with the texts alone,
 * and the tests compare those lists for English and Azerbaijani. Further tests read the source
 * texts for wrong endings after the app's name, prove that a table is loaded on demand, and try
 * some text functions.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { ceviriler } from './ceviriler';

type Tur = string;

/**
 * A section counts as an entry besides its contents: konular has 11 plain entries, 2 sections and
 * 10 entries inside them, which makes 23.
 */
function anahtarlar(tablo: object, onEk = ''): [yol: string, tur: Tur][] {
  return Object.entries(tablo).flatMap(([ad, deger]): [string, Tur][] => {
    const yol = onEk + ad;
    // The number of parameters is part of the kind, so a translation that takes one argument fewer
    // is reported.
    if (typeof deger === 'function') return [[yol, `function of ${deger.length}`]];
    // Lists must be caught before the object check, because typeof calls them objects too. Their
    // length is compared, not their items.
    if (Array.isArray(deger)) return [[yol, `list of ${deger.length}`]];
    if (typeof deger === 'object') return [[yol, 'section'], ...anahtarlar(deger, `${yol}.`)];
    return [[yol, typeof deger]];
  });
}

/**
 * Adding or removing a text in a table means changing its number here as well.
 */
const sayilar: [alan: keyof typeof ceviriler.tr, sayi: number][] = [
  ['ortak', 847],
  ['kitaplar', 71],
  ['okurKitaplik', 17],
  ['okurlar', 280],
  ['bildirimler', 11],
  ['iletiler', 13],
  ['gonderiler', 36],
  ['bolumler', 176],
  ['yazarlar', 16],
  ['videolar', 33],
  ['alintilar', 26],
  ['takipler', 4],
  ['reklamlar', 21],
  ['kutuphanecilik', 98],
  ['ayarlar', 41],
  ['okumaHedefleri', 72],
  ['yonetim', 160],
  ['konular', 23],
  ['seo', 176],
  ['icerikler', 39],
];

test.each(sayilar)('%s: %i entries, the same in every language', (alan, sayi) => {
  // Sorting makes the order in which a language lists its texts irrelevant.
  const turkce = anahtarlar(ceviriler.tr[alan]()).sort();
  expect(turkce).toHaveLength(sayi);
  expect(anahtarlar(ceviriler.en[alan]()).sort()).toEqual(turkce);
  expect(anahtarlar(ceviriler.az[alan]()).sort()).toEqual(turkce);
});

/** What a translation keeps: blanks at the ends, line breaks, capitals, a sign at the start, the last mark. */
const bicim = (metin: string) => ({
  bas: /^\s*/.exec(metin)?.[0],
  son: /\s*$/.exec(metin)?.[0],
  satir: metin.split('\n').length,
  buyuk: metin.length > 2 && metin === metin.toLocaleUpperCase('tr'),
  isaret: /^\p{Extended_Pictographic}\uFE0F/u.exec(metin)?.[0],
  nokta: /[.?!]*\s*$/.exec(metin)?.[0],
});

/**
 * Functions are left out, as they have no fixed text to compare. A list is walked like a section,
 * its indexes becoming part of the path.
 */
function metinler(tablo: object, onEk = ''): [yol: string, metin: string][] {
  return Object.entries(tablo).flatMap(([ad, deger]): [string, string][] => {
    if (typeof deger === 'string') return [[onEk + ad, deger]];
    return typeof deger === 'object' ? metinler(deger, `${onEk}${ad}.`) : [];
  });
}

// Their wording is fixed in each language.
const serbest = ['mesajAra.kimeMesajGonder', 'girisSartlari.son', 'seo', 'sikSorulanSorular'];

test.each(sayilar)('%s: translations keep the form of the Turkish texts', (alan) => {
  // The freely worded paths are compared whole, so 'seo' frees a text of that very path and not
  // the texts inside a section called seo.
  const turkce = metinler(ceviriler.tr[alan]())
    .filter(([yol]) => !serbest.includes(yol))
    .map(([yol, metin]) => [yol, bicim(metin)]);
  for (const dil of ['en', 'az'] as const) {
    const diger = new Map(metinler(ceviriler[dil][alan]()));
    // A path that the translation lacks is read as empty text. The form of empty text equals that
    // of a plain word, so absent keys are left to the entry test above.
    expect(turkce.map(([yol]) => [yol, bicim(diger.get(String(yol)) ?? '')])).toEqual(turkce);
  }
});

test('the name of the app takes the endings that its vowels ask for', () => {
  // English files are not read, since these vowel rules belong to Turkish and Azerbaijani.
  const dosyalar = ['ekMetinler.ts'].concat(
    ...['tr', 'az'].map((dil) => readdirSync(`${__dirname}/${dil}`).map((ad) => `${dil}/${ad}`)),
  );
  // An ending passes only if it is complete: "da" and "dan" are accepted, "de" and "dar" are
  // reported. Both kinds of apostrophe and the hyphen may join it to the name.
  const ekler = /Lirevo['’-](?!(?:[ny]u|nun|ya|dan?|s)(?!\p{L}))\p{L}+/gu;
  const yanlislar = dosyalar.flatMap(
    (ad) => readFileSync(`${__dirname}/${ad}`, 'utf8').match(ekler) ?? [],
  );
  expect(yanlislar).toEqual([]);
});

test('a table is read when it is first asked for', () => {
  const okunan: string[] = [];
  // A fresh module registry is needed, because the import at the top may already have loaded these
  // tables.
  jest.isolateModules(() => {
    for (const tablo of ['./en/okurlar', './tr/seo']) {
      // The factory runs when the module is first required, so the push records the moment of
      // loading. The mocked table is merely the number that push returns.
      jest.doMock(tablo, () => ({ __esModule: true, default: okunan.push(tablo) }));
    }
    const yeni: typeof ceviriler = require('./ceviriler').ceviriler;
    yeni.tr.okurlar();
    // The Turkish readers' table is not mocked, so an empty list shows that asking for it loaded
    // neither of the two mocked ones.
    expect(okunan).toEqual([]);
    yeni.en.okurlar();
    expect(okunan).toEqual(['./en/okurlar']);
  });
});

// Covers the branches of text functions: shortened counts, zero, empty arguments and an unknown
// language code.
test('text functions choose their words', () => {
  const tr = ceviriler.tr;
  const en = ceviriler.en;
  expect(en.kitaplar().x_kitap(12500)).toBe('12.5k books');
  expect(tr.kitaplar().x_kitap(0)).toBe('0 kitap');
  expect(en.kitaplar().tekGonderiTumunuGor(1, 'incelemeler')).toBe('See all 1 review');
  expect(tr.ortak().birVeSayi('Deniz', 5001)).toBe('Deniz ve 5bin okur beğendi');
  expect(tr.ortak().sadesiisikiBilgi('')).toBeUndefined();
  expect(tr.ortak().yaziBuyut('işçi')).toBe('İŞÇİ');
  expect(tr.ortak().dilAdlari('xx')).toBe('xx');
  expect(tr.okurlar().okumaHedefleri.detay(3, 10, '')).toBe('3/10 kitap');
  expect(tr.bolumler().hikayeProfil.seoTitle('', 'Deniz')).toBe('Hikaye');
  expect(ceviriler.az.bolumler().hikayeBolumProfil.seoTitle('A', 'B', 'C')).toBe(
    'A B (Müəllif: C)',
  );
});
