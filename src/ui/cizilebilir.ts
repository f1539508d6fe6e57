import type { ReactNode } from 'react';

// Views, and nothing that a reply can hold, carry this mark.
const cizilmezMi = (oge: unknown): boolean =>
  !!oge &&
  typeof oge === 'object' &&
  (Array.isArray(oge) ? oge.some(cizilmezMi) : !('$$typeof' in oge));

/** The content of a text without the records that a reply holds in the place of one. */
export function cizilebilir(icerik: ReactNode): ReactNode {
  if (!cizilmezMi(icerik)) return icerik;
  return Array.isArray(icerik) ? icerik.map(cizilebilir) : null;
}
