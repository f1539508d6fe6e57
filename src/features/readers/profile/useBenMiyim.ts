import { nu } from '../../../base/nu';
import { useBilinenUye } from '../../../state/useUyeBilgileri';
import type { ProfilOkuru } from './profilOkuru';

/** The profile is the member's own. */
export function useBenMiyim({ id }: ProfilOkuru) {
  const uyeId = useBilinenUye((uye) => nu(uye.id));
  return !!uyeId && uyeId === nu(id);
}
