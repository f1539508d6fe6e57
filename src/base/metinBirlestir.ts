/** For a text that was changed elsewhere while words of the reader's waited here: neither is lost. */
export const metinBirlestir = (a: string, b: string) => {
  if (a.includes(b)) return a;
  return b.includes(a) ? b : `${a}\n\n${b}`;
};
