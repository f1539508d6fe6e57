import { useEffect, useRef } from 'react';
import type { StateRefAyarla } from './useStateRef';

/** Passes later values on; the first one is the reference's own start. */
export function useSetRefOnUpdate<T>(ayarla: StateRefAyarla<T>, deger: T) {
  const ilkMi = useRef(true);
  useEffect(() => {
    if (ilkMi.current) ilkMi.current = false;
    else ayarla(deger, false, 'useSetRefOnUpdate');
  }, [ayarla, deger]);
}
