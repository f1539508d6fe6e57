/*
 * Returns a function that makes the link to the saved items; the default section uses the short
 * route without a parameter, any other goes into the path.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { kaydedilenlerDefaultBolum } from '../../links/routes/routerDefaultParams';
import { useLinkDynamic } from '../../links/useLinkDynamic';

/** The member's saved items. */
export function useLinkKaydedilenler() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((bolum = kaydedilenlerDefaultBolum) =>
    bolum === kaydedilenlerDefaultBolum
      ? link('kaydedilenler')
      : link('kaydedilenler/[bolum]', { bolum }),
  );
}
