/*
 * Checks the wording of times around each limit, the named forms, the reading of raw values and
 * the result for values that are no time. The clock stands still, so each age gives a fixed text.
 */
import dayjs from 'dayjs';
import { tarihsaatToSayi, type ZamanDegeri } from './tarihsaatToSayi';
import { zamanHesapla } from './zamanHesapla';

const GUN = 86_400;
/**
 * Month 11 is December. It is noon in local time, so one day back lands on yesterday at 12:00.
 */
const simdi = new Date(2026, 11, 22, 12);
const unix = simdi.getTime() / 1000;
const zaman = {
  simdi: 'şimdi',
  sn: 'sn',
  dk: 'dk',
  dkKisa: 'd',
  sa: 'sa',
  saatKisa: 's',
  g: 'g',
  ha: 'ha',
  ay: 'ay',
  yil: 'yıl',
  Dun: 'Dün',
  once: 'önce',
};

beforeEach(() => jest.useFakeTimers({ now: simdi }));
afterEach(() => jest.useRealTimers());

// Rows sit on both sides of the limits, and a negative age lies in the future. The short form
// counts on up to years, while the long one turns to dates after a day. At 28 days the short form
// says 1ay by a rule of its own, as 28 / 30 would round down to 0. 359 days give 11ay, since 359 /
// 30 is just under 12.
test.each<[fark: number, yazi: string, kisa: string]>([
  [-21, '22 Ara 12:00', '22 Ara 12:00'],
  [-20, 'şimdi', 'şimdi'],
  [19, 'şimdi', 'şimdi'],
  [20, '20 sn', '20sn'],
  [59, '59 sn', '59sn'],
  [60, '1 dk', '1d'],
  [3599, '59 dk', '59d'],
  [3600, '1 sa', '1s'],
  // Yesterday by the calendar, but less than a day ago.
  [GUN - 1, '23 sa', '23s'],
  [GUN, 'Dün 12:00', '1g'],
  [7 * GUN - 1, '15 Ara 12:00', '6g'],
  [7 * GUN, '15 Ara 12:00', '1ha'],
  [27 * GUN, '25 Kas 12:00', '3ha'],
  [28 * GUN, '24 Kas 12:00', '1ay'],
  [59 * GUN, '24 Eki 12:00', '1ay'],
  [60 * GUN, '23 Eki 12:00', '2ay'],
  [359 * GUN, '28 Ara 2025', '11ay'],
  [360 * GUN, '27 Ara 2025', '1yıl'],
])('%i seconds ago: %s, in short %s', (fark, yazi, kisa) => {
  const yaz = (mini: boolean) => zamanHesapla({ input: unix - fark, mini }, zaman, 'tr').yazi;
  expect([yaz(false), yaz(true)]).toEqual([yazi, kisa]);
});

test('"ago" follows what is counted, and nothing else', () => {
  const yaz = (fark: number) =>
    zamanHesapla({ input: unix - fark, mini: true, onceEkle: true }, zaman, 'tr').yazi;
  // 5 seconds read as "now" and -600 as a date, so neither takes the word; only the counted 10
  // minutes do.
  expect([5, 600, -600].map(yaz)).toEqual(['şimdi', '10d önce', '22 Ara 12:10']);
});

test.each([
  ['tarihSaatKisa', '21 Dec 09:05', '21 Dec 2025'],
  ['tarih', '21 December 09:05', '21 December 2025 09:05'],
  ['sqlTarihSaat', '2026-12-21 09:05:07', '2025-12-21 09:05:07'],
  ['tarihKisa', '21 Dec', '21 Dec 2025'],
])('the form %s, this year and in others', (istenen, buYil, gecenYil) => {
  // Passes a Dayjs object, so this also covers the input that skips tarihsaatToSayi.
  const yaz = (yil: number) =>
    zamanHesapla({ input: dayjs(new Date(yil, 11, 21, 9, 5, 7)), istenen }, zaman, 'en').yazi;
  expect([yaz(2026), yaz(2025)]).toEqual([buYil, gecenYil]);
});

// The exported date is in milliseconds and is rounded down: 1700000000999 gives 1700000000.
test.each<[deger: ZamanDegeri, sayi: number | undefined]>([
  [1700000000, 1700000000],
  ['2026-12-22 12:00:00', unix],
  [{ $date: { $numberLong: '1700000000999' } }, 1700000000],
  ['0000-00-00 00:00:00', undefined],
  ['geçen yaz', undefined],
  ['', undefined],
  [null, undefined],
])('%p as unix seconds', (tarihSaat, sayi) => {
  expect(tarihsaatToSayi({ tarihSaat })).toBe(sayi);
});

// Only a string comes back as text, so the number 0 gives an empty one.
test.each([
  [0, ''],
  ['', ''],
  ['geçen yaz', 'geçen yaz'],
])('%p is no time and is shown as it came', (input, yazi) => {
  expect(zamanHesapla({ input }, zaman, 'tr')).toEqual({ yazi, zamanFarki: 0, isHata: true });
});
