/*
 * Runs getMetinFromParse over a table of parsed texts and the plain string expected for each. The
 * expected strings hold with derlemeBilgileri.beta off, because beta writes marks where a piece or
 * a whole text is empty.
 */
import type { MetinParse } from '../../records/metinParse';
import { getMetinFromParse } from './getMetinFromParse';

// The 'toString' piece proves that a type named like an inherited object method isn't taken for a
// known one.
test.each<[durum: string, metin: MetinParse | undefined, yazi: string]>([
  ['no text', undefined, ''],
  ['nothing in it', { parse: ['', ''] }, ''],
  ['a first piece without content', { parse: ['', 'Merhaba'] }, 'Merhaba'],
  [
    'mentions, a post and a bold run',
    {
      parse: [
        { type: 'okurKadiler', item: { adi: 'Ayşe' } },
        ', ',
        { type: 'gonderiIdler', id: 12 },
        ' ',
        { type: 'kalin', item: 'harika' },
      ],
    },
    'Ayşe, #12 harika',
  ],
  ['cut by the service', { parse: ['Bir varmış'], isUzunKisaltma: 1 }, 'Bir varmış...'],
  ['only long', { parse: ['Bir varmış'], isKisaKisaltma: 1 }, 'Bir varmış'],
  ['unknown and broken pieces', { parse: ['a', { type: 'toString' }, { type: 'url' }, 'b'] }, 'ab'],
])('%s', (_durum, metin, yazi) => {
  expect(getMetinFromParse(metin)).toBe(yazi);
});
