/*
 * Checks that a text whose sending got no answer is found again in a fresh page, and is looked for
 * only once.
 */
import type { ListeSatiri } from '../../../lists/listeTurleri';
import { cevapsizKaldi, ulasanlar } from './cevapsizGonderimler';

const ben = { id: 1 };
const m = (id: number, mesaj: string, ek: object = {}): ListeSatiri => ({
  id,
  mesaj,
  uye: ben,
  tarihsaatTime: 1000,
  ...ek,
});

// Sent at 1010 with 60 seconds of leeway, a message counts from 950 on: 1000 fits, 500 is too old.
test.each<[string, ListeSatiri[], ListeSatiri[], number[]]>([
  ['stored', [m(4, 'a')], [m(5, 'Geldim'), m(4, 'a')], [5]],
  ['not stored', [m(4, 'a')], [m(4, 'a')], []],
  ['the same words, known before', [m(4, 'Geldim')], [m(4, 'Geldim')], []],
  ['the same words, much older', [], [m(4, 'Geldim', { tarihsaatTime: 500 })], []],
  ['the same words, of another', [], [m(5, 'Geldim', { uye: { id: 2 } })], []],
])('a text whose sending got no answer: %s', (_ad, eski, gelen, beklenen) => {
  cevapsizKaldi(801, 'Geldim ', 1010);
  // Another conversation finds nothing and must not use up the memory.
  expect(ulasanlar(802, 1, [], [m(9, 'Geldim')])).toEqual([]);
  expect(ulasanlar('801', '1', eski, gelen).map(({ mesaj }) => mesaj.id)).toEqual(beklenen);
  // Forgotten even if nothing matched, so no case leaves anything to the next.
  expect(ulasanlar(801, 1, [], [m(9, 'Geldim')])).toEqual([]);
});
