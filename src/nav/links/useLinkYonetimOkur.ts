import type { Okur } from '../../api/kayit/okur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkYonetim } from './useLinkYonetim';

export function useLinkYonetimOkur() {
  const link = useLinkYonetim();
  return useNonReactiveCallback(({ okur }: { okur: Partial<Okur> }) => link(`uyeler/${okur.id}`));
}
