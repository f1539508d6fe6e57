import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { LinkNesnesi } from './LinkNesnesi';
import { useLinkNavNav } from './useLinkNavNav';

type Istek = {
  resim?: string | null;
  /** "okurlar" shows it round. */
  turu?: string;
};

/** Shows one picture alone, to look at it closely. */
export function useLinkResimBuyut() {
  const ac = useLinkNavNav(true);
  return useNonReactiveCallback(
    ({ resim, turu }: Istek): LinkNesnesi => ({
      onPress: () =>
        ac({ href: 'ResimBuyut', props: { resim, br: turu === 'okurlar' ? 500 : 0, turu } }),
    }),
  );
}
