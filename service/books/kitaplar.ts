/*
 * Builds the authors and books out of the raw table and gives access to them by list or by id.
 * Ids, ratings, read counts and editions are all computed from a row's position, so the same table
 * yields the same data. Inserting a row in the middle therefore shifts the ids of those after it.
 */
import { durumParcasi } from '../durumParcasi';
import { seoAdi } from '../seoAdi';
import { yayinevleri, yazarlar as yazarListesi } from './ornekKitaplar';

/** Editions are numbered after their book: 3019 is the third of book 19. */
const BASKI = 1000;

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
  // Rows without an author name are missing from yazarlar, but their works are kept here with
  // yazar undefined.
  const kitaplar = yazarListesi
    .flatMap(({ adi, dil, eserler }) =>
      eserler.map((eser) => ({ eser, dil, yazar: yazarlar.find((y) => y.adi === adi) })),
    )
    .map(({ eser, dil, yazar }, sira) => {
      const [adi, yil, sayfaSayisi, tur, sahne, tanitim] = eser;
      // Book ids must stay below 1000, since kitapBul takes the remainder to get from an edition
      // back to its book.
      const id = sira + 1;
      // Book 41 has no readers, which also leaves its rating empty below.
      const okuduDuz = sira === 40 ? 0 : 45 + ((sira * 1973) % 26_000);
      // Gives one to four editions, the first sharing the book's id: book 19 has sira 18, so three
      // editions, 19, 2019 and 3019.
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
        puan: okuduDuz ? (7.1 + ((sira * 5) % 28) / 10).toFixed(1) : '',
        okuduDuz,
        sayfaSayisi,
        baskilar,
      };
    });
  return { yazarlar, kitaplar };
}

const kutuphane = durumParcasi(kitaplariYap);
export const yazarlar = () => kutuphane().yazarlar;
export const kitaplar = () => kutuphane().kitaplar;

export type OrnekKitap = ReturnType<typeof kitaplar>[number];
export type OrnekBaski = OrnekKitap['baskilar'][number];
export type OrnekYazar = ReturnType<typeof yazarlar>[number];

/** The book that an id means: its own, or that of one of its editions. */
export const kitapBul = (id: number) => kitaplar().find((kitap) => kitap.id === id % BASKI);
