import type { Okur } from '../../api/kayit/okur';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { YolParams } from '../routes/YolParams';
import type { LinkSecenekleri } from './LinkNesnesi';
import { useLinkDynamic } from './useLinkDynamic';

/** A shelf of a reader's library. */
export function useLinkKitaplik() {
  const link = useLinkDynamic();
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
