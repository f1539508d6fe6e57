/*
 * Follows a comment on the phone bundles from typing to sending, editing and answering, with a
 * restart before one is sent.
 */
import { expect, test } from './telefon';

test('a comment is written above the keyboard, and changed in a sheet that rises with it', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse', link: '/gonderi/3' });
  await telefon.yaz('Bir yorum yazın...', 'Bir solukta okudum');
  await telefon.bas('Paylaş');
  await telefon.klavyeyiKapat();
  await telefon.gor('Bir solukta okudum');
  await telefon.bas('Seçenekler');
  await telefon.bas('Yorumu Düzenle');
  // `y` grows downwards, so a smaller value after typing means that the button has risen with its
  // sheet.
  const { y: once } = await telefon.yeri('GÜNCELLE');
  await telefon.yaz('Bir solukta okudum', 'Bir gecede okudum');
  expect((await telefon.yeri('GÜNCELLE')).y).toBeLessThan(once);
  await telefon.bas('GÜNCELLE');
  await telefon.gorme('GÜNCELLE');
  await telefon.gor('Bir gecede okudum');
});

test('a comment that was not sent is there after a restart; once sent it can be answered', async ({
  telefon,
}) => {
  // An empty field shows its placeholder and a filled one its text; the pattern fits both.
  const alan = /Bir yorum yazın|Yolda yazdım/;
  await telefon.ac({ uye: 'ayse', link: '/gonderi/2' });
  await telefon.yaz(alan, 'Yolda yazdım');
  await telefon.ac({ link: '/gonderi/2' });
  await telefon.gor('Yolda yazdım');
  await telefon.bas('Paylaş');
  // The placeholder is back once the field is empty, so the text looked for next is the comment in
  // the list.
  await telefon.gor('Bir yorum yazın...');
  await telefon.kaydirarakBul('Yolda yazdım');
  await telefon.bas('Yanıtla');
  await telefon.yaz('Bir yanıt yazın...', 'Kendime yanıt');
  await telefon.bas('Yanıtla');
  await telefon.gor('Bir yanıt yazın...');
  await telefon.gor('Kendime yanıt');
});
