/*
 * Builds a link during render and keeps it in a memo. Params are compared by their JSON text, the
 * other inputs by identity, so a `cacheValue` or `onPressEk` created inline gives a new link on
 * each render.
 */
import { useMemo, useState } from 'react';
import type { LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import { useLinkDynamic } from './useLinkDynamic';
import type { YolParams } from './YolParams';

/** A link that stays the same object until what it opens changes. */
export function useLink(
  sayfa: string,
  params?: YolParams | null,
  cacheValue?: RouterCacheDegeri | null,
  options: LinkSecenekleri = {},
) {
  const linkYap = useLinkDynamic();
  const paramsJson = JSON.stringify(params);
  const [sabit, setSabit] = useState({ json: paramsJson, params });
  // Params written inline as `{ id: 1 }` are a new object each time but the same text, `{"id":1}`,
  // so the first object stays in use and the memo holds.
  const guncel = sabit.json === paramsJson ? sabit : { json: paramsJson, params };
  if (guncel !== sabit) setSabit(guncel);

  // Taken apart because the options object itself, even the default `{}`, is new on each render.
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
      linkYap(sayfa, guncel.params, cacheValue, {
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
      guncel.params,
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
