import { expect, test } from './telefon';

test('notifications allowed in the settings of the phone can be chosen at once, and come', async ({
  servis,
  telefon,
}) => {
  let izinliMi = false;
  await telefon.ac({ uye: 'ayse', bildirimIzni: () => izinliMi });
  await telefon.bas('Menü');
  await telefon.bas('Ayarlar');
  await telefon.bas('Bildirim');
  await telefon.gor(/^Bildirim izni vermediğiniz/);
  expect(await servis.istekler('tokenKaydet')).toHaveLength(0);
  izinliMi = true;
  await telefon.gidipGel();
  await telefon.gorme(/^Bildirim izni vermediğiniz/);
  await expect.poll(async () => (await servis.istekler('tokenKaydet')).length).toBe(1);
});
