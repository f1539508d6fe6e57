/*
 * The callback returns the link for 'kaydol'; pressing it is left to the caller.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useLinkDynamic } from '../nav/useLinkDynamic';

export function useLinkKaydol() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('kaydol'));
}
