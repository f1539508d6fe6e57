/*
 * Works out which way a story can go, from draft to published or back, and offers it as a title
 * and a press. A press passes three gates in order: no request still running, no problem found by
 * the permission check, and the member's yes in the alert. Only then does `useHikayemIstegi` send
 * the change.
 */
import { useIslemIzni } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { HikayemItem } from '../../../records/hikaye';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { type HikayeDegisti, useHikayemIstegi } from './useHikayemIstegi';

type Istek = { item: Partial<HikayemItem>; onHikayeDegisti?: HikayeDegisti };

/** Publishes a draft, or takes a story back, after asking. */
export function useHikayeYayinla({ item, onHikayeDegisti }: Istek) {
  const izin = useIslemIzni({ islem: 'hikayeYayinlama', isOnMountKontrol: true });
  const { loading, gonder, mesgulMu } = useHikayemIstegi(
    'hikayeler/yayinla',
    item.id,
    onHikayeDegisti,
  );
  const setAlertModal = useSetAlertModal();
  const { evet, hayir } = useCeviri('ortak');
  const ek = useEkMetin();
  const yayinlaMi = nu(item.isTaslak) === 1;
  const title = ek(yayinlaMi ? 'hikayeyiYayinla' : 'hikayeyiTaslakYap');

  const onPress = () => {
    if (mesgulMu()) return;
    // While the check has no result yet, the press goes on to the question; a problem found shows
    // the check's own alert instead.
    if (izin.isKontrolEdildi && izin.isSorun) return izin.setAlertModal();
    setAlertModal({
      baslik: title,
      bilgi: ek(yayinlaMi ? 'hikayeYayinOnayi' : 'hikayeTaslakOnayi'),
      tamamYazisi: evet,
      vazgecYazisi: hayir,
      onTamam: () => void gonder({ isYayinla: yayinlaMi ? 1 : 0 }),
    });
  };
  return { title, onPress, loading };
}
