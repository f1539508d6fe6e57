/** Falsy; in numeric mode also what rounds down to 0 or is no number. */
export function empty2(deger: unknown, sayisal = false): boolean {
  if (!deger) return true;
  return sayisal && !Math.floor(Number(deger));
}
