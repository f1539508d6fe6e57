import { config } from '../base/config/config';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { ApiLinki } from './LinkNesnesi';
import type { SayfaAdi } from './routes/nativeRouterList';
import { useLinkDynamic } from './useLinkDynamic';

/** For pages named while the app runs, by a reply or an address. All other links name theirs by type. */
export function useLinkFromApi() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ sayfa, params, cacheValue, options }: ApiLinki) => {
    const { [config.fromCacheKey]: _isaret, ...temizParams } = params ?? {};
    return link(sayfa as SayfaAdi, temizParams, cacheValue, options ?? undefined);
  });
}
