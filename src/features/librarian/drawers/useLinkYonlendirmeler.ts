/*
 * Builds a link to the site's redirects page through `useLinkDis`, optionally with a record and
 * its table as parameters.
 */
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { siteAdresi } from '../../../links/routes/siteAdresi';
import { useLinkDis } from '../../../links/useLinkDis';
import type { Sayi } from '../../../records/degerler';

/** The site's page of records that lead to others. */
export function useLinkYonlendirmeler() {
  const link = useLinkDis();
  // The default object allows a call without arguments, as the librarians' menu makes; both
  // parameters are then undefined.
  return useNonReactiveCallback(({ icerikId, tablo }: { icerikId?: Sayi; tablo?: string } = {}) =>
    link(siteAdresi('/kutuphanecilik/yonlendirmeler', { icerikId, tablo })),
  );
}
