import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Konusma, Mesaj } from '../../../records/konusma';

/** Publishes what has changed of a message. */
export function useSetMesajDegisim() {
  const yayinla = useSetDataDegisim();
  return useNonReactiveCallback((mesaj: Partial<Mesaj>) => yayinla('mesaj', mesaj));
}

/** Publishes what has changed of a conversation. */
export function useSetKonusmaDegisim() {
  const yayinla = useSetDataDegisim();
  return useNonReactiveCallback((konusma: Partial<Konusma>) => yayinla('konusma', konusma));
}
