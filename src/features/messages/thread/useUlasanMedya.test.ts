/*
 * Checks how uploads without an answer are paired with stored messages, by kind, number, time and
 * length.
 */
import type { Mesaj, MesajTuru } from '../../../records/konusma';
import { bosMesaj } from '../core/bosMesaj';
import { ulasanMedyayiBul } from './useUlasanMedya';

/**
 * Sent at 1000 and without an answer since 1030 unless a case says otherwise; a stored message has
 * to fall near that span.
 */
const m = (id: number, turu: MesajTuru = 'resim', tarihsaatTime = 1000): Mesaj => ({
  ...bosMesaj(),
  id,
  turu,
  tarihsaatTime,
  cevapsizdenBeri: 1030,
});

// Columns: name, unanswered uploads, those still on their way, stored messages with the newest
// first, and the expected pairs of temporary and stored id. The oldest upload gets the oldest
// stored message, hence 1 with 7.
test.each<[string, Mesaj[], Mesaj[], Mesaj[], number[][]]>([
  [
    'all have arrived',
    [m(1), m(2)],
    [],
    [m(8), m(7)],
    [
      [1, 7],
      [2, 8],
    ],
  ],
  ['one of two has: nobody knows which', [m(1), m(2)], [], [m(7)], []],
  ['it may be the one still on its way', [m(1)], [m(2)], [m(7)], []],
  ['another kind on its way does not matter', [m(1)], [m(2, 'ses')], [m(7)], [[1, 7]]],
  ['sent long before', [m(1)], [], [m(7, 'resim', 500)], []],
  ['sent later, from another phone', [m(1)], [], [m(7, 'resim', 1500)], []],
  ['another recording', [m(1, 'ses')], [], [{ ...m(7, 'ses'), sesSaniye: '12.4' }], []],
])('uploads without an answer: %s', (_ad, cevapsizlar, yoldakiler, sahipsizler, beklenen) => {
  const ulasanlar = ulasanMedyayiBul(cevapsizlar, yoldakiler, sahipsizler);
  expect(ulasanlar.map(({ gecici, mesaj }) => [gecici.id, mesaj.id])).toEqual(beklenen);
});
