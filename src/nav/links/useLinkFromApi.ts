import { config } from '../../base/config/config';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiLinki } from './LinkNesnesi';
import { useLinkDynamic } from './useLinkDynamic';

/** Opens a link that the service sent inside a reply. */
export function useLinkFromApi() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ sayfa, params, cacheValue, options }: ApiLinki) => {
    const { [config.fromCacheKey]: _isaret, ...temizParams } = params ?? {};
    return link(sayfa, temizParams, cacheValue, options);
  });
}
