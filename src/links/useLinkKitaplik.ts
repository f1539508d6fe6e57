/*
 * Links to a shelf page under the reader's `kadi`, taking further params and link options from the
 * caller.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Okur } from '../records/okur';
import type { LinkSecenekleri } from './LinkNesnesi';
import type { YolParams } from './routes/YolParams';
import { useLinkDynamic } from './useLinkDynamic';

/** A shelf of a reader's library. */
export function useLinkKitaplik() {
  const link = useLinkDynamic();
  // The order of the spread matters: `raf` comes after it, so a missing shelf becomes '', while an
  // `id` in `params` would replace `kadi`.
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
