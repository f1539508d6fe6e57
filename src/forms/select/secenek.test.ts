/*
 * Pins down how a choice of any shape is reduced to a label and a key, and which choice a value
 * finds.
 */
import { getLabel, getValue, secenekBul } from './secenek';

test.each([
  [{ label: 'L', baslik: 'B', value: 5, id: 6 }, 'L', '5'],
  [{ adi: 'A', id: 6 }, 'A', '6'],
  [{ label: 'Seçiniz', value: '' }, 'Seçiniz', ''],
  [{ label: 'Sıfır', value: 0 }, 'Sıfır', ''],
  ['Metin', 'Metin', 'Metin'],
  [null, '', ''],
])('%j reads %j and means %j', (secenek, label, value) => {
  expect([getLabel(secenek), getValue(secenek)]).toEqual([label, value]);
});

/**
 * Two choices have the key 5: the search runs from the end, so 'Son beş' wins, also for '05',
 * which matches as a number.
 */
const values = [
  { label: 'Boş', value: '' },
  { id: '5', adi: 'Beş' },
  'A',
  { id: 5, adi: 'Son beş' },
];
test.each([
  [5, 'Son beş'],
  ['05', 'Son beş'],
  ['A', 'A'],
  ['', 'Boş'],
  ['B', ''],
])('%j chooses %j', (value, label) => {
  expect(getLabel(secenekBul(values, value))).toBe(label);
});
