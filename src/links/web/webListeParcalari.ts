import type { ReactNode } from 'react';

// What the web site does with its window and its back button; the app has neither.

const geriDurumu = { navGeriAyarlandiMi: true, navGeriMi: false } as const;
export const useNavGeriMi = () => geriDurumu;

export function webScrollWindow(y = 0, x = 0, animate = true, etiket?: string, debug = false) {
  if (debug) console.log('webUsteCi2k', etiket, { y, x, animate });
}

export const NextHead = (_props: { children?: ReactNode }) => null;
