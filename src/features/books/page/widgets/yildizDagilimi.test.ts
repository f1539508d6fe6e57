/*
 * Checks that scores fold into stars with halves going up, that shares of one star add up, and
 * that a missing list gives an empty one.
 */
import { yildizDagilimi } from './yildizDagilimi';

const puan = (bilgi: number | string, yuzde: number | string) => ({ bilgi, yuzde });

// In the first case 10 and 9 both become five stars, 40 + 20 = 60. In the second, 2 and 1 share
// one star, which stays first because 2 came first.
test.each([
  [
    [puan(10, 40), puan(9, '20'), puan(8, 15)],
    [
      [5, 60],
      [4, 15],
    ],
  ],
  [
    [puan('2', 5), puan(10, 50), puan(1, 5)],
    [
      [1, 10],
      [5, 50],
    ],
  ],
  [undefined, []],
])('%j', (puanlar, beklenen) => {
  expect(yildizDagilimi(puanlar)).toEqual(beklenen);
});
