/*
 * Checks how lengths are read out and how wide they make the player.
 */
import { saniyeToZaman } from './saniyeToZaman';
import { sesGenisligi, sesSuresi } from './sesOlculeri';

test.each([
  [5, '0:05'],
  [59.5, '1:00'],
  [65, '1:05'],
  [3725, '1:02:05'],
])('%d seconds read %s', (saniye, yazi) => expect(saniyeToZaman(saniye)).toBe(yazi));

// 30 seconds make 275 points: 15 make 137.5, 10 would make 92 and are raised to 100, and 45 stop
// at 275.
test.each([
  [0, '10', 100],
  [0, '15.9', 137.5],
  [15, '40', 137.5],
  [45, undefined, 275],
  [0, undefined, 100],
])('a player that knows %d seconds of a message of %s is %d wide', (oynaticida, mesajda, en) =>
  expect(sesGenisligi(sesSuresi(oynaticida, mesajda))).toBe(en),
);
