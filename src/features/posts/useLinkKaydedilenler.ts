import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../nav/links/useLinkDynamic';

/** The member's saved items. */
export function useLinkKaydedilenler() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((bolum = 'kesfet') =>
    bolum === 'kesfet' ? link('kaydedilenler') : link('kaydedilenler/[bolum]', { bolum }),
  );
}
