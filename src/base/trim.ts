/** Falsy, or the text "0". */
export const emp = (deger: unknown): boolean => !deger || deger === '0';

/** Takes the characters away from both ends. */
export function trim<T>(metin: T, karakterler: string): T | string {
  if (emp(metin)) return metin;
  const harfler = [...String(metin)];
  const digerMi = (harf: string) => !karakterler.includes(harf);
  const bas = harfler.findIndex(digerMi);
  return bas < 0 ? '' : harfler.slice(bas, harfler.findLastIndex(digerMi) + 1).join('');
}
