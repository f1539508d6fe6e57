import { test } from './telefon';

test('a thread with voice messages opens; a recording begins and is thrown away', async ({
  telefon,
  servis,
}) => {
  await servis.ilkSatirlar([]);
  await telefon.ac({ uye: 'ayse', link: '/mesajlar/802' });
  await telefon.gor('0:24');
  await telefon.bas('Sesli mesaj kaydet');
  await telefon.gor('0:00');
  await telefon.bas('Vazgeç');
  await telefon.gor('Sesli mesaj kaydet');
});

test('a message swiped to its side is answered', async ({ telefon, servis }) => {
  await servis.ilkSatirlar([]);
  await telefon.ac({ uye: 'ayse', link: '/mesajlar/801' });
  await telefon.cek('Anlaştık!', -90);
  await telefon.gorme('Kapat');
  await telefon.cek('Anlaştık!', 90);
  await telefon.gor('Kapat');
});
