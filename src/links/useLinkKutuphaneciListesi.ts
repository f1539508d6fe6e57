/*
 * Makes link objects for the fixed `KutuphaneciListesi` screen, with the shared default sort when
 * the caller names none.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { defaultKutuphaneciliSiralamasi } from './defaultKutuphaneciliSiralamasi';
import type { LinkNesnesi } from './LinkNesnesi';
import { useLinkNavPush } from './useLinkNavPush';

type Secim = { sirala?: string; replace?: boolean };

/** With `isSetParams` the open list changes its section in place. */
export function useLinkKutuphaneciListesi(isSetParams = false) {
  // `isSetParams` holds for every link of this hook call, while `replace` is chosen link by link
  // and makes useLinkNavPush hand on 'replace' in place of 'push'.
  const ac = useLinkNavPush();
  return useNonReactiveCallback(
    ({ sirala = defaultKutuphaneciliSiralamasi, replace = false }: Secim = {}): LinkNesnesi => ({
      onPress: () => ac({ href: 'KutuphaneciListesi', props: { sirala }, replace, isSetParams }),
    }),
  );
}
