/*
 * Checks the read and new percentages for a partly read story, a finished one, one with new
 * chapters and an empty one.
 */
import { okumaPaylari } from './okumaPaylari';

test.each([
  [10, 4, 0, 60, 0],
  [10, 0, 0, 100, 0],
  [10, 4, 2, 60, 20],
  [0, 0, 0, 0, 0],
])('of %i chapters, %i to read and %i new: %i %% read, %i %% new', (...sayilar) => {
  const [sayiBolum, kalanBolumSayisi, yeniBolumSayisi, okunan, yeniler] = sayilar;
  expect(okumaPaylari({ sayiBolum, kalanBolumSayisi, yeniBolumSayisi })).toMatchObject({
    okunan,
    yeniler,
  });
});
