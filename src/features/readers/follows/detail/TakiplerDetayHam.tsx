/*
 * Shows the posts of one followed channel in an inverted list under a bar that names the channel.
 * The id comes from the navigation parameters; without one an error page stands in and the list
 * hook never runs. Otherwise useTakipDetayListesi supplies the data, the channel item and the last
 * seen id, and the last of these goes to each post row.
 */
import { useCallback } from 'react';
import { useGetNavParam } from '../../../../links/page/useGetNavParam';
import { ListeHam } from '../../../../lists/ListeHam';
import type { RenderItemBilgisi } from '../../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../../lists/useListeRenderItem';
import { Kap } from '../../../../ui/Kap';
import { IcerikHataSayfasi } from '../../../../ui/page/IcerikHataSayfasi';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { TakipGonderisi } from './TakipGonderisi';
import { TakiplerDetayUst } from './TakiplerDetayUst';
import { useTakipDetayListesi } from './useTakipDetayListesi';

function TakiplerDetayListesi({ id }: { id: string }) {
  const { item, sonGorulen, hataVarMi, ...liste } = useTakipDetayListesi(id);
  const renderItem = useListeRenderItem();
  // Posts need sonGorulen to place the dividing line; rows of another turu go to the shared
  // renderer. A changed sonGorulen makes a new function, so the rows can pick it up.
  const satirCiz = useCallback(
    (bilgi: RenderItemBilgisi) =>
      bilgi.turu === 'gonderi' ? (
        <TakipGonderisi {...bilgi} sonGorulen={sonGorulen} />
      ) : (
        renderItem(bilgi)
      ),
    [renderItem, sonGorulen],
  );
  // Without an id there is nothing to title the bar with. It then sets geriYok while loading, but
  // not after a failure, when the reader may have to leave.
  const ust = item.id ? (
    <UstMenu baslik={<TakiplerDetayUst item={item} />} />
  ) : (
    <UstMenu geriYok={!hataVarMi} />
  );
  if (hataVarMi) {
    return (
      <>
        {ust}
        {liste.bosRender}
      </>
    );
  }
  // Inverted, the header lies at the bottom edge: its safe-area padding and h-20 box keep space
  // beneath the newest post, and the footer ends up at the top.
  return (
    <>
      {ust}
      <ListeHam
        inverted
        dataRef2={liste.dataRef2}
        dataDegisim={liste.dataDegisim}
        keyExtractor={liste.keyExtractor}
        renderItem={satirCiz}
        bosRender={liste.bosRender}
        onScrollAlt={liste.onScrollAlt}
        footer={liste.renderFooter}
        header={
          <>
            {liste.renderUstHata}
            <Kap className="pb-safe">
              <Kap className="h-20" />
            </Kap>
          </>
        }
      />
    </>
  );
}

/** What one of those whom the member follows has shared: the newest at the bottom, as in a conversation. */
export function TakiplerDetayHam() {
  const id = useGetNavParam()<string | undefined>('id');
  return (
    <Kap className="flex-1 bg-ana">
      {id ? <TakiplerDetayListesi id={id} /> : <IcerikHataSayfasi ustMenuGeriYok />}
    </Kap>
  );
}
