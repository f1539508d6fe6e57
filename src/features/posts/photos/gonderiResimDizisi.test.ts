/*
 * Checks the slide size that a set of photos gets in a given window, and that no photo is lost on
 * the way.
 */
import { gonderiResimDizisi } from './gonderiResimDizisi';

const telefon = { ortaGenislik: 390, genislik: 390, yukseklik: 844 };
const tablet = { ortaGenislik: 640, genislik: 834, yukseklik: 1194 };
const resim = (width?: number, height?: number) => ({ resim: 'r', width, height });
const yatay = resim(1200, 800);
const dik = resim(800, 1200);

// The phone caps the height at 0.4 × 844 = 337.6. The mixed pair starts from the first photo's 260
// and grows by 1.2 to 312. The tablet has 834 − 640 = 194 beside the column, so the width stops at
// 400.
test.each([
  ['one wide photo', [yatay], telefon, [390, 260]],
  ['one tall photo is at least square', [dik], telefon, [390, 390]],
  ['a tall one among others makes room', [yatay, dik], telefon, [390, 312]],
  ['without its size it is square, not flat', [resim(0)], telefon, [390, 390]],
  ['a tablet leaves room beside it', [yatay], tablet, [400, 266]],
])('%s', (_ad, resimler, pencere, [en, boy]) => {
  const { dizi, slideWidth, slideHeight } = gonderiResimDizisi(resimler, pencere);
  expect([slideWidth, slideHeight]).toEqual([en, boy]);
  expect(dizi).toHaveLength(resimler.length);
});
