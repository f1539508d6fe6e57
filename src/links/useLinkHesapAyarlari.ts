/*
 * Links to the fixed `Ayarlar` screen, handing it the reader's record and a section, 'hesap'
 * unless the caller names another.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import { useLinkSabitEkran } from './useLinkSabitEkran';

export function useLinkHesapAyarlari() {
  const link = useLinkSabitEkran('Ayarlar');
  return useNonReactiveCallback(
    ({ okur, bolum = 'hesap' }: { okur?: Partial<Okur>; bolum?: string }) => link({ okur, bolum }),
  );
}
