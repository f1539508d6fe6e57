/*
 * Hands back a press handler that puts up a question and, once the member agrees, sends the delete
 * request. onSilindi runs only when the answer carries bilgi, so the caller is not told of a
 * delete that failed.
 */
import { useRef } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { modalDelayAlert } from '../../../ui/message/modalDelayAlert';

/** Asks first, then deletes a comment for good. */
export function useBolumYorumSil({ id }: HikayeBolumYorum, onSilindi: () => void) {
  const { yorumuSil, yorumuSilEminMisiniz, evet } = useCeviri('gonderiler');
  const istekGet = useIstekGet();
  const setAlertModal = useSetAlertModal();
  // A ref and not state: it changes at once and draws nothing anew, and a handler from an earlier
  // render still reads the current value.
  const gidiyorMu = useRef(false);

  const sil = async () => {
    gidiyorMu.current = true;
    const { bilgi } = await istekGet('v2/hikayeler/yorumlar/sil', { yorumId: id });
    gidiyorMu.current = false;
    if (bilgi) onSilindi();
  };
  return () => {
    if (gidiyorMu.current) return;
    setTimeout(
      () =>
        setAlertModal({
          baslik: yorumuSil,
          bilgi: yorumuSilEminMisiniz,
          tamamYazisi: evet,
          onTamam: () => void sil(),
        }),
      modalDelayAlert,
    );
  };
}
