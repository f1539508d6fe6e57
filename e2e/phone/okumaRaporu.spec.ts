import { test } from './telefon';

test('the report of the year opens, and the buttons that lead there breathe', async ({
  telefon,
  servis,
}) => {
  const buton = { renderTuru: 'raporButon', uyeId: 1, sene: 2026, isFotoVar: true };
  await servis.ilkSatirlar([buton]);
  await telefon.ac({ uye: 'ayse' });
  await telefon.gor(/OKUMA RAPORUM/);
  await telefon.git('/okuma-raporu/1/2026');
  await telefon.gor(/sayfa okudu/);
});
