import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useSabitEkranAc } from '../../links/useLinkSabitEkran';

/** Opens the problem report; `konu` "geriBildirim" makes it feedback. */
export function useLinkSorunBildir() {
  const ac = useSabitEkranAc<{ konu?: string }>('SorunBildir');
  return useNonReactiveCallback(({ konu }: { konu?: string } = {}) => ac({ konu }));
}
