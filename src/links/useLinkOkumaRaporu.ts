/*
 * Links to the reading report of one member for one `sene`. Both become text for the path, so 2020
 * goes in as '2020'.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

type RaporLinki = { uyeId: string | number; sene: string | number; onPressEk?: () => void };

export function useLinkOkumaRaporu() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ uyeId, sene, onPressEk }: RaporLinki) =>
    link('okuma-raporu/[uyeId]/[sene]', { uyeId: String(uyeId), sene: String(sene) }, undefined, {
      onPressEk,
    }),
  );
}
