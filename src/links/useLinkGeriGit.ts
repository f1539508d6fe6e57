/*
 * Gives a handler that goes one step back in the current navigation.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useNav } from './page/useNav';

export function useLinkGeriGit() {
  const { navigation } = useNav();
  return useNonReactiveCallback(() => navigation.goBack());
}
