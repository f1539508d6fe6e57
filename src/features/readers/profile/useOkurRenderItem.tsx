/*
 * Chooses how each row of a profile's list is drawn, by the row's turu. Kinds found in the table
 * here get their own view, along with the reader whose profile is open; the rest go to the shared
 * renderer of profile content. The hook returns one memoized callback for the list to call.
 */
import { type ReactNode, useCallback } from 'react';
import type { ListeSatiri, RenderItemBilgisi } from '../../../lists/listeTurleri';
import { AlisverisKitap } from '../../books/page/prices/AlisverisKitap';
import { GonderiBirlesikHam } from '../../feed/GonderiBirlesik';
import { HikayeItem } from '../../stories/HikayeItem';
import { OkurKitaplarGenelBakis } from './library/OkurKitaplarGenelBakis';
import { OkurTakipOnerileriLazy } from './OkurTakipOnerileriLazy';
import type { ProfilOkuru } from './profilOkuru';
import { useIcerikProfilRenderItem } from './useIcerikProfilRenderItem';

type Bilgi = RenderItemBilgisi & { okur: ProfilOkuru };

// Each view reads its own fields of the row.
const alan = <T,>(item: unknown) => item as T;

/**
 * Keyed by turu. A view for a new kind is added here, and it then takes precedence over the shared
 * renderer.
 */
const satirlar: Record<string, (bilgi: Bilgi) => ReactNode> = {
  takipOnerileriLazy: ({ item, isOnEkran }) => (
    <OkurTakipOnerileriLazy okur={alan(item.okur)} satir={item} isOnEkran={isOnEkran} />
  ),
  hikaye: ({ item }: { item: ListeSatiri }) => <HikayeItem item={item} uxTuru="duzListe" />,
  kitaplikGenelBakis: ({ item, okur }) => (
    <OkurKitaplarGenelBakis okur={okur} hakkinda={alan(item.veri)} />
  ),
  birlesikGonderi: ({ item }) => <GonderiBirlesikHam gonderi={alan(item)} />,
  alisverisKitap: ({ item }) => <AlisverisKitap item={alan(item)} />,
};

/** Draws the rows of a reader's profile and library. */
export function useOkurRenderItem({ okur }: { okur: ProfilOkuru }) {
  const icerikRenderItem = useIcerikProfilRenderItem();
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      // Looks at the table's own keys only: a turu such as "toString" would otherwise find a
      // function inherited from Object.prototype.
      const ciz = Object.hasOwn(satirlar, bilgi.turu) ? satirlar[bilgi.turu] : undefined;
      return ciz ? ciz({ ...bilgi, okur }) : icerikRenderItem(bilgi);
    },
    [okur, icerikRenderItem],
  );
}
