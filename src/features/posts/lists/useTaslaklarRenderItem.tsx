/*
 * Draws rows whose turu is 'taslak' as drafts and leaves every other row to the general renderer.
 */
import { useCallback } from 'react';
import type { ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Taslak, type TaslakKaydi } from './Taslak';

export function useTaslaklarRenderItem(): ListeRenderItem {
  const genelRenderItem = useListeRenderItem();
  // Keeps one function between renders, so the list doesn't take it for a new renderer.
  return useCallback(
    (satir) =>
      satir.turu === 'taslak' ? (
        <Taslak veri={satir.item as TaslakKaydi} />
      ) : (
        genelRenderItem(satir)
      ),
    [genelRenderItem],
  );
}
