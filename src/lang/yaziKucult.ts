const harfler = new Map([
  ['İ', 'i'],
  ['I', 'ı'],
  ['Ş', 'ş'],
  ['Ğ', 'ğ'],
  ['Ü', 'ü'],
  ['Ö', 'ö'],
  ['Ç', 'ç'],
]);

/** Lower case by the Turkish rules, whatever the interface language. */
export function yaziKucult<T>(yazi: T): T | string {
  if (typeof yazi !== 'string') return yazi;
  return yazi.replace(/[İIŞĞÜÖÇ]/g, (harf) => harfler.get(harf) ?? harf).toLowerCase();
}
