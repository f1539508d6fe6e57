/*
 * Keeps a value where callbacks can read the latest one, and counts its changes. The setter drops
 * a value that is the same or deeply equal; otherwise it stores the value first and then raises
 * the counter, so the redraw finds it in place.
 */
import { type RefObject, useCallback, useRef, useState } from 'react';
import { useLog } from './log/useLog';
import { objectEsitMi } from './objectEsitMi';

export type StateRefAyarla<T> = (deger: T, forceSet?: boolean, from?: string) => void;

const kayitMi = (deger: unknown) => typeof deger === 'object';

/** A value in a reference, with a counter that redraws the view when the value really changed. */
export function useStateRef<T>(
  ilk: T,
  derinKarsilastir = true,
  etiket = '',
  debug = false,
): [RefObject<T>, StateRefAyarla<T>, number] {
  const ref = useRef(ilk);
  const [sayac, setSayac] = useState(0);
  const log = useLog(`useStateRe2f-${etiket}`, debug);

  const ayarla = useCallback<StateRefAyarla<T>>(
    (deger, forceSet = false, from = 'default') => {
      const eski = ref.current;
      if (deger === eski) return;
      // `forceSet` skips only the deep comparison: the very same object has already been turned
      // away above, so one changed in place causes no redraw.
      const karsilastir = derinKarsilastir && !forceSet && kayitMi(deger) && kayitMi(eski);
      if (karsilastir && objectEsitMi(deger, eski)) return log('same', from);
      log('set', from, deger);
      ref.current = deger;
      setSayac((onceki) => onceki + 1);
    },
    [derinKarsilastir, log],
  );
  return [ref, ayarla, sayac];
}
