import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../nav/links/useLinkDynamic';
import { kaydedilenlerDefaultBolum } from '../../nav/routes/routerDefaultParams';

/** The member's saved items. */
export function useLinkKaydedilenler() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((bolum = kaydedilenlerDefaultBolum) =>
    bolum === kaydedilenlerDefaultBolum
      ? link('kaydedilenler')
      : link('kaydedilenler/[bolum]', { bolum }),
  );
}
