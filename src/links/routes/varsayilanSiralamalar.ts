/**
 * Holds the default sorts for sections of the book and author pages, with one getter for each
 * page. Both maps start from the same four post sections and then add their own.
 */
const gonderiBolumleri = ['videolar', 'alintilar', 'iletiler', 'incelemeler'].map(
  (bolum) => [bolum, 'one-cikanlar'] as const,
);

const kitapSiralamalari = new Map<string, string>([...gonderiBolumleri, ['okurlar', 'okuyanlar']]);

const yazarSiralamalari = new Map<string, string>([
  ...gonderiBolumleri,
  ...[
    'kitaplar',
    'cevirdigi-kitaplar',
    'editorluk-yaptigi-kitaplar',
    'cizdigi-kitaplar',
    'derledigi-kitaplar',
    'tasarimci-oldugu-kitaplar',
    'dergi-sayilari',
  ].map((bolum) => [bolum, 'en-cok-okunanlar'] as const),
]);

export const kitapDefaultBolum = 'genel-bakis';
export const yazarDefaultBolum = 'genel-bakis';

/** The sort that a section of the book page starts with; some have none. */
export const getKitapDefaultSiralama = (bolum: string) => kitapSiralamalari.get(bolum);
/**
 * "kitaplar" gives "en-cok-okunanlar" here, while "okurlar" is known to the book map alone and
 * gives undefined.
 */
export const getYazarDefaultSiralama = (bolum: string) => yazarSiralamalari.get(bolum);
