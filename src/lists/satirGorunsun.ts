/*
 * Works out where a row stands in the window from the list's own measurements, and brings it to
 * the middle if either edge is cut off.
 */
import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import type { ListeSatiri } from './listeTurleri';

/** Scrolls to a row, unless the reader sees the whole of it. */
export function satirGorunsun({ current }: RefObject<unknown>, sira: number) {
  const liste = current as Partial<FlashListRef<ListeSatiri>> | null;
  const yer = liste?.getLayout?.(sira);
  // A row not yet measured is left alone.
  if (!yer || !liste?.getFirstItemOffset || !liste.getAbsoluteLastScrollOffset) return;
  // With a first item offset of 50, a row at 400 and a scroll of 300, the row starts 150 below the
  // window's top. A negative result means that its top is hidden.
  const ustu = liste.getFirstItemOffset() + yer.y - liste.getAbsoluteLastScrollOffset();
  const yukseklik = liste.getWindowSize?.().height ?? 0;
  if (ustu >= 0 && ustu + yer.height <= yukseklik) return;
  void liste.scrollToIndex?.({ index: sira, viewPosition: 0.5, animated: true });
}
