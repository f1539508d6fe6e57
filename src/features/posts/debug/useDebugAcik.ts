import { useState, useSyncExternalStore } from 'react';
import type { StateBox } from '../../../base/createStateBox';

/** False once the switch that showed this panel has been turned off; a panel shown without it stays. */
export function useDebugAcik(kutu: StateBox<boolean>) {
  const [acikti] = useState(kutu.get);
  const acik = useSyncExternalStore(kutu.subscribe, kutu.get);
  return acik || !acikti;
}
