import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { TakiplerListeItem } from '../../../records/takiplerListeItem';

/** Opens the posts of something that the member follows; a topic has a page of its own for them. */
export function useLinkTakiplerDetay() {
  const link = useLinkDynamic();
  const konuLinki = useLinkKonu();
  return useNonReactiveCallback((satir: TakiplerListeItem) =>
    satir.turu === 'konular'
      ? konuLinki({ item: satir.icerik ?? undefined, sirala: 'en-yeniler' })
      : link('takipler/[id]', { id: satir.id }, { takiplerListeItem: satir }),
  );
}
