import { createContext, useContext } from 'react';
import { sessionManager } from './sessionManager';

const { getOturumSirasi } = sessionManager;

/** Tells, for as long as anybody asks, whether the sign-in of this moment still holds. */
export function oturumSorucusu() {
  const sira = getOturumSirasi();
  return () => getOturumSirasi() === sira;
}

/** All views of a navigator belong to the sign-in that it was built for. */
export const OturumContext = createContext<() => boolean>(() => true);
export const useOturumSuruyorMu = () => useContext(OturumContext);
