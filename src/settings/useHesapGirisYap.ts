import { cerezKaydet } from '../app/cerez';
import { config } from '../app/config';
import { sessionManager } from '../app/sessionManager';
import { useNativeNavSurumArttir } from '../app/useNativeNavSurumu';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useUyeBilgileriYenile } from '../app/useUyeBilgileri';
import { useSetCokluHesapMenu } from './useCokluHesapListe';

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
