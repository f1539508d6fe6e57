import { createContext, useContext } from 'react';
import { sessionManager } from './sessionManager';

const { getOturumSirasi, getOturumKodu, getOturum } = sessionManager;

/** Tells, for as long as anybody asks, whether the sign-in of this moment still holds. */
export function oturumSorucusu() {
  const sira = getOturumSirasi();
  return () => getOturumSirasi() === sira;
}

/** The sign-in of this moment. */
export function simdikiOturum() {
  const oturum = getOturum();
  return { suruyorMu: oturumSorucusu(), kodu: () => oturum.kodu() };
}

/** All views of a navigator belong to the sign-in that it was built for. */
export const OturumContext = createContext<ReturnType<typeof simdikiOturum>>({
  suruyorMu: () => true,
  kodu: getOturumKodu,
});
export const useOturumSuruyorMu = () => useContext(OturumContext).suruyorMu;
/** The view's own sign-in code, also when the next member is signed in. */
export const useOturumKodu = () => useContext(OturumContext).kodu;
