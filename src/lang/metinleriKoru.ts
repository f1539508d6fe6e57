import { metni } from '../base/metni';

// Flags choose words, and are never printed.
const yazilir = (deger: unknown) => {
  if (typeof deger === 'boolean') return deger;
  return typeof deger === 'number' ? deger || 0 : metni(deger);
};

/** Has the function of a text print whatever it is given: no number counts as 0, a record or nothing as no text. */
export const metniKoru = <M>(metin: M): M =>
  typeof metin === 'function'
    ? (((...degerler: unknown[]) => metin(...degerler.map(yazilir))) as M)
    : metin;

/** The same for all texts of a table. */
export function metinleriKoru<T extends object>(tablo: T): T {
  for (const ad of Object.keys(tablo) as (keyof T)[]) {
    const deger = tablo[ad];
    if (typeof deger === 'function') tablo[ad] = metniKoru(deger);
    else if (typeof deger === 'object' && deger) metinleriKoru(deger);
  }
  return tablo;
}
