import type { Gonderi } from '../../api/kayit/gonderi';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkModal } from './useLinkModal';

export function useLinkGonderiAnalizSonuclari() {
  const ac = useLinkModal();
  return useNonReactiveCallback(
    ({ islemId, gonderi }: { islemId: string | number; gonderi?: Partial<Gonderi> }) => {
      ac({ href: 'GonderiAnalizSonuclari', props: { islemId, gonderi } });
    },
  );
}
