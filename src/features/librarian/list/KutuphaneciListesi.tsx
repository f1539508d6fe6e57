/*
 * Shows a list of people under a menu of three tabs, with an information box as the list's header.
 * The chosen tab lives in the navigation parameter `sirala` and not in local state: pressing a tab
 * follows a link with the new value, and the value read back drives the menu, the list's request
 * and the header together.
 */
import { memo, useMemo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { defaultKutuphaneciliSiralamasi } from '../../../links/defaultKutuphaneciliSiralamasi';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import { useLinkKutuphaneciListesi } from '../../../links/useLinkKutuphaneciListesi';
import { Liste } from '../../../lists/Liste';
import { useKesfetRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { Menu } from '../../../ui/page/Menu';
import { KutuphanecilikUstMenu } from './KutuphanecilikUstMenu';
import { KutuphaneciTurBilgisi } from './KutuphaneciTurBilgisi';

function KutuphaneciListesiHam(props: { sirala?: string }) {
  const m = useCeviri('kutuphanecilik');
  const renderItem = useKesfetRenderItem();
  const link = useLinkKutuphaneciListesi(true);
  const sirala = useGetNavParamWithProps(props)('sirala', defaultKutuphaneciliSiralamasi);
  // Shaped like a ref but rebuilt when `sirala` changes. Going to 'moderatorler' gives the list a
  // new object, while a render for another reason hands it the same one again.
  const apiPropsRef = useMemo(() => ({ current: { sirala } }), [sirala]);
  return (
    <Kap className="flex-1 bg-ana">
      <KutuphanecilikUstMenu baslik={m.kutuphanecilerBaslik} />
      <Menu
        menu={[
          { seo: defaultKutuphaneciliSiralamasi, baslik: m.kutuphaneciler },
          { seo: 'gecen-ayin-iyileri', baslik: m.gecenAyinEtkinKutuphanecileri },
          { seo: 'moderatorler', baslik: m.moderatorler },
        ]}
        seo={sirala}
        itemOnPress={(seo) => link({ sirala: seo })}
      />
      <Liste
        url="kutuphanecilik/islemler/liste"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        header={<KutuphaneciTurBilgisi turu={sirala} />}
      />
    </Kap>
  );
}

/** Who looks after the library: librarians, the busiest of last month, moderators. */
export const KutuphaneciListesi = memo(KutuphaneciListesiHam);
