/*
 * Links to a story's page. seoId makes the path part from the record, and the record itself goes
 * along as the third argument.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Hikaye } from '../records/hikaye';
import { seoId } from './routes/seoId';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkHikaye() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(
    ({ item, onPressEk }: { item: Partial<Hikaye>; onPressEk?: () => void }) =>
      link('hikaye/[idSeo]', { idSeo: seoId(item) }, { item }, { onPressEk }),
  );
}
