/*
 * Reads the interface language and the function that changes it from two React contexts. Both
 * hooks throw when their context is empty, so callers never have to handle an absent language.
 */
import { use } from 'react';
import { ContextDil, ContextDilDegistir } from './dilContext';

/** The interface language. */
export function useDilSafe() {
  const dil = use(ContextDil);
  if (!dil) throw new Error('useDil must be used within a DilProvider');
  return dil;
}

/** Changes the language in memory only. */
export function useDilDegistir() {
  const degistir = use(ContextDilDegistir);
  if (!degistir) throw new Error('useDilDegistir must be used within a DilProvider');
  return degistir;
}
