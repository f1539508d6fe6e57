/** No record, an empty one, or one without a value under the key. */
export function emptyObject(deger: unknown, anahtar?: string, debug = false): boolean {
  const bosMu =
    !deger ||
    typeof deger !== 'object' ||
    !Object.keys(deger).length ||
    (anahtar !== undefined &&
      (!(anahtar in deger) || (deger as Record<string, unknown>)[anahtar] === undefined));
  if (debug) console.log('emptyObject', bosMu, deger, anahtar);
  return bosMu;
}
