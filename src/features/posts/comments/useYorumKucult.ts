import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { gidenIslem } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Yorum } from '../../../records/yorum';

/** Shrinks a comment to one line for the member, and back. */
export function useYorumKucult(yorum: Yorum) {
  const apiGet = useApiGet();
  const { degistir } = useKayitDegistir('gonderiYorum', yorum);
  return useNonReactiveCallback(() => {
    // Comments that are read meanwhile show it too.
    void gidenIslem(`yorumKucult ${yorum.id}`, true, () => {
      degistir({ isKucultuldu: nu(yorum.isKucultuldu) ? 0 : 1 });
      return apiGet('v2/gonderiler/yorumlar/kucult', { id: yorum.id });
    });
  });
}
