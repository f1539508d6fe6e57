/*
 * Checks by id which offer enUcuz picks: the lower number, the later of equals, and one without a
 * price text only when none has any.
 */
import { enUcuz, type MagazaFiyati } from './magazaFiyati';

const fiyat = (id: number, fiyatSade: number, yazi = `${fiyatSade} TL`): MagazaFiyati => ({
  id,
  fiyatSade,
  fiyat: yazi,
});

test.each<[MagazaFiyati[], number | undefined]>([
  [[fiyat(1, 30), fiyat(2, 20), fiyat(3, 20)], 3],
  [[fiyat(1, 20), fiyat(2, 30)], 1],
  [[fiyat(1, 0, ''), fiyat(2, 40), fiyat(3, 50)], 2],
  [[fiyat(1, 5, ''), fiyat(2, 4, '')], 2],
  [[], undefined],
])('%j', (fiyatlar, id) => {
  expect(enUcuz(fiyatlar)?.id).toBe(id);
});
