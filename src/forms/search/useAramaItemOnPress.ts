/*
 * Returns one press handler that opens the page belonging to an item's kind and then passes the
 * item to `onPressEk`. The link hooks are all called up front, because hooks may not run inside a
 * press; the table `linkler` merely picks which of them to use. Nothing is built until the press.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useLinkAramaSonuclari } from '../../links/useLinkAramaSonuclari';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useLinkHikaye } from '../../links/useLinkHikaye';
import { useLinkKitap } from '../../links/useLinkKitap';
import { useLinkKonu } from '../../links/useLinkKonu';
import { useLinkOkurV2Dynamic } from '../../links/useLinkOkurV2Dynamic';
import { useLinkYazar } from '../../links/useLinkYazar';
import type { Hikaye } from '../../records/hikaye';
import type { Kitap } from '../../records/kitap';
import type { Konu } from '../../records/konu';
import type { Okur } from '../../records/okur';
import type { Yazar } from '../../records/yazar';
import type { AramaIcerigi, AramaItem } from './AramaItem';

/** Opens what a search result stands for. */
export function useAramaItemOnPress({ onPressEk }: { onPressEk?: (item: AramaItem) => void } = {}) {
  const link = useLinkDynamic();
  const aramaLinki = useLinkAramaSonuclari();
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  const okurLinki = useLinkOkurV2Dynamic();
  const konuLinki = useLinkKonu();
  const hikayeLinki = useLinkHikaye();

  // Languages and countries have no entry: pressing one opens nothing here, though `onPressEk`
  // still hears of it.
  const linkler: Record<string, (icerik: AramaIcerigi, item: AramaItem) => LinkNesnesi> = {
    kitap: (icerik) => {
      const kitap = icerik as Partial<Kitap>;
      return kitapLinki({ seo_adi: kitap.seo_adi, id: kitap.id, kitap });
    },
    // The stored query comes first and the title is the fallback, so a `name` of 'abc' searches
    // for 'abc' whatever the title says.
    arama: ({ baslik = '' }, { name }) => aramaLinki({ q: name || baslik }),
    yazar: (icerik) => yazarLinki({ yazar: icerik as Partial<Yazar> }),
    okur: (icerik) => okurLinki(icerik as Partial<Okur>),
    etiket: ({ adi = '' }) => aramaLinki({ q: adi }),
    konu: (icerik) => konuLinki({ item: icerik as Partial<Konu> }),
    hikaye: (icerik) => hikayeLinki({ item: icerik as Partial<Hikaye> }),
    // The whole record travels along as well as the `seo_adi` that fills the path.
    tur: (icerik) =>
      link('kitap-turu/[seo_adi]', { seo_adi: icerik.seo_adi as string }, { kitapTuru: icerik }),
  };
  return useNonReactiveCallback((item?: AramaItem | null) => {
    if (!item) return;
    const turu = item.turu ?? '';
    // An action, not a result: returning here keeps it from `onPressEk` and so out of the recent
    // searches.
    if (turu === 'yeniGrup') return link('mesajlar/yeni-grup').onPress();
    // `hasOwn` guards against kinds that match an inherited property name, as in `AramaSatiri`.
    if (Object.hasOwn(linkler, turu)) linkler[turu]?.(item.icerik ?? {}, item).onPress();
    onPressEk?.(item);
  });
}
