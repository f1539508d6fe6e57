/*
 * Builds the row renderer for a list that mixes notifications with time headings, choosing by each
 * row's turu and leaving other kinds to the general list renderer.
 */
import { useCallback } from 'react';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Yazi } from '../../../ui/Yazi';
import { Bildirim } from './Bildirim';
import type { BildirimKaydi } from './bildirim';

/** Draws notifications and the times between them. */
export function useBildirimlerRenderItem(debugOpen = false) {
  const renderItem = useListeRenderItem();
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      const { turu, item } = bilgi;
      if (turu === 'bildirim') {
        return <Bildirim veri={item as BildirimKaydi} debugOpen={debugOpen} />;
      }
      // After this guard only 'zaman' is left for the heading below, so a new kind needs its own
      // branch before it.
      if (turu !== 'zaman') return renderItem(bilgi);
      return (
        <Yazi fb className="ph-4 pt-4 pb-2">
          {item.label as string}
        </Yazi>
      );
    },
    [renderItem, debugOpen],
  );
}
