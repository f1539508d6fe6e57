/*
 * Builds links under `/hakkinda/` of the site, marked with `fromApp=1`; without `seo` the query
 * follows that folder directly.
 */
import { siteUrl } from '../app/adresler';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useLinkDis } from './useLinkDis';

/** The about and legal pages of the site. */
export function useLinkHakkinda(_webDisLink?: boolean) {
  const link = useLinkDis();
  return useNonReactiveCallback(({ seo = '' }: { seo?: string; onPressEk?: () => void } = {}) =>
    link(`${siteUrl}/hakkinda/${seo}?fromApp=1`),
  );
}
