/*
 * Builds the function that draws the rows of the home feed. Lazy follow suggestions and the notice
 * about an empty feed are handled here, and every other kind of row goes on to the general list
 * renderer.
 */
import { type ReactNode, useCallback } from 'react';
import type { ListeSatiri, RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { OkurTakipOnerileriLazy } from '../../readers/OkurTakipOnerileriLazy';

/** Tells testers why there are no posts. */
const BosDebug = ({ item }: { item: ListeSatiri }) => (
  <Kap className="mh-4 mv-4 p-4 rounded-2 border border-cizgi">
    <Yazi fb>{item.sebep as ReactNode}</Yazi>
    <JsonView json={item.debug} />
  </Kap>
);

/** Draws the rows of the feed. */
export function useAkisRenderItem() {
  const renderItem = useListeRenderItem();
  // The function stays the same for as long as the general renderer does, so a redraw of the feed
  // does not by itself hand the list a new one.
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      if (bilgi.turu === 'takipOnerileriLazy') {
        return <OkurTakipOnerileriLazy satir={bilgi.item} isOnEkran={bilgi.isOnEkran} />;
      }
      return bilgi.turu === 'bosDebug' ? <BosDebug item={bilgi.item} /> : renderItem(bilgi);
    },
    [renderItem],
  );
}
