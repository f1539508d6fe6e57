import { type DependencyList, useRef } from 'react';
import { objectEsitMi } from './objectEsitMi';

/** The same list of dependencies for as long as their content is equal. */
export function useDerinSabit(bagimliliklar: DependencyList): DependencyList {
  // Kept in state, a dependency that is new in every drawing would draw for ever.
  'use no memo';
  const ref = useRef(bagimliliklar);
  if (!objectEsitMi(ref.current, bagimliliklar)) ref.current = bagimliliklar;
  return ref.current;
}
