import { useApiGet } from '../../../api/useApiGet';
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Yorum } from '../../../records/yorum';

/** Shrinks a comment to one line for the member, and back. */
export function useYorumKucult(yorum: Yorum) {
  const apiGet = useApiGet();
  const { degistir } = useKayitDegistir('gonderiYorum', yorum);
  return useNonReactiveCallback(() => {
    degistir({ isKucultuldu: nu(yorum.isKucultuldu) ? 0 : 1 });
    void apiGet('v2/gonderiler/yorumlar/kucult', { id: yorum.id });
  });
}
