/*
 * Finds the text to show for a post. The post's `turu` selects a reader from a map, the reader
 * returns the short and long forms, and `gonderiMetni` chooses between them.
 */
import type { Gonderi, GonderiAlt } from '../../../records/gonderi';
import type { MetinParse } from '../../../records/metinParse';

type Bicimler = [kisa?: MetinParse, uzun?: MetinParse];

export const incelemeMi = ({ turu, turualt }: Pick<Gonderi, 'turu' | 'turualt'>) =>
  turu === 'yorumlar' && turualt === 'kitaplar';

const metinler = new Map<string | undefined, (alt: GonderiAlt) => Bicimler>([
  ['duvar', ({ duvar: m }) => [m?.durumParse, m?.durumUzunParse]],
  ['videolar', ({ videolar: m }) => [m?.aciklamaParse, m?.aciklamaUzunParse]],
  ['yorumlar', ({ yorumlar: m }) => [m?.yorumParse, m?.yorumUzunParse]],
  ['gonderi_alintilamalar', ({ gonderi_alintilamalar: m }) => [m?.yorumParse, m?.yorumUzunParse]],
  ['sozler', ({ sozler: m }) => [m?.sozParse, m?.sozUzunParse]],
  ['okuma_hedefleri', ({ okuma_hedefleri: m }) => [m?.metinParse, m?.metinUzunParse]],
]);

/** The text of a post, cut or whole. Without its short form there is none. */
export function gonderiMetni(gonderi: Gonderi, tamMi: boolean): MetinParse | undefined {
  // Of the 'yorumlar' posts only book reviews pass; other comments have no text here.
  if (!gonderi.alt || (gonderi.turu === 'yorumlar' && !incelemeMi(gonderi))) return undefined;
  // A `turu` outside the map gives an empty pair, and so undefined. An absent record in `alt` ends
  // the same way.
  const [kisa, uzun] = metinler.get(gonderi.turu)?.(gonderi.alt) ?? [];
  return kisa && ((tamMi && uzun) || kisa);
}
