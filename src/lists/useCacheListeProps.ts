import { type RefObject, useMemo } from 'react';
import { urlAndApiToCacheKey } from '../api/urlAndApiToCacheKey';

type Istek = {
  url: string;
  apiPropsRef?: RefObject<object | null | undefined>;
  apiPropsDegisim?: unknown;
  active?: boolean;
};

/** The key under which the web site remembers a list. */
export function useCacheListeProps({ url, apiPropsRef, apiPropsDegisim, active = true }: Istek) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the counter tells that the record has changed
  return useMemo(
    () => (active ? urlAndApiToCacheKey(url, apiPropsRef?.current ?? {}) : undefined),
    [url, apiPropsRef, apiPropsDegisim, active],
  );
}
