import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useState } from 'react';
import type { ListeSatiri } from './listeTurleri';

type Sayfali = FlashListRef<ListeSatiri>;
/** So many pages below the top of a row: some of the rows above it may have no page. */
type Yer = { sira: number; sayfa: number };

/** Until a list stands where it was sent, in milliseconds. A phone may have scrolled before its rows had grown. */
const VARIS = 100;

const satirUstu = (liste: Sayfali, sira: number) =>
  liste.getFirstItemOffset() + (liste.getLayout(sira)?.y ?? 0);

function yeriBul(liste: Sayfali, yukseklik: number): Yer {
  const sira = Math.max(0, liste.getFirstVisibleIndex());
  const uzaklik = liste.getAbsoluteLastScrollOffset() - satirUstu(liste, sira);
  return { sira, sayfa: Math.round(uzaklik / yukseklik) };
}

function yereGit(liste: Sayfali, { sira, sayfa }: Yer, yukseklik: number) {
  const offset = satirUstu(liste, sira) + sayfa * yukseklik;
  if (offset > 0) liste.scrollToOffset({ offset, animated: false });
  else {
    // On top nothing moves, so that the list would not hear how far its first row is now.
    const viewOffset = -liste.getFirstItemOffset();
    void liste.scrollToIndex({ index: 0, viewOffset, animated: false });
  }
  // It may take other rows for those in sight until then; the one that stays must not be told that it went.
  liste.recomputeViewableItems();
}

/**
 * Keeps the page in front when the pages of a list get another height, as on a phone that is turned: the list itself
 * keeps its distance from the top. Returns what the list calls when its rows have their new places.
 */
export function useSayfadaKal(listRef: RefObject<unknown>, yukseklik = 0) {
  // The list has to know before it draws the new heights.
  'use no memo';
  const [son] = useState(() => ({
    yukseklik,
    yer: undefined as Yer | undefined,
    bekleyen: undefined as ReturnType<typeof setTimeout> | undefined,
  }));
  const liste = listRef.current as Sayfali | null;
  if (liste && yukseklik !== son.yukseklik) {
    son.yer ??= yeriBul(liste, son.yukseklik);
    clearTimeout(son.bekleyen);
    son.bekleyen = undefined;
    // Rows out of sight have the new height too, and the one in sight keeps its view.
    liste.clearLayoutCacheOnUpdate();
    liste.prepareForLayoutAnimationRender();
  }
  son.yukseklik = yukseklik;
  return () => {
    const { yer } = son;
    if (!liste || !yer || son.bekleyen) return;
    yereGit(liste, yer, yukseklik);
    son.bekleyen = setTimeout(() => {
      yereGit(liste, yer, yukseklik);
      son.yer = undefined;
      son.bekleyen = undefined;
    }, VARIS);
  };
}
