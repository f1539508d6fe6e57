/*
 * Checks both directions of the date parts: judging typed parts against the bounds, and reading a
 * stored text into parts.
 */
import { bosTarih, tarihiAyir, tarihiDenetle } from './tarihParcalari';

/**
 * The time in `maxDate` must not count: 29.2.2024 passes, and `sinir` comes back as midnight of
 * that day.
 */
const sinirlar = { minDate: '10.01.2024', maxDate: '29.02.2024 12:00' };

test.each([
  ['10.1.2024', { tarih: '10.01.2024' }],
  ['29.2.2024', { tarih: '29.02.2024' }],
  ['9.1.2024', { hata: 'min', sinir: new Date(2024, 0, 10) }],
  ['1.3.2024', { hata: 'max', sinir: new Date(2024, 1, 29) }],
  ['31.4.2024', { hata: 'yanlis' }],
  ['29.2.2023', { hata: 'yanlis' }],
  ['5.3.202', { hata: 'yanlis' }],
  ['5.3.20245', { hata: 'yanlis' }],
  ['5.3.2o24', { hata: 'yanlis' }],
  ['.3.2024', undefined],
  ['5.3.', undefined],
])('%s', (yazi, sonuc) => {
  // "5.3." yields an empty year and ".3.2024" an empty day; both count as unfinished, not as
  // wrong.
  const [gun = '', ay = '', yil = ''] = yazi.split('.');
  expect(tarihiDenetle({ ...bosTarih, gun, ay, yil }, sinirlar)).toEqual(sonuc);
});

test.each([
  ['05.03.2024', { gun: '5', ay: '3', yil: '2024', saat: '00', dakika: '00' }],
  ['05.03.2024 18:30', { gun: '5', ay: '3', yil: '2024', saat: '18', dakika: '30' }],
  ['31.04.2024', undefined],
  ['2024-03-05', undefined],
  [null, undefined],
])('%s is read part by part', (yazi, parcalar) => {
  expect(tarihiAyir(yazi)).toEqual(parcalar);
});
