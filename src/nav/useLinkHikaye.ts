/*
 * Links to a story through the address part that `seoId` makes of it, and hands the same record on
 * as the cache value.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import type { Hikaye } from '../stories/hikaye';
import { seoId } from './seoId';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkHikaye() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(
    ({ item, onPressEk }: { item: Partial<Hikaye>; onPressEk?: () => void }) =>
      link('hikaye/[idSeo]', { idSeo: seoId(item) }, { item }, { onPressEk }),
  );
}
