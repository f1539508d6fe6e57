/*
 * Clears the session code in memory and then the stored one before it refreshes the member, goes
 * to 'akis' and restarts the navigator, so those steps begin with the code in memory already gone.
 * `loading` is for the screen; the ref keeps two runs from overlapping.
 */
import { useRef, useState } from 'react';
import { useApiGet } from '../api/useApiGet';
import { cerezSil } from '../app/cerez';
import { config } from '../app/config';
import { sessionManager } from '../app/sessionManager';
import { useNativeNavSurumArttir } from '../app/useNativeNavSurumu';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useUyeBilgileriYenile, useUyeDurum } from '../app/useUyeBilgileri';
import { useLinkDynamic } from '../nav/useLinkDynamic';

/** Signs the member out on this phone, whatever the service answers. */
export function useHesapCikisYap() {
  const uyeDurum = useUyeDurum();
  const apiGet = useApiGet();
  const uyeYenile = useUyeBilgileriYenile();
  const navSurumArttir = useNativeNavSurumArttir();
  const link = useLinkDynamic();
  const suruyorMu = useRef(false);
  const [loading, setLoading] = useState(false);

  const cik = useNonReactiveCallback(async (sonra?: () => void) => {
    // The ref changes at once, while `loading` waits for the next render, so a quick second tap
    // stops here.
    if (!uyeDurum || suruyorMu.current) return;
    suruyorMu.current = true;
    setLoading(true);
    await apiGet('cikisYap');
    sessionManager.setOturumKodu('');
    // A failed delete is swallowed so that the steps below still run.
    await cerezSil(config.cerezHesapJetonKey).catch(() => {});
    uyeYenile('cikis');
    link('akis').onPress();
    navSurumArttir();
    suruyorMu.current = false;
    setLoading(false);
    sonra?.();
  });
  return { cik, loading };
}
