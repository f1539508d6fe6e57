/*
 * Picks the drawing for a picture path: numbered ones go to the drawer of their type, the rest to
 * fixed images.
 */
import { afis, kapakResmi, kisiResmi, logo, resimYok } from './cizim/digerleri';
import type { Resimler } from './ozellikler';

/** The picture at a path, or nothing: covers and portraits are drawn from their records. */
export function resimCiz(resimler: Resimler, yol: string): string | undefined {
  // Without a match tur is empty and the fixed paths below are tried.
  const [, tur = '', id] = /^\/resimler\/([A-Za-z]+)\/(\d+)\.svg$/.exec(yol) ?? [];
  // Own keys alone count, so "constructor" finds nothing.
  if (Object.hasOwn(resimler, tur)) return resimler[tur]?.(Number(id));
  if (yol === '/resimler/afis.svg') return afis();
  if (yol === '/resimler/avatar.png') return kisiResmi();
  if (yol === '/resimler/resimyok.png') return resimYok();
  if (/^\/resimler\/.*ask-tile3\.jpg$/.test(yol)) return kapakResmi(1);
  if (yol.startsWith('/logo/')) {
    return logo(yol.includes('_dark') ? '#fff' : '#111', yol.includes('/kare'));
  }
  return undefined;
}
