/*
 * Links through useLinkDis to the site's pages under `/hakkinda/`, marking the address with
 * `fromApp=1`. Without `seo` the path ends at the slash.
 */
import { siteUrl } from '../base/config/adresler';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDis } from './useLinkDis';

/** The about and legal pages of the site. */
export function useLinkHakkinda(_webDisLink?: boolean) {
  const link = useLinkDis();
  return useNonReactiveCallback(({ seo = '' }: { seo?: string; onPressEk?: () => void } = {}) =>
    link(`${siteUrl}/hakkinda/${seo}?fromApp=1`),
  );
}
