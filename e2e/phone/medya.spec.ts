/*
 * Fills the feed with two chosen posts, looks at a photo in the viewer, and follows a link to the
 * video form while a photo is open.
 */
import { test } from './telefon';

test('photos open in the viewer, videos play in their posts and can be added', async ({
  telefon,
  servis,
}) => {
  const gonderi = async (id: number) =>
    (await (await fetch(`${servis.adres}/gonderi?islemid=${id}`)).json()).gonderi;
  await servis.ilkSatirlar([await gonderi(9102), await gonderi(9001)]);
  await telefon.ac({ uye: 'ayse' });
  await telefon.gor('Sesi aç');
  await telefon.bas('Gönderi Resmi');
  await telefon.gor('1/2');
  await telefon.bas('Kapat');
  await telefon.gorme('Kapat');
  // An open photo makes room for a page that another app has opened.
  await telefon.bas('Gönderi Resmi');
  await telefon.git('/videolar/ekle');
  await telefon.bas('Video Seç');
  await telefon.bas('GÖNDER');
  // A video was chosen but no title typed, and the form asks for it.
  await telefon.gor('Lütfen video başlığını giriniz');
});
