import { kapakCiz } from '../cizim/kapak';
import type { Resimler } from '../ozellikler';
import { okurBul } from '../readers/okurlar';
import { hikayeler } from './hikayeler';

export const resimler: Resimler = {
  hikayeler: (id) => {
    const hikaye = hikayeler().find((biri) => biri.id === id);
    if (!hikaye) return undefined;
    const { baslik, dil, sahne, uyeId } = hikaye;
    const yazar = okurBul(uyeId)?.adi ?? '';
    // Numbered apart from the books, so that a story doesn't wear a book's colours.
    return kapakCiz({ id: id + 400, adi: baslik, dil, sahne, yazar, yayinevi: '' });
  },
};
