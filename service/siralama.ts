/*
 * Orders and filters lists by the request's fields. The sorting is done on copies, so the lists
 * passed in keep their order.
 */
import type { Dil } from './books/ornekKitaplar';
import type { Istek } from './istek';

/** Puts what is in the reader's language first. */
export function dilindekilerOnce<T extends { dil: Dil }>(liste: T[], { alanlar }: Istek): T[] {
  // 0 for the reader's language and 1 for others; the sort is stable, so each group keeps its
  // order.
  const uzakMi = ({ dil }: T) => Number(dil !== (alanlar.hl ?? 'tr'));
  return liste.toSorted((a, b) => uzakMi(a) - uzakMi(b));
}

type Siralanan = { id: number; adi: string; puan?: string; okuduDuz?: number; okudu?: number };

/**
 * okuduDuz wins over okudu when both are there.
 */
const sayisi = (satir: Siralanan) => satir.okuduDuz ?? satir.okudu ?? 0;
const olculer: Record<string, (a: Siralanan, b: Siralanan) => number> = {
  'en-iyiler': (a, b) => Number(b.puan ?? 0) - Number(a.puan ?? 0),
  'en-cok-okunanlar': (a, b) => sayisi(b) - sayisi(a),
  'en-yeniler': (a, b) => b.id - a.id,
};
/**
 * Makes search blind to case and accents: 'Işık' becomes 'ışık', then 'ısık', and at last 'isik'.
 */
const sade = (yazi: string) =>
  yazi.toLocaleLowerCase('tr').normalize('NFD').replace(/\p{M}/gu, '').replaceAll('ı', 'i');

/** The records that a search (`q`) finds, in the order asked for (`s`). */
export function suzVeSirala<T extends Siralanan>(liste: T[], { alanlar }: Istek): T[] {
  const aranan = sade(alanlar.q ?? '').trim();
  const bulunanlar = aranan ? liste.filter(({ adi }) => sade(adi).includes(aranan)) : liste;
  // Object.hasOwn keeps out inherited names such as 'toString'; an unknown order leaves the list
  // as it stands.
  const olcu = Object.hasOwn(olculer, alanlar.s ?? '') ? olculer[alanlar.s ?? ''] : undefined;
  return olcu ? bulunanlar.toSorted(olcu) : bulunanlar;
}
