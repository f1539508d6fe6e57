/**
 * Sends a request that only flips. What another phone, or a press without an answer, had done before is taken back by
 * it: that was not meant, and it is sent once more. `taraf` reads the side from a reply, when it tells.
 */
export async function istenenTaraf<C extends { hata?: unknown }>(
  yeni: boolean,
  iste: () => Promise<C>,
  taraf?: (cevap: C) => boolean | undefined,
) {
  const cevap = await iste();
  return !cevap.hata && taraf?.(cevap) === !yeni ? iste() : cevap;
}
