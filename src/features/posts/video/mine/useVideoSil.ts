import { useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { useSetGonderiDegisim } from '../../../../api/useSetGonderiDegisim';
import { gidenIslem, useGiden } from '../../../../base/gidenIslem';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import type { Sayi } from '../../../../records/degerler';
import { useSetAlertModal } from '../../../../state/message/useSetAlertModal';
import type { VideoKaydi } from '../videoKaydi';

/** Deletes a member's own video, after asking. When the service refuses, the row can be used again. */
export function useVideoSil({ id, islemid }: VideoKaydi, onChange: () => void) {
  const m = useCeviri('videolar');
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const gonderiYayinla = useSetGonderiDegisim();
  const anahtar = `videoSil ${id}`;
  // Until the list comes without it, the row stays as it is while deleting.
  const [silinenId, setSilinenId] = useState<Sayi | null>(null);
  const siliniyor = !!useGiden(anahtar) || silinenId === id;

  const sil = () =>
    gidenIslem(anahtar, true, async () => {
      const { bilgi } = await apiGet('v2/videolar/sil', { id });
      if (!bilgi) return;
      setSilinenId(id);
      if (nu(islemid)) gonderiYayinla(islemid ?? '');
      onChange();
    });
  const sor = () => {
    if (siliniyor) return;
    setAlertModal({
      baslik: m.video_sil_onay_baslik,
      bilgi: m.video_sil_onay_bilgi,
      tamamYazisi: m.sil,
      onTamam: () => void sil(),
    });
  };
  return { siliniyor, sor };
}
