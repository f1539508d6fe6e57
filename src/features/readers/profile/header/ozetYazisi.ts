/**
 * Phrases a summary of people from a count and a few names. The count alone picks the wording, so
 * the list of names may be shorter than the count.
 */
type Ozet = {
  bos: string;
  bir: (ad: string) => string;
  iki: (ad: string, ad2: string) => string;
  cok: (ad: string, diger: number) => string;
};

/** "Ayşe and 3 others": names the first of many. */
export function ozetYazisi({ bos, bir, iki, cok }: Ozet, sayi: number, adlar: string[]) {
  // Missing names become empty text, so no phrase ever shows "undefined".
  const [ilk = '', ikinci = ''] = adlar;
  if (sayi <= 0) return bos;
  if (sayi === 1) return bir(ilk);
  // The named reader is taken off the count: 5 people give the first name and 4 others.
  return sayi === 2 ? iki(ilk, ikinci) : cok(ilk, sayi - 1);
}
