import { useEffect } from 'react';
import { useNonReactiveCallback } from './useNonReactiveCallback';

const BEKLEME = 5000;

/** Tries something again a while after it has failed. `hata` names the failure: each new one is followed by one try. */
export function useYinele(hata: unknown, dene: () => unknown) {
  const yinele = useNonReactiveCallback(dene);
  useEffect(() => {
    if (!hata) return;
    const zamanlayici = setTimeout(yinele, BEKLEME);
    return () => clearTimeout(zamanlayici);
  }, [hata, yinele]);
}
