import type { Sayi } from '../../api/kayit/degerler';
import type { Yazar } from '../../api/kayit/yazar';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkSabitEkran } from './useLinkSabitEkran';

type Istek = { yazar?: Partial<Yazar>; istekId?: Sayi; id?: Sayi };

/** The librarians' form of an author. */
export function useLinkYazarEkle() {
  const link = useLinkSabitEkran('YazarEkle');
  return useNonReactiveCallback(({ yazar = {}, istekId = '', id = '' }: Istek = {}) =>
    link({ yazar, id: yazar.id || id, istekId }),
  );
}
