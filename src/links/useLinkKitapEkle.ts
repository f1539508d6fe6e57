import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Sayi } from '../records/degerler';
import type { Kitap } from '../records/kitap';
import { useLinkSabitEkran } from './useLinkSabitEkran';

type Istek = {
  kitap?: Partial<Kitap>;
  /** The request that it answers. */
  istekId?: Sayi;
  /** The book that it is an edition of. */
  ustBaskiId?: Sayi;
  id?: Sayi;
  yazarId?: Sayi;
};

/** The librarians' form of a book. */
export function useLinkKitapEkle() {
  const link = useLinkSabitEkran('KitapEkle');
  return useNonReactiveCallback(
    ({ kitap = {}, istekId = '', ustBaskiId = '', id = '', yazarId = '' }: Istek = {}) =>
      link({ kitap, istekId, ustBaskiId, id: kitap.id || id, yazarId }),
  );
}
