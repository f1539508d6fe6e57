import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useSabitEkranAc } from '../nav/useLinkSabitEkran';

/** Opens the problem report; `konu` "geriBildirim" makes it feedback. */
export function useLinkSorunBildir() {
  const ac = useSabitEkranAc<{ konu?: string }>('SorunBildir');
  return useNonReactiveCallback(({ konu }: { konu?: string } = {}) => ac({ konu }));
}
