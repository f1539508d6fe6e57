/*
 * Turns one button into a confirmed switch between published and draft for a chapter. A press
 * opens an alert, and only its confirm button sends the request through `useHikayemIstegi`, which
 * then hands the changed story to `onHikayeDegisti`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { type HikayeDegisti, type IstekSirasi, useHikayemIstegi } from './useHikayemIstegi';

type Istek = {
  isYayinda: boolean;
  id?: Sayi;
  onHikayeDegisti?: HikayeDegisti;
  /** For an editor that has words to save first. */
  sirala?: IstekSirasi;
};

/** Publishes a chapter or takes it back, after asking. */
export function useHikayeBolumYayinla({ isYayinda, id, onHikayeDegisti, sirala }: Istek) {
  const m = useCeviri('ortak');
  const { loading, gonder, mesgulMu } = useHikayemIstegi(
    'hikayeler/bolumler/yayinla',
    id,
    onHikayeDegisti,
    sirala,
  );
  const setAlertModal = useSetAlertModal();
  const title = isYayinda ? m.taslakYap : m.yayinla;

  const onPress = () => {
    if (mesgulMu()) return;
    setAlertModal({
      baslik: title,
      bilgi: isYayinda ? m.taslakEminMisiniz : m.yayinEminMisiniz,
      tamamYazisi: m.evet,
      vazgecYazisi: m.hayir,
      // The flag is the state wanted, not the one at hand: a published chapter sends 0, a draft
      // sends 1.
      onTamam: () => void gonder({ isYayinla: isYayinda ? 0 : 1 }),
    });
  };
  return { title, onPress, loading };
}
