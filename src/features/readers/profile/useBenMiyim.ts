import { nu } from '../../../base/nu';
import { useUyeId } from '../../../state/useUyeBilgileri';
import type { ProfilOkuru } from './profilOkuru';

/** The profile is the member's own. */
export function useBenMiyim({ id }: ProfilOkuru) {
  const uyeId = nu(useUyeId());
  return !!uyeId && uyeId === nu(id);
}
