import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useSabitEkranAc } from './useLinkSabitEkran';

/** The function can serve as a press handler: it ignores what it is called with. */
export function useLinkCopKutusu() {
  const ac = useSabitEkranAc('CopKutusu');
  return useNonReactiveCallback((_olay?: unknown) => ac());
}
