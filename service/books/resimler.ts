/*
 * Draws book covers and author portraits on request by id, answering undefined for an unknown one.
 */
import { kapakCiz } from '../cizim/kapak';
import { yazarPortresi } from '../cizim/portre';
import type { Resimler } from '../ozellikler';
import { kitapBul, yazarlar } from './kitaplar';

export const resimler: Resimler = {
  kitaplar: (id) => {
    const kitap = kitapBul(id);
    // An exact match is needed because kitapBul would also resolve 9019 to book 19, which has no
    // such edition.
    const baski = kitap?.baskilar.find((biri) => biri.id === id);
    if (!kitap || !baski) return undefined;
    const { adi, dil, sahne, yazar } = kitap;
    return kapakCiz({ id, adi, dil, sahne, yazar: yazar?.adi ?? '', yayinevi: baski.yayinevi });
  },
  yazarlar: (id) => {
    const yazar = yazarlar().find((biri) => biri.id === id);
    return yazar && yazarPortresi(yazar.kilik, id);
  },
};
