import { nu } from '../../../base/nu';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import type { ProfilOkuru } from './profilOkuru';

/** The profile is the member's own. */
export function useBenMiyim({ id }: ProfilOkuru) {
  const uyeId = useUyeSec(({ uye, hatirlanan }) => nu((hatirlanan ?? uye).id));
  return !!uyeId && uyeId === nu(id);
}
