/** A field of a reply as text: a record in its place counts as none. */
export const metni = (deger: unknown): string =>
  typeof deger === 'string' || typeof deger === 'number' ? String(deger) : '';
