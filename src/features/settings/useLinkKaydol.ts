/*
 * Gives a callback that returns the link for `kaydol`, built at each call.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../links/useLinkDynamic';

export function useLinkKaydol() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('kaydol'));
}
