/** A field of a reply as text: a record or no number in its place counts as none. */
export const metni = (deger: unknown): string =>
  typeof deger === 'string' || (typeof deger === 'number' && !Number.isNaN(deger))
    ? String(deger)
    : '';
