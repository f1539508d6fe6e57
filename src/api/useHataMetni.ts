import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useProdDebugRef } from '../state/useProdDebug';

/** What a reader is told of a failed request; who looks for faults sees the error's own words. */
export function useHataMetni(metin: string) {
  const prodDebug = useProdDebugRef();
  return useNonReactiveCallback((hata: unknown) => {
    const kendiSozu = derlemeBilgileri.beta || prodDebug.current;
    return (kendiSozu && hata instanceof Error && hata.message) || metin;
  });
}
