/*
 * Checks how a count is shortened in Turkish and in English, which differ in marks and unit words.
 * The expected values also tell text from number: 0 comes back as the number 0, NaN as the text
 * '0'.
 */
import { number_to_words } from './number_to_words';

/**
 * 9950 ends as 9,9 because 9.95 is held slightly below its decimal value, while 6.25 is held
 * exactly and toFixed rounds it up to 6,3.
 */
const sayilar: [sayi: unknown, tr: unknown, en?: unknown][] = [
  [0, 0, 0],
  ['abc', 'abc', 'abc'],
  [Number.NaN, '0', '0'],
  [{ a: 1 }, '0', '0'],
  [999, '999', '999'],
  [4999.5, '4.999,5', '4,999.5'],
  [5049, '5bin', '5k'],
  [5051, '5,1bin', '5.1k'],
  [6250, '6,3bin', '6.3k'],
  [9950, '9,9bin', '9.9k'],
  [99950, '100bin', '100k'],
  [999999, '999bin', '999k'],
  [1125000, '1,13milyon', '1.13M'],
  [999999999, '999milyon', '999M'],
  [1250000000, '1,3milyar', '1.3B'],
  [999999999999, '1000milyar', '1000B'],
  [1e12, '1trilyon+', '1T+'],
  [-6250, '-6,3bin', '-6.3k'],
];
test.each(sayilar)('%p', (sayi, tr, en) => {
  expect(number_to_words(sayi, 'tr')).toBe(tr);
  expect(number_to_words(sayi, 'en')).toBe(en);
});
