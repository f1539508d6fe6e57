import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../nav/links/useLinkDynamic';

export function useLinkKaydol() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() => link('kaydol'));
}
