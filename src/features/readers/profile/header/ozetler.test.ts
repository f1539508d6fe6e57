/*
 * Checks the two pure helpers of the header with tables of inputs and expected results, mostly at
 * the values where their answer changes.
 */
import { okumaCubugu } from './okumaCubugu';
import { ozetYazisi } from './ozetYazisi';

/**
 * Each phrase repeats its own key and arguments, so a result tells which one was chosen and with
 * what.
 */
const yazilar = {
  bos: 'bos',
  bir: (ad: string) => `bir ${ad}`,
  iki: (ad: string, ad2: string) => `iki ${ad} ${ad2}`,
  cok: (ad: string, diger: number) => `cok ${ad} ${diger}`,
};
const ozetler: [sayi: number, adlar: string[], yazi: string][] = [
  [0, [], 'bos'],
  [1, [], 'bir '],
  [2, ['a', 'b'], 'iki a b'],
  [3, ['a', 'b', 'c'], 'cok a 2'],
  [5, ['a', 'b', 'c'], 'cok a 4'],
];
test.each(ozetler)('%i of %j reads "%s"', (sayi, adlar, yazi) => {
  expect(ozetYazisi(yazilar, sayi, adlar)).toBe(yazi);
});

/**
 * Covers the floor of 30, the cap of 100 and the turn to green at 50; 49.9 loses its fraction and
 * stays below.
 */
const cubuklar: [okunan: number | string, yuzde: number, yesilMi: boolean][] = [
  [0, 0, false],
  ['5', 30, false],
  [49.9, 49, false],
  [50, 50, true],
  [130, 100, true],
];
test.each(cubuklar)('%s per cent fills %i', (okunan, yuzde, yarisiOkunduMu) => {
  expect(okumaCubugu(okunan)).toEqual({ yuzde, yarisiOkunduMu });
});
