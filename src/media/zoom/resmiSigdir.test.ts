/*
 * Checks resmiSigdir against one window of 390 by 844, where the margins leave 360 by 744.
 */
import { resmiSigdir } from './resmiSigdir';

const pencere = { width: 390, height: 844 };

// For 1000 by 7440 the height decides: 744 / 7440 is 0.1, hence 100 by 744.
test.each([
  ['wide', [4000, 3000], false, [360, 270]],
  ['tall', [3000, 4000], false, [360, 480]],
  ['taller than the window', [1000, 7440], false, [100, 744]],
  ['small', [100, 100], false, [100, 100]],
  ['round', [1200, 800], true, [360, 360]],
])('a %s picture', (_ad, [width, height], yuvarlak, [en, boy]) => {
  const boyut = resmiSigdir({ width: width ?? 0, height: height ?? 0 }, pencere, yuvarlak);
  expect(boyut.width).toBeCloseTo(en ?? 0);
  expect(boyut.height).toBeCloseTo(boy ?? 0);
});
