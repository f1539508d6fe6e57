/*
 * Writes a post and then a quote on the phone bundles, starting the app again in the middle of
 * each, and checks that the draft is found and can be sent.
 */
import { expect, test } from './telefon';

test('a post and a quote that were begun on the road are finished after a restart', async ({
  telefon,
  servis,
}) => {
  const iletiyiAc = async () => {
    await telefon.bas('Yeni gönderi');
    await telefon.bas('İleti Paylaş');
  };
  const alintiyiAc = async () => {
    await telefon.bas('Yeni gönderi');
    await telefon.bas('Alıntı Paylaş');
    await telefon.yaz('Kitaplarda Ara', 'Falaka');
    await telefon.bas('Ömer Seyfettin');
  };
  const secilenler = [
    { uri: 'file:///vapur.jpg', type: 'image', width: 3024, height: 4032 } as const,
  ];
  await telefon.ac({ uye: 'ayse', secilenler });
  await iletiyiAc();
  await telefon.yaz('Ne düşünüyorsunuz?', 'Vapurda bir söz');
  await telefon.klavyeyiKapat();
  await telefon.bas('Fotoğraf ekle');
  await telefon.bas('Galeriden seç');
  // Kept when typing pauses.
  await telefon.bekle(500);
  // The form is reached again by the same presses, so the text and the photo can only come from
  // what was kept before the restart.
  await telefon.ac();
  await iletiyiAc();
  await telefon.gor('Vapurda bir söz');
  await telefon.gor('Fotoğrafı kaldır');
  await telefon.bas('PAYLAŞ');
  await telefon.sayfada('gonderi/[id]');
  await telefon.bas('Geri');

  await alintiyiAc();
  await telefon.kaydirarakBul('Kitaptan cümleler');
  await telefon.yaz('Kitaptan cümleler', 'Ahırın avlusunda oynarken');
  await telefon.ac();
  await alintiyiAc();
  await telefon.kaydirarakBul('Ahırın avlusunda oynarken');
  await telefon.klavyeyiKapat();
  await telefon.kaydirarakBul('PAYLAŞ');
  await telefon.bas('PAYLAŞ');
  await telefon.sayfada('gonderi/[id]');
  // The sentence was typed before the second restart, so finding it in the request shows that the
  // restored draft is what was sent.
  const [giden] = await servis.istekler('alintiEkle');
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({ soz: 'Ahırın avlusunda oynarken' });
});
