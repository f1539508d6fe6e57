import { cerezKaydet } from '../../base/cerez';
import { config } from '../../base/config/config';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { sessionManager } from '../../state/sessionManager';
import { useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import { useNativeNavSurumArttir } from '../../state/useNativeNavSurumu';
import { useUyeBilgileriYenile } from '../../state/useUyeBilgileri';

/** Completes a login: the app starts afresh as that member. */
export function useHesapGirisYap() {
  const uyeYenile = useUyeBilgileriYenile();
  const setCokluHesapMenu = useSetCokluHesapMenu();
  const navSurumArttir = useNativeNavSurumArttir();
  return useNonReactiveCallback(async ({ kod }: { kod: string }) => {
    sessionManager.setOturumKodu(kod);
    // A phone that can't write keeps the member signed in for this run.
    await cerezKaydet(config.cerezHesapJetonKey, kod).catch(() => {});
    uyeYenile('giris-yap');
    setTimeout(() => {
      setCokluHesapMenu(false);
      navSurumArttir();
    }, 100);
  });
}
