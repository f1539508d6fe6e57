/*
 * Chooses the sort options for a section of an author's page and links each one back to the same
 * section. The default section has none.
 */
import { memo } from 'react';
import { yazarDefaultBolum } from '../../../links/routes/varsayilanSiralamalar';
import { useLinkYazar } from '../../../links/useLinkYazar';
import type { Yazar } from '../../../records/yazar';
import { BolumFiltreleri, eserSiralari, gonderiSiralari } from '../page/header/BolumFiltreleri';

const yazilar = new Set(['incelemeler', 'alintilar', 'iletiler']);

type Props = { bolum: string; yazar: Partial<Yazar>; s?: string; q?: string };

function YazarFiltrelerHam({ bolum, yazar, s, q }: Props) {
  const yazarLinki = useLinkYazar();
  if (bolum === yazarDefaultBolum) return null;
  // Videos are sorted like posts but get no choice of whose to show, which is why they are not in
  // the set.
  const gonderiMi = yazilar.has(bolum) || bolum === 'videolar';
  return (
    <BolumFiltreleri
      s={s}
      q={q}
      siralar={gonderiMi ? gonderiSiralari : eserSiralari}
      kiminVarMi={yazilar.has(bolum)}
      siraLinki={(sira) => yazarLinki({ yazar, bolum, s: sira })}
    />
  );
}

/** Whose posts or which order of books a section shows. */
export const YazarFiltreler = memo(YazarFiltrelerHam);
