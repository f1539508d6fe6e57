/*
 * Runs linkIceriyorMu over accepted addresses and near misses, such as a one-letter name, capitals
 * or a long ending.
 */
import { linkIceriyorMu } from './linkIceriyorMu';

test.each([
  ['www.ornek.com adresinde', true],
  ['bkz. https://ornek.org/a?b=1', true],
  ['http://ab.co', true],
  ['www.a.com', false],
  ['WWW.ORNEK.COM', false],
  ['www.ornek.museumlar', false],
  ['ornek.com', false],
  ['', false],
])('%s', (metin, beklenen) => {
  expect(linkIceriyorMu(metin)).toBe(beklenen);
});
