import { useState } from 'react';
import { useListeTabGetItem } from '../../../links/page/useListeTabGetItem';
import { Liste } from '../../../lists/Liste';
import { useKesfetRenderItem } from '../../../lists/useListeRenderItem';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';

/** One section of the saved items. */
export function KaydedilenlerKopru() {
  const { tabSeo } = useListeTabGetItem();
  const [apiPropsRef] = useState(() => ({ current: { bolum: tabSeo } }));
  const uyeYenile = useUyeBilgileriYenile();
  return (
    <Liste
      {...useNativeStickyContext()}
      url="kaydedilenler"
      apiPropsRef={apiPropsRef}
      renderItem={useKesfetRenderItem()}
      onApiBasarili={() => uyeYenile('kaydedilenler')}
    />
  );
}
