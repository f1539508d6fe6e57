import { useCallback } from 'react';
import type { RenderItemBilgisi } from '../../lists/listeTurleri';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import { listeRenderGonderi } from './listeRenderGonderi';

type Bilgi = RenderItemBilgisi & {
  /** Reviews leave out the book: the page is about it. */
  gonderiNoIncelemeKitap?: boolean;
};

/** Draws the rows of content pages: posts as cards, every other kind as lists do. */
export function useIcerikProfilRenderItem() {
  const renderItem = useListeRenderItem();
  return useCallback(
    (bilgi: Bilgi) =>
      bilgi.turu === 'gonderi'
        ? listeRenderGonderi(
            Object.assign(bilgi, { noIncelemeKitap: bilgi.gonderiNoIncelemeKitap }),
          )
        : renderItem(bilgi),
    [renderItem],
  );
}
