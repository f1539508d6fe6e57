/*
 * Lists the readers of okurListe for a fixed turu. Reader rows are drawn here, so that OkurList
 * can be told through gosterilenYer where it stands; rows of another turu go to the shared
 * renderer.
 */
import { useCallback } from 'react';
import { Liste } from '../../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../../lists/useListeRenderItem';
import type { Okur } from '../../../../records/okur';
import { OkurList } from '../../OkurList';

const apiPropsRef = { current: { turu: 'sessizeAldiklarim' } };

/** Whom the member has muted. */
export function SessizeAldiklarim() {
  const renderItem = useListeRenderItem();
  // Stays the same function until renderItem changes, so the list is not handed a new one on each
  // render.
  const satirCiz = useCallback(
    (bilgi: RenderItemBilgisi) =>
      bilgi.turu === 'okur' ? (
        <OkurList veri={bilgi.item as Okur} gosterilenYer="sessizeAldiklarim" />
      ) : (
        renderItem(bilgi)
      ),
    [renderItem],
  );
  return <Liste url="okurListe" apiPropsRef={apiPropsRef} renderItem={satirCiz} />;
}
