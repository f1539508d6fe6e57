/*
 * Checks the pure rules for height, key and waiting with tables of cases, without drawing
 * anything.
 */
import { videoYuksekligi } from './useGetVideoHeight';
import { tamponBekliyorMu } from './VideoOlcusu';
import { videoUrlToKey } from './videoUrlToKey';

// The width is 360: a 540 x 960 file would be 640 high, cut to 500; 1600 x 400 gives 90, raised to
// 200.
test.each([
  ['a tall file stops at the window', { genislik: 540, yukseklik: 960, sinir: 500 }, 500],
  ['a wide file is never lower than 200', { genislik: 1600, yukseklik: 400, sinir: 500 }, 200],
  ['a low window wins', { genislik: 540, yukseklik: 960, sinir: 150 }, 150],
  ['without its size it is tall', { sinir: 700 }, 640],
  ['without its size, in a low window', { genislik: 0, yukseklik: 9, sinir: 150 }, 200],
  ['the whole screen', { ekraniDoldur: true, genislik: 16, yukseklik: 9, sinir: 500 }, 640],
])('%s', (_ad, istek, yukseklik) => {
  expect(videoYuksekligi({ width: 360, ...istek })).toBe(yukseklik);
});

test.each([
  ['/videolar/2024/klip 1.mp4/', 'videolar_2024_klip_1.mp4'],
  ['file:///videolar/a.mp4', 'file_videolar_a.mp4'],
  ['///', ''],
  ['0', ''],
  [undefined, ''],
])('the key of %p is %p', (adres, key) => expect(videoUrlToKey(adres)).toBe(key));

// In the first row 5 seconds are loaded ahead and 40 are missing; in the second just 5 are
// missing, so it doesn't wait.
test.each([
  [20, 15, 60, true],
  [20, 15, 25, false],
  [40, 15, 60, false],
  [0, 15, 60, false],
])('loaded to %i, at %i of %i: waits %p', (tamponSn, mevcutSn, toplamSn, bekler) => {
  expect(tamponBekliyorMu({ tamponSn, mevcutSn, toplamSn })).toBe(bekler);
});
