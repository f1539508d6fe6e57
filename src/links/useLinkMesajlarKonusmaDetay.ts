/*
 * Links to a conversation's page, with the folder in the path picked from flags of the record.
 */
import { nu } from '../base/nu';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Konusma } from '../records/konusma';
import { useLinkDynamic } from './useLinkDynamic';

type KonusmaLinki = { konusma: Konusma; yeniMesaj?: string; onPressEk?: () => void };

export function useLinkMesajlarKonusmaDetay() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ konusma, yeniMesaj, onPressEk }: KonusmaLinki) => {
    // The order decides: `arsiv` is tested before `diger`, so a conversation with both set opens
    // under the archive. With neither set it opens at 'mesajlar/[id]'.
    const sayfa = nu(konusma.arsiv)
      ? 'mesajlar/arsiv/[id]'
      : nu(konusma.diger)
        ? 'mesajlar/istekler/[id]'
        : 'mesajlar/[id]';
    return link(sayfa, { id: konusma.konusmaid }, { konusma, yeniMesaj }, { onPressEk });
  });
}
