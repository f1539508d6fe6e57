/*
 * Marks the returned caret with "|" in the expected text, so one string checks both the blanks and
 * the caret.
 */
import { etiketEkle } from './etiketEkle';

test.each([
  ['', 0, '@ada', '@ada|'],
  ['Merhaba', 7, '#k:12', 'Merhaba #k:12|'],
  ['ab', 1, '#y:7', 'a #y:7| b'],
  ['a b', 2, '#y:7', 'a #y:7| b'],
  ['a\nb', 2, '@ada', 'a\n @ada| b'],
  ['a b', 1, '@ada', 'a @ada| b'],
])('%j at %i takes %s', (yazi, end, etiket, sonuc) => {
  // `start` can stay 0, as only `end` places the tag.
  const yeni = etiketEkle(yazi, { start: 0, end }, etiket);
  expect(`${yeni.yazi.slice(0, yeni.imlec)}|${yeni.yazi.slice(yeni.imlec)}`).toBe(sonuc);
});
