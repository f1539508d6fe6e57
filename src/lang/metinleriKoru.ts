import { metni } from '../base/metni';

// Flags choose words, and are never printed.
const yazilir = (deger: unknown) => {
  if (typeof deger === 'boolean') return deger;
  return typeof deger === 'number' ? deger || 0 : metni(deger);
};

/** Has the functions of a text table print whatever they are given: no number counts as 0, a record or nothing as no text. */
export function metinleriKoru<T extends object>(tablo: T): T {
  for (const [ad, deger] of Object.entries(tablo)) {
    if (typeof deger === 'function') {
      Object.assign(tablo, { [ad]: (...degerler: unknown[]) => deger(...degerler.map(yazilir)) });
    } else if (typeof deger === 'object') metinleriKoru(deger);
  }
  return tablo;
}
