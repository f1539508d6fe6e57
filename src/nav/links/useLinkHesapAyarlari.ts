import type { Okur } from '../../api/kayit/okur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export function useLinkHesapAyarlari() {
  const link = useLinkSabitEkran('Ayarlar');
  return useNonReactiveCallback(
    ({ okur, bolum = 'hesap' }: { okur?: Partial<Okur>; bolum?: string }) => link({ okur, bolum }),
  );
}
