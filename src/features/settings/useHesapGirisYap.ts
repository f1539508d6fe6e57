import { cerezKaydet } from '../../base/cerez';
import { config } from '../../base/config/config';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useNativeNavSurumArttir } from '../../links/page/useNativeNavSurumu';
import { sessionManager } from '../../state/sessionManager';
import { useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import { useOturumSuruyorMu } from '../../state/useOturumSuruyorMu';

/** Completes a login: the app starts afresh as that member, unless somebody has signed in or out since it was asked for. */
export function useHesapGirisYap() {
  const oturumSuruyorMu = useOturumSuruyorMu();
  const setCokluHesapMenu = useSetCokluHesapMenu();
  const navSurumArttir = useNativeNavSurumArttir();
  return useNonReactiveCallback(async ({ kod }: { kod: string }) => {
    if (!oturumSuruyorMu()) return;
    sessionManager.setOturumKodu(kod);
    // In the same moment: no screen of one member may act as the next one.
    setCokluHesapMenu(false);
    navSurumArttir();
    // A phone that can't write keeps the member signed in for this run.
    await cerezKaydet(config.cerezHesapJetonKey, kod).catch(() => {});
  });
}
