/*
 * Collects in render what `generateLink` needs from hooks, the view's navigation and the cache
 * writer, and returns a function that can build links later, outside render. `dispatch` comes
 * straight from the store, so it needs no hook.
 */
import { useCacheKaydet } from '../api/useCacheKaydet';
import { store } from '../app/store';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { generateLink } from './generateLink';
import type { LinkNesnesi, LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import { useNav } from './useNav';
import type { YolParams } from './YolParams';

export type LinkYap = (
  sayfa: string,
  params?: YolParams | null,
  cacheValue?: RouterCacheDegeri | null,
  options?: LinkSecenekleri,
) => LinkNesnesi;

/** One function for the life of the view, which builds a link to any page. */
export function useLinkDynamic(): LinkYap {
  const { navigation } = useNav();
  const cacheKaydet = useCacheKaydet();
  // `cacheValue` travels apart from `params`; both reach `generateLink` unchanged, null included.
  return useNonReactiveCallback<LinkYap>((sayfa, params, cacheValue, options) =>
    generateLink({
      sayfa,
      params,
      cacheValue,
      options,
      cacheKaydet,
      dispatch: store.dispatch,
      native: { setParams: (yeni) => navigation.setParams(yeni) },
    }),
  );
}
