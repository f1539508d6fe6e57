/*
 * Makes link objects that open the fixed screen `HedefGenelBakis` for the given `sene`, or with
 * `sene` undefined when none is given.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { LinkNesnesi } from './LinkNesnesi';
import { useLinkNavPush } from './useLinkNavPush';

/** The member's reading goals, in the feed's tab. */
export function useLinkHedefGenelBakis() {
  const ac = useLinkNavPush();
  return useNonReactiveCallback(
    ({ sene }: { sene?: string | number } = {}): LinkNesnesi => ({
      // `navigate` makes useLinkNavPush hand on 'navigate' in place of its usual 'push'.
      onPress: () =>
        ac({
          href: 'HedefGenelBakis',
          props: { sene },
          forceAnaEkran: 'AkisUst',
          navigate: true,
        }),
    }),
  );
}
