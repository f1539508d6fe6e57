/*
 * Checks records and plain texts against the one store they share, first while it works and then
 * while it fails. Each test begins with an emptied `localStorage`, and mocks are undone after it.
 */
import { cerezCek, cerezKaydet } from './cerez';
import { dbGetItem, dbRemoveItem, dbSetItem } from './db';
import { kasa } from './platform/kasa';

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

// Callers tell "nothing" (null) and "can't be read" (undefined) apart.
const degerler: [durum: string, yazilan: unknown, okunan: unknown][] = [
  ['a record', { a: [1, 'ş'] }, { a: [1, 'ş'] }],
  ['an empty list', [], []],
  ['the text "1"', '1', '1'],
  ['0', 0, null],
  ['false', false, null],
  ['an empty text', '', null],
];

test.each(degerler)('%s comes back', async (_durum, yazilan, okunan) => {
  // Writing succeeds for falsy values too; they turn into null only when read, as 0 does.
  expect(await dbSetItem('x', yazilan)).toBe(true);
  expect(await dbGetItem('x')).toEqual(okunan);
});

test('records and plain texts share one store', async () => {
  await dbSetItem('x', { a: 1 });
  // `dbSetItem` puts 'y2_' before the key, so the plain reader finds the record's JSON there.
  expect(await cerezCek('y2_x')).toBe('{"a":1}');
  await cerezKaydet('y2_x', 'abc');
  // 'abc' is no JSON: the parse throws, which reads as undefined and not as null.
  expect(await dbGetItem('x')).toBeUndefined();
  expect([await dbRemoveItem('x'), await dbGetItem('x')]).toEqual([true, null]);
});

test('a broken store costs nothing but what it holds', async () => {
  for (const islem of ['oku', 'yaz', 'sil'] as const) {
    jest.spyOn(kasa, islem).mockRejectedValue(new Error('Broken'));
  }
  const dongu: { ic?: unknown } = {};
  dongu.ic = dongu;
  expect([await cerezCek('x'), await dbGetItem('x')]).toEqual([null, undefined]);
  expect([await dbSetItem('x', 1), await dbRemoveItem('x')]).toEqual([false, false]);
  await expect(cerezKaydet('x', '1')).rejects.toThrow('Broken');
  // With the store working again, the false below can only come from `JSON.stringify`, which
  // throws on a record that holds itself.
  jest.restoreAllMocks();
  expect(await dbSetItem('x', dongu)).toBe(false);
});
