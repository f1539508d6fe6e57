/*
 * Chooses the component that draws a record, by the kind of the strip or block that holds it. Each
 * of the two tables is read by one exported function: it first turns away an empty record, unless
 * the kind is the loading placeholder, and then looks the kind up. A kind that the table lacks
 * draws nothing and raises no error, so a new kind needs an entry in each table where it should
 * appear.
 */
import type { ReactNode } from 'react';
import { emptyObject } from '../base/emptyObject';
import { AlisverisKitap } from '../features/books/AlisverisKitap';
import { KitapBaskiListDikey } from '../features/books/KitapBaskiListDikey';
import { KitapList } from '../features/books/KitapList';
import { KitapListDikey } from '../features/books/KitapListDikey';
import type { Kitap } from '../features/books/kitap';
import { YazarList } from '../features/books/YazarList';
import { YazarListDikey } from '../features/books/YazarListDikey';
import type { Yazar } from '../features/books/yazar';
import { KonuDikeyItem } from '../features/feed/KonuDikeyItem';
import { KonuItem } from '../features/feed/KonuItem';
import type { Konu } from '../features/feed/konu';
import { GonderiYatay } from '../features/posts/GonderiYatay';
import type { Gonderi } from '../features/posts/gonderi';
import { OkurList } from '../features/readers/OkurList';
import { OkurListDikey } from '../features/readers/OkurListDikey';
import { OkurListDikeyLoading, OkurListLoading } from '../features/readers/OkurListLoading';
import type { Okur } from '../features/readers/okur';
import { HikayeYatayItem } from '../features/stories/HikayeYatayItem';
import { VideoListDikey } from '../media/VideoListDikey';
import type { ListeSatiri } from './listeTurleri';

type Ortak = { oge: ListeSatiri; sira: number; isOnEkran: boolean };
type SeritKarti = Ortak & {
  small: boolean;
  kitaplarSeciliId?: string | number;
  kitaplarSeciliUstBaskiId?: string | number;
};

const yazarKarti = ({ oge }: SeritKarti) => (
  <YazarListDikey veri={oge as Partial<Yazar> as Yazar} />
);
const yazarSatiri = ({ oge }: Ortak) => <YazarList veri={oge as Partial<Yazar> as Yazar} />;
/**
 * This cast and those beside it change nothing at run time: a field that the service left out is
 * still missing when the card reads it.
 */
const kitabi = (oge: ListeSatiri) => oge as Partial<Kitap> as Kitap;
const okuru = (oge: ListeSatiri) => oge as Partial<Okur> as Okur;
const konusu = (oge: ListeSatiri) => oge as Partial<Konu> as Konu;

/**
 * Keyed by the strip's kind. Writers, magazines and translators share one card.
 */
const seritKartlari: Record<string, (kart: SeritKarti) => ReactNode> = {
  kitaplar: ({ oge, small, kitaplarSeciliId, kitaplarSeciliUstBaskiId }) => (
    <KitapListDikey
      veri={kitabi(oge)}
      small={small}
      seciliId={kitaplarSeciliId}
      seciliUstBaskiId={kitaplarSeciliUstBaskiId}
    />
  ),
  kitapBaskilari: ({ oge, kitaplarSeciliId }) => (
    <KitapBaskiListDikey veri={kitabi(oge)} seciliId={kitaplarSeciliId} />
  ),
  videolar: ({ oge, small }) => <VideoListDikey veri={oge as Gonderi} small={small} />,
  yazarlar: yazarKarti,
  dergiler: yazarKarti,
  cevirmenler: yazarKarti,
  // Cards of a strip do not follow isOnEkran here: the card at position 0 counts as on screen and
  // the one at 3 does not, wherever the strip is scrolled, while both count as near.
  gonderiler: ({ oge, sira }) => (
    <GonderiYatay gonderi={oge as Gonderi} isOnEkran={sira === 0} isOnEkranaYakin />
  ),
  hikayeler: ({ oge }) => <HikayeYatayItem item={oge} />,
  konular: ({ oge }) => <KonuDikeyItem konu={konusu(oge)} />,
  okurlar: ({ oge, isOnEkran }) => <OkurListDikey veri={okuru(oge)} isOnEkran={isOnEkran} />,
  'okurlar-loading': () => <OkurListDikeyLoading />,
};

/**
 * Holds fewer kinds than the strips do: a block of videolar or hikayeler, for example, finds no
 * entry and stays empty.
 */
const blokSatirlari: Record<string, (satir: Ortak & { uxYer?: string }) => ReactNode> = {
  kitaplar: ({ oge }) => <KitapList veri={kitabi(oge)} buton />,
  yazarlar: yazarSatiri,
  dergiler: yazarSatiri,
  cevirmenler: yazarSatiri,
  konular: ({ oge, uxYer }) => <KonuItem konu={konusu(oge)} uxYer={uxYer} />,
  okurlar: ({ oge, isOnEkran }) => <OkurList veri={okuru(oge)} isOnEkran={isOnEkran} />,
  'okurlar-loading': () => <OkurListLoading />,
};

/**
 * Looks at the table's own keys only. Without hasOwn, a kind named "constructor" would find the
 * function that every plain object inherits, and it would be called as a renderer.
 */
const sec = <K,>(kartlar: Record<string, K>, turu = '') =>
  Object.hasOwn(kartlar, turu) ? kartlar[turu] : undefined;

/** The card of one element of a strip. */
export const seritKarti = (turu: string | undefined, kart: SeritKarti) =>
  emptyObject(kart.oge) && turu !== 'okurlar-loading' ? null : sec(seritKartlari, turu)?.(kart);

/** The row of one element of a vertical block. */
export function blokSatiri(turu: string | undefined, satir: Ortak & { uxYer?: string }) {
  // The placeholder kind passes with an empty record, but the next step still reads a field of it,
  // so it must be an object and not null.
  if (emptyObject(satir.oge) && turu !== 'okurlar-loading') return null;
  // The row's own kind goes before the block's: a row marked alisverisKitap in a block of kitaplar
  // is drawn by AlisverisKitap, not by KitapList.
  if (satir.oge.renderTuru === 'alisverisKitap') {
    return <AlisverisKitap veri={satir.oge} onlyGenel />;
  }
  return sec(blokSatirlari, turu)?.(satir);
}
