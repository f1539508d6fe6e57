import { useRef } from 'react';
import type { HikayeBolumYorum } from '../../../api/kayit/hikayeBolumYorum';
import { useIstekGet } from '../../../api/useIstekGet';
import { useCeviri } from '../../../lang/useCeviri';
import { modalDelayAlert } from '../../../ui/message/modalDelayAlert';
import { useSetAlertModal } from '../../../ui/message/useSetAlertModal';

/** Asks first, then deletes a comment for good. */
export function useBolumYorumSil({ id }: HikayeBolumYorum, onSilindi: () => void) {
  const { yorumuSil, yorumuSilEminMisiniz, evet } = useCeviri('gonderiler');
  const istekGet = useIstekGet();
  const setAlertModal = useSetAlertModal();
  const gidiyorMu = useRef(false);

  const sil = async () => {
    if (gidiyorMu.current) return;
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
