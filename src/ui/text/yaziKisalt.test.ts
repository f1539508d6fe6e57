/*
 * Checks where yaziKisalt cuts a text, mainly around characters that take several places, and
 * which values emptyNumber counts as empty.
 */
import { emptyNumber } from '../../base/emptyNumber';
import { yaziKisalt } from './yaziKisalt';

// n counts UTF-16 places. The books emoji takes places 3 and 4 of 'ab📚c', so n = 3 would split it
// and the cut steps back to 2, while n = 4 falls right after it. A flag takes four places, so n =
// 6 steps back to 4.
test.each<[durum: string, yazi: unknown, n: number, kisa: unknown]>([
  ['a text that just fits', 'kitap', 5, 'kitap'],
  ['one letter too many', 'kitap', 4, 'kita...'],
  ['no text', undefined, 4, undefined],
  ['an emoji of two places', 'ab📚c', 3, 'ab...'],
  ['an emoji that just fits', 'ab📚c', 4, 'ab📚...'],
  ['a family, joined from several', 'a👨‍👩‍👧b', 7, 'a...'],
  ['a hand with a skin tone', 'a👍🏽b', 3, 'a...'],
  ['a heart with its colour', 'a❤️b', 2, 'a...'],
  ['the second of two flags', '🇹🇷🇦🇿b', 6, '🇹🇷...'],
  ['between two flags', '🇹🇷🇦🇿b', 4, '🇹🇷...'],
  ['a letter with its accent beside it', 'ko\u0308k', 2, 'k...'],
])('shortening %s', (_durum, yazi, n, kisa) => {
  expect(yaziKisalt(yazi, n)).toBe(kisa);
});

test('without the dots', () => {
  expect(yaziKisalt('kitap', 4, true)).toBe('kita');
});

// The sign matters: 0.5 is empty, -0.5 is not.
test.each<[deger: unknown, bosMu: boolean]>([
  [undefined, true],
  ['', true],
  [0.5, true],
  ['0.9', true],
  ['yok', true],
  [1, false],
  ['7', false],
  [-0.5, false],
])('is %p an empty number? %p', (deger, bosMu) => {
  expect(emptyNumber(deger)).toBe(bosMu);
});
