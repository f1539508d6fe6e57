import type { HikayemItem } from '../../api/kayit/hikaye';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

type Istek = { item: Partial<HikayemItem>; onPressEk?: () => void };

/** Where a writer manages a story. */
export function useLinkHikayem() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ item, onPressEk }: Istek) =>
    link('hikayelerim/[id]', { id: item.id }, { item }, { onPressEk }),
  );
}
