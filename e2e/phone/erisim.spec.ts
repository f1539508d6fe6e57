/*
 * Opens a menu while a screen reader is on and checks that the button of the page can be read
 * before and after, but not during it.
 */
import { expect, test } from './telefon';

test('a screen reader finds the open menu, and not the page below it', async ({ telefon }) => {
  await telefon.ac({ uye: 'ayse', ekranOkuyucu: true });
  expect(await telefon.okunurMu('Menü')).toBe(true);
  await telefon.bas('Yeni gönderi');
  expect(await telefon.okunurMu('İleti Paylaş')).toBe(true);
  expect(await telefon.okunurMu('Menü')).toBe(false);
  await telefon.kapat();
  await telefon.gorme('İleti Paylaş');
  expect(await telefon.okunurMu('Menü')).toBe(true);
});
