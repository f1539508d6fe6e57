/*
 * Reads one chapter from its story page to the next chapter, with a rating and a comment on the
 * way, and checks what reached the server.
 */
import { expect, test } from './telefon';

test('a chapter is opened from its story, read to its end, rated and commented on', async ({
  telefon,
  servis,
}) => {
  await servis.ilkSatirlar([{ id: 1, renderTuru: 'baslik', baslik: 'Akış' }]);
  await telefon.ac({ uye: 'ayse', link: '/hikaye/harita-cizen-kiz--8' });
  await telefon.bas('Okumaya Başla');
  await telefon.sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await telefon.bas('Puan');
  await telefon.bas('7');
  await telefon.gor('7');
  await telefon.kaydirarakBul('Sonraki Bölüme Geç');
  await telefon.bas('Sonraki Bölüme Geç');
  await telefon.gor(/^Gemi limana girdiğinde/);
  await telefon.git('/hikaye/x--8/uydurma-ada--16/yorumlar');
  await telefon.bas('Yorum Yaz');
  await telefon.yaz('Yorumunuz', 'Kumu serpen ustaya selam.');
  await telefon.bas('Gönder');
  await telefon.gor('Kumu serpen ustaya selam.');
  // Seeing the 7 on the screen does not prove that it was sent, so the requests are counted: one
  // rating, one request.
  expect(await servis.istekler('v2/hikayeler/bolumler/puanVer')).toHaveLength(1);
});
