/*
 * Draws a page whose top tabs come from a table keyed by page name. The tabs differ only in name:
 * they share one component, a list headed by the params that the link gave.
 */
import { Liste } from '../../lists/Liste';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import { Kap } from '../../ui/Kap';
import { ekranSayfasi } from '../page/kokNavigasyon';
import { useNavRoute } from '../page/useNavRoute';
import { ListeTab, type ListeTabItem } from '../tabs/ListeTab';
import { useNativeStickyContext } from '../tabs/NativeStickyContext';
import { RotaBilgisi } from './YerTutucuEkran';

function Sekme() {
  const renderItem = useListeRenderItem();
  // Spread last into the list, so these values win over props of the same name.
  const kaydirma = useNativeStickyContext();
  return (
    <Liste
      url="v2/okurlar/genel-bakis"
      renderItem={renderItem}
      header={<RotaBilgisi />}
      {...kaydirma}
    />
  );
}

const sekmeler = (...adlar: string[]): ListeTabItem[] =>
  adlar.map((seo) => ({ seo, baslik: seo, Tab: Sekme }));

const sekmeliSayfalar = new Map([
  ['hikayeler', sekmeler('hikayeler', 'hikayelerim')],
  [
    'kaydedilenler',
    sekmeler('kesfet', 'incelemeler', 'alintilar', 'iletiler', 'kitaplar', 'yazarlar', 'okurlar'),
  ],
]);

/** Stands for a screen with top tabs that is still to come. */
export function YerTutucuSekmeler() {
  const sayfa = ekranSayfasi(useNavRoute());
  // A page without an entry gets no tabs. 'hikayeler' has two, so nativeScrollEnabled is false;
  // 'kaydedilenler' has seven, so it is true.
  const tabs = sekmeliSayfalar.get(sayfa) ?? [];
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab tabs={tabs} baslik={sayfa} nativeScrollEnabled={tabs.length > 3} />
    </Kap>
  );
}
