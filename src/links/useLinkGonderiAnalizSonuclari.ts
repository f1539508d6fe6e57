/*
 * Gives a handler that opens the GonderiAnalizSonuclari modal at once. The id is required, while
 * the post record is an optional extra.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Gonderi } from '../records/gonderi';
import { useLinkModal } from './useLinkModal';

export function useLinkGonderiAnalizSonuclari() {
  const ac = useLinkModal();
  return useNonReactiveCallback(
    ({ islemId, gonderi }: { islemId: string | number; gonderi?: Partial<Gonderi> }) => {
      ac({ href: 'GonderiAnalizSonuclari', props: { islemId, gonderi } });
    },
  );
}
