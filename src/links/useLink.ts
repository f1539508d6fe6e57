/*
 * Memoises a link from useLinkDynamic, so that views receiving it can compare it by identity.
 */
import { useMemo } from 'react';
import { useDerinSabit } from '../base/useDerinSabit';
import type { LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import type { SayfaAdi } from './routes/nativeRouterList';
import type { YolParams } from './routes/YolParams';
import { useLinkDynamic } from './useLinkDynamic';

/** A link that stays the same object until what it opens changes. */
export function useLink(
  sayfa: SayfaAdi,
  params?: YolParams | null,
  cacheValue?: RouterCacheDegeri | null,
  options?: LinkSecenekleri,
) {
  const linkYap = useLinkDynamic();
  // Params and options are held steady as one pair. cacheValue bypasses this and is compared by
  // identity, so an object created during render gives a new link each time.
  const sabit = useDerinSabit([params, options]) as [typeof params, typeof options];
  return useMemo(
    () => linkYap(sayfa, sabit[0], cacheValue, sabit[1]),
    [linkYap, sayfa, cacheValue, sabit],
  );
}
