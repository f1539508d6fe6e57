import { useEffect } from 'react';
import { useNonReactiveCallback } from './useNonReactiveCallback';

const ARALIK = 5000;

/** Tries something again every few seconds for as long as it is wanted. */
export function useYinele(isteniyorMu: boolean, dene: () => unknown) {
  const yinele = useNonReactiveCallback(dene);
  useEffect(() => {
    if (!isteniyorMu) return;
    const zamanlayici = setInterval(yinele, ARALIK);
    return () => clearInterval(zamanlayici);
  }, [isteniyorMu, yinele]);
}
