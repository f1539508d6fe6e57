/*
 * Lists topics to discover, drawing the category row itself and leaving the other kinds of row to
 * the shared renderer.
 */
import { useCallback } from 'react';
import { Liste } from '../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import type { KategoriDugmesi } from '../KategoriKutusu';
import { KonularKategoriler } from './KonularKategoriler';

/**
 * Kept outside the component so that each render passes the same object; the request has no
 * parameters that could change.
 */
const istek = { current: {} };

/** Topics to discover. */
export function KonularKesfet() {
  const sticky = useNativeStickyContext();
  const satirCiz = useListeRenderItem();
  const renderItem = useCallback(
    (bilgi: RenderItemBilgisi) =>
      bilgi.turu === 'kategoriler' ? (
        <KonularKategoriler items={bilgi.item.kategoriler as KategoriDugmesi[]} />
      ) : (
        satirCiz(bilgi)
      ),
    [satirCiz],
  );
  return <Liste {...sticky} url="v2/konular/liste" apiPropsRef={istek} renderItem={renderItem} />;
}
