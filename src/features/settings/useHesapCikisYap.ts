import { useSyncExternalStore } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { cerezSil } from '../../base/cerez';
import { config } from '../../base/config/config';
import { createStateBox } from '../../base/createStateBox';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../nav/links/useLinkDynamic';
import { sessionManager } from '../../state/sessionManager';
import { useNativeNavSurumArttir } from '../../state/useNativeNavSurumu';
import { useUyeBilgileriYenile, useUyeDurum } from '../../state/useUyeBilgileri';

// The menu that starts a logout closes at once; opened again, it shows the one under way.
const suruyorBox = createStateBox('cikisYap', false);

/** Signs the member out on this phone, whatever the service answers. */
export function useHesapCikisYap() {
  const uyeDurum = useUyeDurum();
  const apiGet = useApiGet();
  const uyeYenile = useUyeBilgileriYenile();
  const navSurumArttir = useNativeNavSurumArttir();
  const link = useLinkDynamic();
  const loading = useSyncExternalStore(suruyorBox.subscribe, suruyorBox.get);

  const cik = useNonReactiveCallback(async (sonra?: () => void) => {
    if (!uyeDurum || suruyorBox.get()) return;
    suruyorBox.set(true);
    const kod = sessionManager.getOturumKodu();
    await apiGet('cikisYap');
    // Another account may have signed in meanwhile.
    if (sessionManager.getOturumKodu() === kod) {
      sessionManager.setOturumKodu('');
      await cerezSil(config.cerezHesapJetonKey).catch(() => {});
      uyeYenile('cikis');
      link('akis').onPress();
      navSurumArttir();
    }
    suruyorBox.set(false);
    sonra?.();
  });
  return { cik, loading };
}
