/*
 * Works out the centre column's width from the breakpoint and the window.
 */
import type { Bp } from './bp';
import { useBp, useGenislik } from './useWindowSizes';

export const sayfaMaximumOrtaGenislik = 640;
export const sayfaSagColunmn = 300;
export const sayfaSolumnBosluk = 16;

/** The width of the centre column. */
export function getOrtaGenislik(bp: Bp, genislik: number): number {
  // From 768 points on, 32 for the margins still leaves more than 640.
  if (bp === 'md') return Math.min(sayfaMaximumOrtaGenislik, genislik - 2 * sayfaSolumnBosluk);
  if (bp === 'lg' || bp === 'xl') {
    // 1000 leaves 1000 - 300 - 96 = 604; the limit is reached at 1036.
    return Math.min(sayfaMaximumOrtaGenislik, genislik - sayfaSagColunmn - 6 * sayfaSolumnBosluk);
  }
  return genislik;
}

export const useOrtaGenislik = () => getOrtaGenislik(useBp(), useGenislik());
