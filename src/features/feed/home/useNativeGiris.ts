/*
 * Runs the start-up work of the first screen on mount: it sets up the dots, refreshes the counts
 * and logs the answer, and warns readers whose Android is too old.
 */
import { useEffect } from 'react';
import { useNoktalarInitial } from '../../../api/useNokta';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { ortakDegiskenler } from '../../../base/config/ortakDegiskenler';
import { useLog } from '../../../base/log/useLog';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useSetAlertModal_eski } from '../../../state/message/useSetAlertModal';

const EN_ESKI_ANDROID = 22;

/** What starts when the reader reaches the feed. */
export function useNativeGiris() {
  const sayilariYenile = useSayilariYenile('RouterNativ2e');
  const setAlertModal = useSetAlertModal_eski();
  const log = useLog('RouterNativ2e', false);
  const ek = useEkMetin();
  useNoktalarInitial();

  const basla = useNonReactiveCallback(() => {
    // Not waited for: the warning below does not depend on the answer.
    sayilariYenile().then((cevap) => log(cevap));
    // The limit itself is still accepted: version 21 gets the alert and 22 does not. Other
    // platforms are not compared at all.
    if (ortakDegiskenler.android && nu(ortakDegiskenler.platformSurum) < EN_ESKI_ANDROID) {
      setAlertModal({ baslik: ek('eskiAndroidBaslik'), bilgi: ek('eskiAndroid') });
    }
  });
  useEffect(() => basla(), [basla]);
}
