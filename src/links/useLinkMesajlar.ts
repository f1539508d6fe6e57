import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

type Klasor = { arsiv?: boolean; istekler?: boolean };

/** Opens a folder of conversations as a screen of its own, or with `isSetParams` in the one that shows. */
export function useLinkMesajlar(isSetParams = false) {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ arsiv, istekler }: Klasor) => {
    const params = { ...(arsiv && { arsiv: '1' }), ...(istekler && { istekler: '1' }) };
    const secenekler = isSetParams ? { nativeIsSetParams: true } : { nativeForcePush: true };
    return link('mesajlar', params, null, secenekler);
  });
}
