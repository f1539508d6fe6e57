/*
 * Returns a function that opens a confirmation dialog, and only its confirm button sends the
 * delete request. After a success the caller is told first, then a returned post is published as a
 * change and the profile is refreshed. The optional callback comes last.
 */
import { useApiGet } from '../../../api/useApiGet';
import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';

type Islemler = { onKaldirildi: () => void; onHedefiKaldir?: () => void };

/** Asks, then removes a goal. `onHedefiKaldir` hears of a refusal too. */
export function useHedefiKaldir({ sene }: OkumaHedefi, islemler: Islemler) {
  const { hedefKaldirOnay } = useCeviri('okumaHedefleri');
  const { evet, hayir } = useCeviri('ortak');
  const setAlertModal = useSetAlertModal();
  const apiGet = useApiGet();
  const gonderiDegisim = useSetGonderiDegisim();
  const profilimiYenile = useProfilimiYenile();
  const kaldir = async () => {
    // Without the fallback, a goal with no year would send the literal text "undefined".
    const { hata, gonderi } = await apiGet(`okumaHedefiSil?sene=${encodeURIComponent(sene ?? '')}`);
    if (!hata) {
      islemler.onKaldirildi();
      // The reply may carry no post, and then there is no change to publish.
      if (gonderi) gonderiDegisim(gonderi as Gonderi);
      profilimiYenile();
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
