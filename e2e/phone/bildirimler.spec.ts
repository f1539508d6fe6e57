/*
 * Checks that a permission given outside the app takes effect on the way back into it, and that a
 * tapped notification leads to its page.
 */
import { expect, test } from './telefon';

test('notifications allowed in the settings of the phone can be chosen at once, and come', async ({
  servis,
  telefon,
}) => {
  let izinliMi = false;
  // Given as a function, so that the later change of izinliMi is noticed without opening the app
  // anew.
  await telefon.ac({ uye: 'ayse', bildirimIzni: () => izinliMi });
  await telefon.bas('Menü');
  await telefon.bas('Ayarlar');
  await telefon.bas('Bildirim');
  await telefon.gor(/^Bildirim izni vermediğiniz/);
  expect(await servis.istekler('tokenKaydet')).toHaveLength(0);
  izinliMi = true;
  await telefon.gidipGel();
  await telefon.gorme(/^Bildirim izni vermediğiniz/);
  // Polled, since nothing on the screen tells when the request has gone out.
  await expect.poll(async () => (await servis.istekler('tokenKaydet')).length).toBe(1);
});

test('a tapped notification opens what it is about, also when it starts the app', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse', dokunulanBildirim: { konusmaId: 801 } });
  await telefon.sayfada('mesajlar');
  await telefon.ac({ dokunulanBildirim: { bildirimId: 5001 } });
  await telefon.sayfada('gonderi/[id]');
});
