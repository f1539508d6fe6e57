/*
 * Checks version comparison for equal, longer, shorter and plain number inputs, and for an
 * operator that isn't supported.
 */
import { versionCompare } from './versionCompare';

// "2.44" against 170 compares 2 with 170 first, hence false; "!=" is not in the table, so it is
// false for any pair.
test.each([
  ['2.43.2', '2.43.2', '>', false],
  ['2.43.2', '2.43.2', '>=', true],
  ['2.43.10', '2.43.2', '>', true],
  ['2.44', 170, '>', false],
  ['2.43', '2.43.0', '=', true],
  [216, 170, '>', true],
  ['2.43.1', '2.43.2', '<=', true],
  ['2.43.1', '2.43.2', '!=', false],
] as const)('%s against %s by %s', (a, b, op, sonuc) => {
  expect(versionCompare(a, b, op)).toBe(sonuc);
});
