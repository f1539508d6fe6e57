/*
 * Builds links to the `Istekler` screen. A param left out goes as an empty string, so `{ okurId: 5
 * }` also clears the other three.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkSabitEkran } from '../../links/useLinkSabitEkran';

type Kimlik = string | number;
type Secim = { kutuphaneci?: Kimlik; okurId?: Kimlik; tur?: Kimlik; turId?: Kimlik };

/** Requests to the librarians. */
export function useLinkIstekler() {
  const link = useLinkSabitEkran<Secim>('Istekler');
  return useNonReactiveCallback(({ kutuphaneci = '', okurId = '', tur = '', turId = '' }: Secim) =>
    link({ kutuphaneci, okurId, tur, turId }),
  );
}
