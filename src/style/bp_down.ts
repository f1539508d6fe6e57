/*
 * Compares breakpoints by their least widths, with equal ones counted as narrower too.
 */
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { die } from '../base/die';
import { type Bp, genislikler } from './bp';

/** b is a or narrower. */
export function bp_down(a: Bp, b: Bp | undefined): boolean {
  if (b) return genislikler[a] >= genislikler[b];
  // A missing breakpoint is reported through die in beta builds; the others answer false.
  if (derlemeBilgileri.beta) die('Hata bp belli değil.');
  return false;
}

/** Narrower than 576 points. */
export const mobilMi = (bp: Bp): boolean => bp_down('xs', bp);
