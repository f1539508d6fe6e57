/*
 * Gives a function that builds a profile link when called. It picks page and params as
 * useLinkOkurV2 does, but that one is a hook and can't be called in a loop or an event handler.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import type { LinkSecenekleri } from './LinkNesnesi';
import { okurLinkParametreleri } from './okurLinkParametreleri';
import type { YolParams } from './routes/YolParams';
import { useLinkDynamic } from './useLinkDynamic';

/** Builds links to readers' profiles, for rows and callbacks. */
export function useLinkOkurV2Dynamic() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(
    (okur: Partial<Okur>, params?: YolParams | null, options?: LinkSecenekleri) => {
      const [sayfa, linkParams] = okurLinkParametreleri(okur, params);
      return link(sayfa, linkParams, { okur }, options);
    },
  );
}
