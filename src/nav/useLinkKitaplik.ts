/*
 * Fills the address from the reader's `kadi` and passes the reader on as the cache value.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import type { Okur } from '../readers/okur';
import type { LinkSecenekleri } from './LinkNesnesi';
import { useLinkDynamic } from './useLinkDynamic';
import type { YolParams } from './YolParams';

/** A shelf of a reader's library. */
export function useLinkKitaplik() {
  const link = useLinkDynamic();
  // The order of the spread matters: an `id` in `params` replaces `kadi`, while `raf` is set last,
  // so it is present even without `params`.
  return useNonReactiveCallback(
    (okur: Partial<Okur>, params?: YolParams, options?: LinkSecenekleri) =>
      link(
        '[id]/kitaplari/[raf]',
        { id: okur.kadi, ...params, raf: params?.raf || '' },
        { okur },
        options,
      ),
  );
}
