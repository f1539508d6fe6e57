/*
 * Checks the search match with dotted and dotless i in both cases, inside a word, and for a miss.
 */
import { aramayaUyarMi } from './aramayaUyarMi';

test.each([
  ['İngilizce', 'ing', true],
  ['İngilizce', 'İNG', true],
  ['Irak', 'ırak', true],
  ['Irak', 'IRAK', true],
  ['ışık', 'IŞ', true],
  ['Almanca', 'man', true],
  ['Almanca', 'ing', false],
])('%s, searched with %s: %p', (yazi, arama, uyar) => {
  expect(aramayaUyarMi(yazi, arama)).toBe(uyar);
});
