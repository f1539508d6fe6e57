import { yaziKucult } from './yaziKucult';

const turkceHarfler = new Map([
  ['i', 'İ'],
  ['ı', 'I'],
]);

/** Raises the first letter of each word, or of the first word alone. */
export function metin_buyut_ilkHarfler<T>(metin: T, dil: string, sadeceIlk = false): T | string {
  if (typeof metin !== 'string') return metin;
  const harfiBuyut = (harf: string) =>
    (dil === 'tr' && turkceHarfler.get(harf)) || harf.toUpperCase();
  return String(yaziKucult(metin))
    .split(' ')
    .map((kelime, i) => {
      if (sadeceIlk && i > 0) return kelime;
      const [ilk = '', ...kalan] = kelime;
      return harfiBuyut(ilk) + kalan.join('');
    })
    .join(' ');
}
