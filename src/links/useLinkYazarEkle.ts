/*
 * Links to the fixed `YazarEkle` screen, with an empty record and empty ids for whatever is left
 * out.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Sayi } from '../records/degerler';
import type { Yazar } from '../records/yazar';
import { useLinkSabitEkran } from './useLinkSabitEkran';

type Istek = { yazar?: Partial<Yazar>; istekId?: Sayi; id?: Sayi };

/** The librarians' form of an author. */
export function useLinkYazarEkle() {
  const link = useLinkSabitEkran('YazarEkle');
  // The record's own id comes first: with `yazar.id` 5 and `id` 7 the screen gets 5. `id` counts
  // only when the record has none.
  return useNonReactiveCallback(({ yazar = {}, istekId = '', id = '' }: Istek = {}) =>
    link({ yazar, id: yazar.id || id, istekId }),
  );
}
