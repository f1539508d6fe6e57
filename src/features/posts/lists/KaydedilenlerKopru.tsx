import { useState } from 'react';
import { Liste } from '../../../lists/Liste';
import { useKesfetRenderItem } from '../../../lists/useListeRenderItem';
import { useListeTabGetItem } from '../../../nav/page/useListeTabGetItem';
import { useNativeStickyContext } from '../../../nav/tabs/NativeStickyContext';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';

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
