/*
 * Gives a function that builds the link to `taslaklar`, without params.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkTaslaklar() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('taslaklar'));
}
