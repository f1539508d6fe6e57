/** The choices of a month picker: the empty one, then the months by number. */
export const ayListesi = (seciniz: string, aylar: string): [etiket: string, deger: string][] => [
  [seciniz, ''],
  ...aylar.split(' ').map((ay, i): [string, string] => [ay, String(i + 1)]),
];
