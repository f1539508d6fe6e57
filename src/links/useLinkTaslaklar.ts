/*
 * Links to the `taslaklar` page, with no params and no record.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkTaslaklar() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('taslaklar'));
}
