/*
 * Lets mounted players stop each other through one store field that holds the code of whoever
 * began last. Each watches the field and stops at a code that is not its own.
 */
import { useEffect, useState } from 'react';
import { kodOlustur } from '../../base/kodOlustur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { setDigerMedyayiDurdur } from '../../state/genelSlice';
import { store } from '../../state/store';

/** One thing makes sound at a time: who begins stops the others. `durdur` ends this one. */
export function useMedyaMerkezi(durdur: () => void) {
  const [kod] = useState(() => kodOlustur(4));
  const durdurSon = useNonReactiveCallback(durdur);
  useEffect(() => {
    // Starts empty, so a claim already standing at mount stops this one too; its own claim must
    // follow.
    let bilinen = '';
    const bak = () => {
      const { digerMedyayiDurdur } = store.getState().genelCevap;
      if (digerMedyayiDurdur === bilinen) return;
      bilinen = digerMedyayiDurdur;
      if (bilinen && bilinen !== kod) durdurSon();
    };
    bak();
    return store.subscribe(bak);
  }, [kod, durdurSon]);
  const digerleriniDurdur = useNonReactiveCallback(() => {
    store.dispatch(setDigerMedyayiDurdur(kod));
  });
  return { digerleriniDurdur };
}
