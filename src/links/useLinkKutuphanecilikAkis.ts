/*
 * Links to the fixed `KutuphancilikAkis` screen, filtered by `tur` and `okurId`.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkSabitEkran } from './useLinkSabitEkran';

type AkisIstegi = { tur?: string; okurId?: string | number /** Web only. */; sirala?: string };

/** The change feed of the librarians. */
export function useLinkKutuphanecilikAkis() {
  const link = useLinkSabitEkran('KutuphancilikAkis');
  // A filter left out reaches the screen as '', also when the whole argument is missing.
  return useNonReactiveCallback(({ tur = '', okurId = '' }: AkisIstegi = {}) =>
    link({ tur, okurId }),
  );
}
