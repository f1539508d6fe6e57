type Deger<T> = T extends () => infer R ? R : T;

/** The table's entry for a key, else its `_default`; functions are called. */
export function match<T>(
  anahtar: PropertyKey,
  tablo: Record<PropertyKey, T>,
): Deger<T> | undefined {
  const deger = [anahtar, '_default']
    .map((ad) => (Object.hasOwn(tablo, ad) ? tablo[ad] : undefined))
    .find((d) => d !== undefined);
  return (typeof deger === 'function' ? deger() : deger) as Deger<T> | undefined;
}
