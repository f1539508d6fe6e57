import type { ReactNode } from 'react';

/**
 * Draws what a function of a form's record gives. The function may be new in each drawing: as a component of its own
 * it would then lose what was typed into it.
 */
export function IslevdenCiz({ ciz }: { ciz: () => ReactNode }) {
  'use no memo';
  return ciz();
}
