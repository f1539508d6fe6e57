/**
 * Writes an object's truthy fields as an encoded query and returns anything else unchanged.
 */
export function objectToUrl<T>(deger: T): T | string {
  if (!deger || typeof deger !== 'object') return deger;
  const dolular = Object.entries(deger).filter(([, d]) => d);
  return new URLSearchParams(dolular.map(([ad, d]) => [ad, String(d)])).toString();
}
