import { useApiGet } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { keyler } from '../../../base/config/keyler';
import { useCeviri } from '../../../lang/useCeviri';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeId } from '../../../state/useUyeBilgileri';

type Islemler = { onKaldirildi: () => void; onHedefiKaldir?: () => void };

/** Asks, then removes a goal. `onHedefiKaldir` hears of a refusal too. */
export function useHedefiKaldir({ sene }: OkumaHedefi, islemler: Islemler) {
  const { hedefKaldirOnay } = useCeviri('okumaHedefleri');
  const { evet, hayir } = useCeviri('ortak');
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const yayinla = useSetDataDegisim();
  const uyeId = useUyeId();
  const kaldir = async () => {
    const { hata, gonderi } = await apiGet(`okumaHedefiSil?sene=${encodeURIComponent(sene ?? '')}`);
    if (!hata) {
      islemler.onKaldirildi();
      if (gonderi) yayinla('gonderi', gonderi);
      yayinla('okur', { id: uyeId, [keyler.okurIcerikYenileKey]: Date.now() });
    }
    islemler.onHedefiKaldir?.();
  };
  return () =>
    setAlertModal({
      baslik: '',
      bilgi: hedefKaldirOnay,
      tamamYazisi: evet,
      vazgecYazisi: hayir,
      onTamam: () => void kaldir(),
    });
}
