import { useMemo } from 'react';
import type { LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import type { SayfaAdi } from './routes/nativeRouterList';
import type { YolParams } from './routes/YolParams';
import { useLinkDynamic } from './useLinkDynamic';

/** A link that stays the same object until what it opens changes. */
export function useLink(
  sayfa: SayfaAdi,
  params?: YolParams | null,
  cacheValue?: RouterCacheDegeri | null,
  options: LinkSecenekleri = {},
) {
  const linkYap = useLinkDynamic();
  // biome-ignore lint/correctness/useExhaustiveDependencies: params with the same text keep the previous record
  const sabitParams = useMemo(() => params, [JSON.stringify(params)]);
  const {
    nativeIsSetParams,
    forceReplace,
    nativeForcePush,
    nativeForceAltTab,
    nativeForceGenerateHref,
    onPressEk,
    debug,
    webDisableScroll,
    webNoFollow,
    webForceYeniSayfa,
  } = options;
  return useMemo(
    () =>
      linkYap(sayfa, sabitParams, cacheValue, {
        nativeIsSetParams,
        forceReplace,
        nativeForcePush,
        nativeForceAltTab,
        nativeForceGenerateHref,
        onPressEk,
        debug,
        webDisableScroll,
        webNoFollow,
        webForceYeniSayfa,
      }),
    [
      linkYap,
      sayfa,
      sabitParams,
      cacheValue,
      nativeIsSetParams,
      forceReplace,
      nativeForcePush,
      nativeForceAltTab,
      nativeForceGenerateHref,
      onPressEk,
      debug,
      webDisableScroll,
      webNoFollow,
      webForceYeniSayfa,
    ],
  );
}
