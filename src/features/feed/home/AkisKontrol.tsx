/*
 * Keeps the "new posts" flag up to date by asking the service on a timer and whenever the app
 * gains or loses focus. Both paths meet in one function that lets a single request run at a time
 * and sends the newest seen post's id.
 */
import { useEffect, useRef } from 'react';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { useIsMounted } from '../../../base/useIsMounted';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useAppFocus } from '../../../state/useAppFocus';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { useAkisSonId } from '../AkisSonIdProvider';
import { useAkisBildirimHandler } from '../push/useAkisBildirimHandler';
import { usePushTokenKaydet } from '../push/usePushTokenKaydet';
import { useAkisYeniVarMi } from '../useAkisYeniVarMi';

// Milliseconds; which one holds is settled when the feed first shows.
const ON_PLANDA = 90_000;
const ARKADA = 20_000;

/** Asks now and then whether the feed has newer posts, and hears of notifications. Draws nothing. */
export function AkisKontrol() {
  useAkisBildirimHandler();
  usePushTokenKaydet();
  const onPlanda = useAppFocus();
  const uyeDurum = useUyeDurum();
  const [akisSonId] = useAkisSonId();
  const [, setAkisYeniVarMi] = useAkisYeniVarMi();
  const sayilariYenile = useSayilariYenile('akisKontro2l');
  const acikMi = useIsMounted();
  const mesgul = useRef(false);

  // What was new when it was asked about may have been shown since.
  const yeniVar = useNonReactiveCallback((sorulanId: typeof akisSonId) => {
    // If 500 was asked about and 510 has been seen since, the ids differ and the flag is left
    // alone.
    if (sorulanId === akisSonId) setAkisYeniVarMi(true);
  });
  const kontrolEt = useNonReactiveCallback(async (neden: string) => {
    // Ticks that find a request running are dropped, not queued; the next one asks again. Nothing
    // is asked without a member status.
    if (mesgul.current || !acikMi.current || !uyeDurum) return;
    mesgul.current = true;
    const cevap = await sayilariYenile({
      akisSonId,
      oneCikanMi: 1,
      ...(derlemeBilgileri.beta && { __debugAdi2: neden }),
    });
    // The screen may have gone during the wait, and then no state should be set.
    if (!acikMi.current) return;
    if (cevap.akisYeniVarMi) yeniVar(akisSonId);
    mesgul.current = false;
  });
  // Keeps the focus state of the first render, so the interval isn't restarted at each focus
  // change.
  const ilkOnPlanda = useRef(onPlanda);
  useEffect(() => {
    const sure = ilkOnPlanda.current ? ON_PLANDA : ARKADA;
    const zamanlayici = setInterval(() => void kontrolEt('interValTick'), sure);
    return () => clearInterval(zamanlayici);
  }, [kontrolEt]);
  // Skips the first render, so mounting alone sends no request.
  useEffectOnlyUpdate(() => void kontrolEt('appFocus'), [onPlanda]);
  return null;
}
