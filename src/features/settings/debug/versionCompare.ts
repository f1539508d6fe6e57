/**
 * Compares two versions part by part, from the left, and tells whether the given operator holds.
 * Both are split into numbers, the first difference is reduced to -1, 0 or 1, and a table says
 * which of these each operator accepts.
 */
type Surum = number | string;

/**
 * A part that doesn't start with a number counts as 0.
 */
const parcalar = (surum: Surum): number[] =>
  typeof surum === 'number' ? [surum] : surum.split('.').map((p) => Number.parseInt(p, 10) || 0);

const sonuclar: Record<string, readonly number[]> = {
  '>': [1],
  '>=': [1, 0],
  '<': [-1],
  '<=': [-1, 0],
  '=': [0],
  '==': [0],
};

/** "2.43.10" is newer than "2.43.2"; "2.43" and "2.43.0" are the same. */
export function versionCompare(a: Surum, b: Surum, op: string): boolean {
  const [sol, sag] = [parcalar(a), parcalar(b)];
  const uzunluk = Math.max(sol.length, sag.length);
  // Missing parts count as 0. "2.43.10" against "2.43.2" gives 0, 0, 8, so the sign is 1.
  const farklar = Array.from({ length: uzunluk }, (_, i) => (sol[i] ?? 0) - (sag[i] ?? 0));
  const ilkFark = Math.sign(farklar.find((fark) => fark !== 0) ?? 0);
  // An unknown operator gives false, and the own-key check keeps inherited names such as
  // "toString" out.
  return Object.hasOwn(sonuclar, op) && !!sonuclar[op]?.includes(ilkFark);
}
