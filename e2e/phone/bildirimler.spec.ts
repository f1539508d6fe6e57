import { test } from './telefon';

test('notifications allowed in the settings of the phone can be chosen at once', async ({
  telefon,
}) => {
  let izinliMi = false;
  await telefon.ac({ uye: 'ayse', bildirimIzni: () => izinliMi });
  await telefon.bas('Menü');
  await telefon.bas('Ayarlar');
  await telefon.bas('Bildirim');
  await telefon.gor(/^Bildirim izni vermediğiniz/);
  izinliMi = true;
  await telefon.gidipGel();
  await telefon.gorme(/^Bildirim izni vermediğiniz/);
});
