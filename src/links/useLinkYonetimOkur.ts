/*
 * Links to a reader's page in the administration panel. The path takes the record's `id`, not
 * `kadi`: 12 gives 'uyeler/12'.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import { useLinkYonetim } from './useLinkYonetim';

export function useLinkYonetimOkur() {
  const link = useLinkYonetim();
  return useNonReactiveCallback(({ okur }: { okur: Partial<Okur> }) => link(`uyeler/${okur.id}`));
}
