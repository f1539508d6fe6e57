/*
 * Gives a function that takes the view's navigation one step back.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useNav } from './useNav';

export function useLinkGeriGit() {
  const { navigation } = useNav();
  return useNonReactiveCallback(() => navigation.goBack());
}
