/*
 * Builds the link while rendering: okurLinkParametreleri picks the page and its params, and
 * useLink makes the link from them.
 */
import { useMemo } from 'react';
import type { Okur } from '../records/okur';
import type { LinkSecenekleri } from './LinkNesnesi';
import { okurLinkParametreleri } from './okurLinkParametreleri';
import type { YolParams } from './routes/YolParams';
import { useLink } from './useLink';

/** The link to one reader's profile. */
export function useLinkOkurV2(
  okur?: Partial<Okur>,
  params?: YolParams | null,
  options?: LinkSecenekleri,
) {
  const [sayfa, linkParams] = okurLinkParametreleri(okur, params);
  // Keeps the same object as long as `okur` is the same, where a literal would be new on each
  // render.
  const cacheValue = useMemo(() => ({ okur }), [okur]);
  return useLink(sayfa, linkParams, cacheValue, options);
}
