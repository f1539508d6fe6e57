/*
 * Maps the name of a row kind to the function that draws it. Each function gets the row, and the
 * profile's reader beside it, and passes its view the part that it needs. `alan` casts without any
 * check at run time, so a row must already have the shape that its view expects.
 */
import type { ReactNode } from 'react';
import type { ListeSatiri, RenderItemBilgisi } from '../../../lists/listeTurleri';
import { AlisverisKitap } from '../../books/AlisverisKitap';
import { GonderiBirlesikHam } from '../../posts/GonderiBirlesik';
import { HikayeItem } from '../../stories/HikayeItem';
import { OkurTakipOnerileriLazy } from '../OkurTakipOnerileriLazy';
import { OkurKitaplarGenelBakis } from './library/OkurKitaplarGenelBakis';
import type { ProfilOkuru } from './profilOkuru';

type Bilgi = RenderItemBilgisi & { okur: ProfilOkuru };

// Each view reads its own fields of the row.
const alan = <T,>(item: unknown) => item as T;

/** The rows that only profiles and libraries hold. */
export const okurSatirlari: Record<string, (bilgi: Bilgi) => ReactNode> = {
  // `item.okur` belongs to the row itself and is not the `okur` of the open profile, which this
  // entry does not use.
  takipOnerileriLazy: ({ item, isOnEkran }) => (
    <OkurTakipOnerileriLazy okur={alan(item.okur)} satir={item} isOnEkran={isOnEkran} />
  ),
  hikaye: ({ item }: { item: ListeSatiri }) => <HikayeItem item={item} uxTuru="duzListe" />,
  // The reader comes from the list and the summary from `item.veri`; if that is missing, the view
  // draws nothing.
  kitaplikGenelBakis: ({ item, okur }) => (
    <OkurKitaplarGenelBakis okur={okur} hakkinda={alan(item.veri)} />
  ),
  // Here the row itself is the post, so the whole `item` is passed and not a field of it.
  birlesikGonderi: ({ item }) => <GonderiBirlesikHam gonderi={alan(item)} />,
  alisverisKitap: ({ item }) => <AlisverisKitap item={alan(item)} />,
};
