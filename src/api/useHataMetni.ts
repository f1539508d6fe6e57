import { derlemeBilgileri } from '../app/derlemeBilgileri';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useProdDebugRef } from '../app/useProdDebug';

/** What a reader is told of a failed request; who looks for faults sees the error's own words. */
export function useHataMetni(metin: string) {
  const prodDebug = useProdDebugRef();
  return useNonReactiveCallback((hata: unknown) => {
    const kendiSozu = derlemeBilgileri.beta || prodDebug.current;
    return (kendiSozu && hata instanceof Error && hata.message) || metin;
  });
}
