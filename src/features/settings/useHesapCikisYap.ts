import { useSyncExternalStore } from 'react';
import { useApiGetObj } from '../../api/useApiGet';
import { cerezKaydet, cerezSil } from '../../base/cerez';
import { config } from '../../base/config/config';
import { createStateBox } from '../../base/createStateBox';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useNativeNavSurumArttir } from '../../links/page/useNativeNavSurumu';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { sessionManager } from '../../state/sessionManager';
import { useOturumSuruyorMu } from '../../state/useOturumSuruyorMu';
import { useUyeDurum } from '../../state/useUyeBilgileri';

// Whichever menu started it.
const suruyorBox = createStateBox('cikisYap', false);

/** Signs the member out on this phone at once, whatever the service answers. */
export function useHesapCikisYap() {
  const uyeDurum = useUyeDurum();
  const apiGet = useApiGetObj();
  const oturumSuruyorMu = useOturumSuruyorMu();
  const navSurumArttir = useNativeNavSurumArttir();
  const link = useLinkDynamic();
  const loading = useSyncExternalStore(suruyorBox.subscribe, suruyorBox.get);

  const cik = useNonReactiveCallback(async (sonra?: () => void) => {
    // A late reply, such as that to a closed account, signs nobody else out.
    if (!oturumSuruyorMu()) return;
    // Whoever holds a sign-in can leave, also before the service has said whose it is.
    if ((!uyeDurum && !sessionManager.getOturumKodu()) || suruyorBox.get()) return;
    suruyorBox.set(true);
    sessionManager.bekleyenleriGonder();
    // It takes the sign-in along as it leaves. The phone waits for no answer, and shows none.
    apiGet({ url: 'cikisYap', noMesaj: true, noGirisPopup: true });
    sessionManager.setOturumKodu('');
    link('akis').onPress();
    navSurumArttir();
    // A sign-in that stays on the phone would bring the member back at the next start.
    await cerezSil(config.cerezHesapJetonKey)
      .catch(() => cerezKaydet(config.cerezHesapJetonKey, ''))
      .catch(() => {});
    suruyorBox.set(false);
    sonra?.();
  });
  return { cik, loading };
}
