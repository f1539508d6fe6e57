import type { Sayi } from '../../../api/kayit/degerler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkDis } from '../../../nav/links/useLinkDis';
import { siteAdresi } from '../../../nav/routes/siteAdresi';

/** The site's page of records that lead to others. */
export function useLinkYonlendirmeler() {
  const link = useLinkDis();
  return useNonReactiveCallback(({ icerikId, tablo }: { icerikId?: Sayi; tablo?: string } = {}) =>
    link(siteAdresi('/kutuphanecilik/yonlendirmeler', { icerikId, tablo })),
  );
}
