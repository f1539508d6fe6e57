/*
 * Pins the percentage, the bar width and the green flag for missing, textual, partial, borderline
 * and exceeded goals.
 */
import { hedefDurumu } from './hedefDurumu';

test.each([
  [undefined, 30, 0, 15, false],
  [5, undefined, 0, 15, false],
  ['4', '30', 13, 15, false],
  [1, 8, 13, 15, false],
  [21, 30, 70, 70, false],
  [22, 30, 73, 73, true],
  [35, 30, 117, 100, true],
])('%s of %s books are %i %%', (okudu, hedef, yuzde, en, yesilMi) => {
  expect(hedefDurumu({ okudu, hedef })).toEqual({ yuzde, en, yesilMi });
});
