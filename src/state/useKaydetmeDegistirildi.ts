import { useUyeBilgileriYenile } from './useUyeBilgileri';

/** What follows every save and unsave of the app: the member's counts are read again. */
export function useKaydetmeDegistirildi() {
  const uyeYenile = useUyeBilgileriYenile();
  return (_turu = '') => void uyeYenile('kaydet');
}
