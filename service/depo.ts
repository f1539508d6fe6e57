/*
 * Builds the sample content of the service in memory and keeps what each member changes. depoYap
 * makes authors and books first, since posts look up their books by name, and then adds readers,
 * topics and posts. Nearly all figures are worked out from a position in the source lists, so
 * reordering those lists changes ids, ratings and counts. Member state starts empty and is filled
 * by uyeDurumu when a member is first asked for.
 */
import { alintilar, iletiler, incelemeler, yorumlar } from './data/alintilar';
import { type Dil, yayinevleri, yazarlar as yazarListesi } from './data/kitaplar';
import { konuAdlari } from './data/konular';
import { okurAdlari } from './data/okurlar';

/** What the service remembers of one member. */
export type UyeDurumu = {
  takip: Map<number, '2' | '3'>;
  engellenen: Set<number>;
  sessiz: Set<number>;
  konular: Set<number>;
  noktalar: Set<string>;
  gorulenler: number[];
  kullanim: number;
  begenilenGonderiler: Set<number>;
  begenilenKitaplar: Set<number>;
  kutuphane: Set<number>;
  /** Kind and id of whatever was saved: "sozler:12". */
  kaydedilenler: Set<string>;
};

const harfler: Record<string, string> = {
  ı: 'i',
  ğ: 'g',
  ş: 's',
  ç: 'c',
  ö: 'o',
  ü: 'u',
  ə: 'e',
  ë: 'e',
};

export const seoAdi = (adi: string) =>
  adi
    .toLocaleLowerCase('tr')
    .replace(/[ığşçöüəë]/g, (harf) => harfler[harf] ?? harf)
    .normalize('NFD')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 80);

/** Editions are numbered after their book: 3019 is the third of book 19. */
const BASKI = 1000;
const SAAT = 3600;

function kitaplariYap() {
  const yazarlar = yazarListesi
    .filter(({ adi }) => adi)
    .map(({ adi, turu, dil, kilik, eserler }, sira) => ({
      id: sira + 1,
      adi,
      seo_adi: seoAdi(adi),
      turu,
      dil,
      kilik,
      // One author without a picture.
      resim: sira === 20 ? '' : `/resimler/yazarlar/${sira + 1}.svg`,
      puan: (7.4 + ((sira * 7) % 24) / 10).toFixed(1),
      okudu: 320 + ((sira * 2731) % 48_000),
      kitapSayisi: eserler.length,
    }));
  // Walks the unfiltered list, so books of an entry without a name are kept, with yazar undefined.
  const kitaplar = yazarListesi
    .flatMap(({ adi, dil, eserler }) =>
      eserler.map((eser) => ({ eser, dil, yazar: yazarlar.find((y) => y.adi === adi) })),
    )
    .map(({ eser, dil, yazar }, sira) => {
      const [adi, yil, sayfaSayisi, tur, sahne, tanitim] = eser;
      const id = sira + 1;
      // The book with id 41 gets no readers, which gives the sample a zero case.
      const okuduDuz = sira === 40 ? 0 : 45 + ((sira * 1973) % 26_000);
      // One to four editions. The first shares the id of the book itself; book 19 has sira 18,
      // hence three editions: 19, 2019 and 3019.
      const baskilar = Array.from({ length: 1 + (sira % 4) }, (_, no) => ({
        id: no ? (no + 1) * BASKI + id : id,
        yayinevi: yayinevleri[dil][(sira + no) % 3] ?? '',
        baskiNo: 1 + ((sira * 5 + no * 3) % 14),
        baskiYili: 2024 - ((sira * 3 + no * 7) % 30),
        sayfaSayisi: sayfaSayisi + no * 16,
        okunmaSayisi: Math.round(okuduDuz / (no + 2)),
      }));
      return {
        id,
        adi,
        seo_adi: seoAdi(adi),
        dil,
        yazar,
        yil,
        tur,
        sahne,
        tanitim,
        resim: sira === 33 ? '' : `/resimler/kitaplar/${id}.svg`,
        puan: (7.1 + ((sira * 5) % 28) / 10).toFixed(1),
        okuduDuz,
        sayfaSayisi,
        baskilar,
      };
    });
  return { yazarlar, kitaplar };
}

type GonderiTuru = 'sozler' | 'yorumlar' | 'duvar';
/**
 * The kind decides which optional fields are set: konuId for duvar, kitapId with sayfa for sozler,
 * kitapId with puan for yorumlar.
 */
export type OrnekGonderi = {
  id: number;
  turu: GonderiTuru;
  uyeId: number;
  yazi: string;
  kitapId?: number;
  sayfa?: number;
  puan?: number;
  konuId?: number;
  /** Unix seconds. */
  tarihsaat: number;
  begeniSayisi: number;
  yorumlar: { id: number; uyeId: number; yazi: string; tarihsaat: number; begeniSayisi: number }[];
  resimSayisi: number;
};

/**
 * A post before it has an author and a time. Its dil chooses the readers and comments and is then
 * left out of the post.
 */
type Taslak = Pick<OrnekGonderi, 'turu' | 'yazi' | 'kitapId' | 'sayfa' | 'puan' | 'konuId'> & {
  dil: Dil;
};

/** Takes one of each kind in turn, so that no kind fills the screen. */
function sirayla(listeler: Taslak[][]): Taslak[] {
  const enUzun = Math.max(...listeler.map((liste) => liste.length));
  // Slicing past the end gives an empty list, so shorter kinds simply drop out: lists of 2, 1 and
  // 1 give a1, b1, c1, a2.
  return Array.from({ length: enUzun }, (_, no) =>
    listeler.flatMap((liste) => liste.slice(no, no + 1)),
  ).flat();
}

function gonderileriYap(
  kitaplar: ReturnType<typeof kitaplariYap>['kitaplar'],
  simdi: number,
): OrnekGonderi[] {
  const bul = (adi: string) => kitaplar.find((kitap) => kitap.adi === adi);
  // Ids are positions plus one, the same numbering that depoYap gives its readers. The closed and
  // the quiet account are left out, so they write no posts or comments.
  const okurlari = (dil: Dil) =>
    okurAdlari.flatMap(([kadi, , okurDili], sira) =>
      okurDili === dil && kadi !== 'kapali' && kadi !== 'sessiz' ? [sira + 1] : [],
    );
  const okurlar = { tr: okurlari('tr'), en: okurlari('en'), az: okurlari('az') };
  const taslaklar = sirayla([
    iletiler.map(([dil, konuId, yazi]) => ({ turu: 'duvar', dil, konuId, yazi })),
    alintilar.map(([kitap, sayfa, yazi]) => {
      // A title that matches no book leaves kitapId undefined and falls back to Turkish.
      const { id: kitapId, dil = 'tr' } = bul(kitap) ?? {};
      return { turu: 'sozler', dil, kitapId, sayfa, yazi };
    }),
    incelemeler.map(([kitap, puan, yazi]) => {
      const { id: kitapId, dil = 'tr' } = bul(kitap) ?? {};
      return { turu: 'yorumlar', dil, kitapId, puan, yazi };
    }),
  ]);
  // A post has at most six comments and their ids start at sira * 10 + 1, so the ids of two posts
  // cannot collide.
  return taslaklar.map(({ dil, ...taslak }, sira) => {
    const yazanlar = okurlar[dil];
    // Wraps around the readers of the language; with no such reader the remainder is NaN and
    // reader 1 is used.
    const okur = (no: number) => yazanlar[no % yazanlar.length] ?? 1;
    // The gaps widen with age: the first post is 12 minutes old, the eleventh 19.7 hours. Ids
    // therefore run from newest to oldest.
    const tarihsaat = simdi - Math.round(SAAT * (0.2 + sira * 1.7 + (sira * sira) / 40));
    const metinler = yorumlar[dil];
    return {
      ...taslak,
      id: sira + 1,
      uyeId: okur(sira * 3 + 1),
      tarihsaat,
      begeniSayisi: (sira * 37) % 240,
      yorumlar: Array.from({ length: (sira * 5) % 7 }, (_, no) => ({
        id: sira * 10 + no + 1,
        uyeId: okur(sira + no * 2 + 2),
        yazi: metinler[(sira + no) % metinler.length] ?? '',
        tarihsaat: Math.min(simdi, tarihsaat + (no + 1) * 420),
        begeniSayisi: (sira + no * 3) % 12,
      })),
      // The seventh message carries as many photos as a post may have.
      resimSayisi:
        taslak.turu !== 'duvar' ? 0 : sira === 18 ? 9 : sira % 5 === 0 ? 1 + (sira % 3) : 0,
    };
  });
}

/** Sample content as new: the same at every start, its times counted back from now. */
export function depoYap() {
  const { yazarlar, kitaplar } = kitaplariYap();
  // Remainders spread the special cases over the readers, for instance no cover for every third
  // and a private profile for every ninth, so each state turns up in the sample.
  const okurlar = okurAdlari.map(([kadi, adi, dil, gorunus], sira) => ({
    id: sira + 1,
    kadi,
    adi,
    dil,
    gorunus,
    // The quiet reader has no picture.
    resim: kadi === 'sessiz' ? '' : `/resimler/okurlar/${sira + 1}.svg`,
    kapak: sira % 3 === 2 ? '' : `/resimler/kapaklar/${sira + 1}.svg`,
    okudu: kadi === 'sessiz' ? 0 : (sira * 17 + 64) % 230,
    isGizli: sira % 9 === 4 ? 1 : 0,
    onay: sira % 11 === 2 ? 1 : 0,
    premium: sira % 6 === 2 ? 1 : 0,
    silinme: kadi === 'kapali' ? 1 : 0,
  }));
  const konular = konuAdlari.map(([adi, dil, simge, resimsiz], sira) => ({
    id: sira + 1,
    adi,
    seo_adi: seoAdi(adi),
    dil,
    simge,
    resim: resimsiz ? '' : `/resimler/konular/${sira + 1}.svg`,
    uyeSayisi: 180 + ((sira * 3571) % 21_000),
    gundemSayisi: (sira * 5) % 17,
  }));
  // Date.now() counts milliseconds, while posts carry whole seconds.
  const gonderiler = gonderileriYap(kitaplar, Math.floor(Date.now() / 1000));
  return { yazarlar, kitaplar, okurlar, konular, gonderiler, uyeler: new Map<string, UyeDurumu>() };
}

/**
 * Taken from what depoYap returns, so a field added in the builders reaches this type and those
 * below by itself.
 */
export type Depo = ReturnType<typeof depoYap>;
export type OrnekOkur = Depo['okurlar'][number];
export type OrnekKitap = Depo['kitaplar'][number];
export type OrnekBaski = OrnekKitap['baskilar'][number];
export type OrnekYazar = Depo['yazarlar'][number];
export type OrnekKonu = Depo['konular'][number];

/** The book that an id means: its own, or that of one of its editions. */
export const kitapBul = (depo: Depo, id: number) =>
  depo.kitaplar.find((kitap) => kitap.id === id % BASKI);

/**
 * Returns the stored object itself, not a copy, so changes a caller makes last as long as this
 * depo.
 */
export function uyeDurumu(depo: Depo, kadi: string): UyeDurumu {
  const eski = depo.uyeler.get(kadi);
  if (eski) return eski;
  // Each member starts with a few follows, likes and saved items, in fresh collections that no
  // other member shares.
  const yeni: UyeDurumu = {
    takip: new Map([
      [2, '2'],
      [3, '2'],
      [7, '2'],
    ]),
    engellenen: new Set(),
    sessiz: new Set(),
    konular: new Set([1, 3]),
    noktalar: new Set(),
    gorulenler: [],
    kullanim: 0,
    begenilenGonderiler: new Set([2, 5]),
    begenilenKitaplar: new Set([19]),
    kutuphane: new Set([19, 28]),
    kaydedilenler: new Set(['sozler:2', 'duvar:4', 'yorumlar:6']),
  };
  // Without this the next call would build a new state and lose the changes.
  depo.uyeler.set(kadi, yeni);
  return yeni;
}
