/*
 * Pins the estimate for a budget: '55.9' counts as 55, and unusable amounts or prices buy 0.
 */
import { gosterimHesapla } from './gosterimHesapla';

test.each([
  [20, 10, 2000],
  ['100', 20, 5000],
  ['55.9', '10', 5500],
  ['', 10, 0],
  [undefined, 10, 0],
  ['abc', 10, 0],
  ['-5', 10, 0],
  [20, 0, 0],
])('a budget of %p at %p for 1000 views buys %p', (butce, fiyat, gosterim) => {
  expect(gosterimHesapla(butce, fiyat)).toBe(gosterim);
});
