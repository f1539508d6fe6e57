/*
 * Handles the like and library buttons of a book, each backed by its own per-member selection of
 * ids.
 */
import { bulunamadi, girisli, type Yollar } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';
import { kitapBul } from './kitaplar';

export const begenilenler = uyeSecimleri([19]);
export const kutuphanesi = uyeSecimleri([19, 28]);

const ceviren = (secimler: typeof begenilenler) =>
  girisli(({ uye, alanlar }) => {
    const id = Number(alanlar.id);
    // The lookup only proves that the book exists; the id is stored as sent, so 19 and 3019 are
    // separate entries.
    if (!kitapBul(id)) return bulunamadi;
    if (alanlar.forceEkle === '1') secimler.kumesi(uye).add(id);
    else secimler.cevir(uye, id);
    return {};
  });

export const yollar: Yollar = {
  kitapBegen: ceviren(begenilenler),
  kitapKutuphanemeEkle: ceviren(kutuphanesi),
};
