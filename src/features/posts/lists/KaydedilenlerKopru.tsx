/*
 * Lists the saved items of the tab that it is rendered in. The tab's tabSeo goes to the service as
 * bolum, so one component can serve several tabs. Each successful read also has the member's
 * 'kaydedilenler' information refreshed.
 */
import { useRef, useState } from 'react';
import { useListeTabGetItem } from '../../../links/page/useListeTabGetItem';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri } from '../../../lists/listeTurleri';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useKesfetRenderItem } from '../../../lists/useListeRenderItem';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';

/** One section of the saved items. */
export function KaydedilenlerKopru() {
  const { tabSeo } = useListeTabGetItem();
  // Taken from the tab at the first render and kept: a mounted section doesn't change to another
  // one.
  const [apiPropsRef] = useState(() => ({ current: { bolum: tabSeo } }));
  const uyeYenile = useUyeBilgileriYenile();
  // Shared by the list and useDonunceOku, which reaches the list's actions through it.
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  return (
    <Liste
      {...useNativeStickyContext()}
      url="kaydedilenler"
      apiPropsRef={apiPropsRef}
      listIslemRef={listIslemRef}
      renderItem={useKesfetRenderItem()}
      onApiBasarili={() => uyeYenile('kaydedilenler')}
    />
  );
}
