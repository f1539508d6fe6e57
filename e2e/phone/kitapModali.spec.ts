/*
 * Rates a book and writes a note in its sheet, then opens the app anew at the same book and
 * expects to find both.
 */
import { test } from './telefon';

test('a book is rated and noted in its sheet, which remembers', async ({ telefon }) => {
  await telefon.ac({ uye: 'ayse', link: '/kitap/efruz-bey--3' });
  await telefon.bas('Okuyorum');
  await telefon.bas('Puan');
  await telefon.bas('9');
  await telefon.gor('9 Puan');
  await telefon.bas('Özel not ekle');
  await telefon.yaz('Notunuz', 'Yolda yazdım');
  await telefon.ac({ link: '/kitap/efruz-bey--3' });
  await telefon.bas('Okuyorum');
  await telefon.gor('9 Puan');
  await telefon.gor('Notum: Yolda yazdım');
});
