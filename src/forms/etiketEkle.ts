type Secim = { start: number; end: number };

/** Puts a tag into a text at the caret, set off by blanks, and tells where the caret goes. */
export function etiketEkle(yazi: string, { end }: Secim, etiket: string) {
  const once = yazi.slice(0, end);
  const sonra = yazi.slice(end);
  const basi = once && !once.endsWith(' ') ? `${once} ` : once;
  const sonu = sonra && !sonra.startsWith(' ') ? ` ${sonra}` : sonra;
  return { yazi: `${basi}${etiket}${sonu}`, imlec: basi.length + etiket.length };
}
