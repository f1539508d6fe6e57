import { test } from './telefon';

test('a search finds a topic, which opens; the scanner asks for the camera', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse' });
  await telefon.bas('Ara');
  await telefon.yaz("Lirevo'da Ara", 'Şiir');
  await telefon.bas(/5 yeni gönderi/);
  await telefon.gor(/üzerine okunanlar/);
  await telefon.geri();
  await telefon.yaz("Lirevo'da Ara", '');
  await telefon.bas('Barkod tara');
  await telefon.gor('Barkod Tarayıcısı');
});
