import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

export function useLinkGirisYap() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('giris-yap'));
}
