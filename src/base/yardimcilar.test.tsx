/*
 * Checks the small helpers on their edge cases. Those that just turn one value into another share
 * a table of name, result and expected result, and each row becomes a test of its own. The state
 * box and the ref hook keep something between calls, so each has a test that goes through a series
 * of changes in order.
 */
import { act, renderHook } from '@testing-library/react';
import { createStateBox } from './createStateBox';
import { doluYazi } from './doluYazi';
import { empty2 } from './empty2';
import { emptyArray } from './emptyArray';
import { emptyObject } from './emptyObject';
import { match } from './match';
import { noktali } from './noktali';
import { nu } from './nu';
import { plSec } from './plSec';
import { useStateRef } from './useStateRef';

const a = { a: 1 };
/**
 * The helpers are called while this table is built, so an error thrown by one stops the whole
 * file, not just its row.
 */
const sonuclar: [ifade: string, sonuc: unknown, beklenen: unknown][] = [
  ['empty2 of the text 0', empty2('0'), false],
  ['empty2 of the text 0, as a number', empty2('0', true), true],
  ['empty2 of a text, as a number', empty2('abc', true), true],
  ['empty2 of -0.5, as a number', empty2(-0.5, true), false],
  ['nu of a text', nu(' 12.9 '), 12],
  ['nu below zero', nu(-3.5), -4],
  ['nu of no number', nu('x'), Number.NaN],
  ['nu of nothing', nu(null), 0],
  ['doluYazi of a number', doluYazi`${7.5}/10`, '7.5/10'],
  ['doluYazi with a record in it', doluYazi`${'Can'}: ${{}}`, ''],
  ['noktali of what a reply may hold', noktali('Can', null, Number.NaN, {}, 0, 320), 'Can · 320'],
  ['emptyObject without the key', emptyObject(a, 'b'), true],
  ['emptyObject with null under the key', emptyObject({ a: null }, 'a'), false],
  ['emptyObject of a text', emptyObject('abc'), true],
  ['emptyObject of a list', emptyObject([0]), false],
  ['emptyArray with nothing first', emptyArray([0, 5]), true],
  ['emptyArray of a record', emptyArray(a), true],
  ['match of an unknown key', match('b', { a: 1, _default: 2 }), 2],
  ['match of null', match('a', { a: null, _default: 2 }), null],
  ['match of an inherited name', match('toString', { a: 1 }), undefined],
  ['match of a function', match('a', { a: () => 5 }), 5],
  ['plSec on a phone', plSec({ web: 1, default: 2 }), 2],
  ['plSec on iOS', plSec({ native: 1, andorid: 2, ios: 3 }), 3],
];

// toBe compares with Object.is: NaN passes as NaN, and an object would equal only itself.
test.each(sonuclar)('%s', (_ifade, sonuc, beklenen) => expect(sonuc).toBe(beklenen));

test('a box tells its listeners once for each change, whatever one of them does', () => {
  const kutu = createStateBox('deneme', 'Akis', { normalize: (ad: string) => ad.toLowerCase() });
  const duyulan: string[][] = [];
  // Its error must neither reach the caller of set nor keep the next listener from hearing.
  kutu.subscribe(() => {
    throw new Error('Mine');
  });
  const birak = kutu.subscribe((...degerler) => duyulan.push(degerler));
  // Normalized to akis, which the box already holds, so nobody is told.
  kutu.set('AKIS');
  kutu.set('kitap');
  // Two changes but one call, made with the value from before the batch: kitap to okurlar, with no
  // okur in between.
  kutu.batch(() => {
    kutu.set('okur');
    kutu.update((ad) => `${ad}lar`);
    expect(kutu.get()).toBe('okurlar');
  });
  birak();
  kutu.set('son');
  // The new value comes first, then the one before it. The first old value is akis, not Akis: the
  // starting value is normalized too.
  expect(duyulan).toEqual([
    ['kitap', 'akis'],
    ['okurlar', 'kitap'],
  ]);
});

test('an equal record draws nothing again, unless forced', () => {
  const { result } = renderHook(() => useStateRef<object>({ a: [1] }));
  const sayac = () => result.current[2];
  // Taken from the first render and used to the end, so the setter has to go on working after
  // later draws.
  const ayarla = result.current[1];
  act(() => ayarla({ a: [1] }));
  expect(sayac()).toBe(0);
  act(() => ayarla({ a: [1] }, true));
  act(() => ayarla({ a: [2] }));
  // One for the forced equal record and one for the changed record.
  expect(sayac()).toBe(2);
  expect(result.current[0].current).toEqual({ a: [2] });
});
