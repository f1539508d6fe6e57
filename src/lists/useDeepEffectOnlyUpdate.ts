import { useEffect, useRef } from 'react';
import { objectEsitMi } from '../app/objectEsitMi';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';

/** Acts after a drawing in which the inputs really changed; never after the first. */
export function useDeepEffectOnlyUpdate(eylem: () => void, girdiler: unknown) {
  const son = useRef(girdiler);
  const calistir = useNonReactiveCallback(eylem);
  useEffect(() => {
    if (son.current === girdiler || objectEsitMi(son.current, girdiler)) return;
    son.current = girdiler;
    calistir();
  }, [girdiler, calistir]);
}
