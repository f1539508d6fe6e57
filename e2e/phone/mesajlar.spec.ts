/*
 * Tests conversations: voice messages, answers, and a photo that comes back after a restart. The
 * feed is emptied first in each test, and the app is opened straight at a conversation by its
 * link.
 */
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

test('a message is answered by a swipe and from its actions', async ({ telefon, servis }) => {
  await servis.ilkSatirlar([]);
  await telefon.ac({ uye: 'ayse', link: '/mesajlar/801' });
  // The direction counts: 90 to the left must do nothing, while 90 to the right begins an answer,
  // which is recognised by its Kapat button.
  await telefon.cek('Anlaştık!', -90);
  await telefon.gorme('Kapat');
  await telefon.cek('Anlaştık!', 90);
  await telefon.gor('Kapat');
  await telefon.bas('Kapat');
  await telefon.gorme('Kapat');
  // The same from its actions.
  await telefon.bas('Anlaştık!', 900);
  await telefon.bas('Yanıtla');
  await telefon.gor('Kapat');
});

test('a photo that was taken while Android had ended the app is in its conversation', async ({
  telefon,
  servis,
}) => {
  test.skip(telefon.os === 'ios');
  await servis.ilkSatirlar([]);
  await telefon.ac({ uye: 'ayse', link: '/mesajlar/801' });
  await telefon.bas('Kamera');
  const foto = { uri: 'file:///vapur.jpg', type: 'image', width: 3024, height: 4032 } as const;
  // The app starts anew at conversation 802, though the camera was opened in 801. The photo must
  // wait for 801 and be sent from there.
  await telefon.ac({ link: '/mesajlar/802', secilenler: [foto] });
  await telefon.gor('Kamera');
  await telefon.git('/mesajlar/801');
  await telefon.bas('Mesaj Gönder');
  await telefon.gor('Mesaj Resim');
});
