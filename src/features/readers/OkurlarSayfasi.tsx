/*
 * Lays out the readers' page as a title bar over a list that loads from one fixed path. The props
 * from the sticky tab context are spread first, so the path and the row renderer given after them
 * win.
 */
import { useCeviri } from '../../lang/useCeviri';
import { Liste } from '../../lists/Liste';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import { Kap } from '../../ui/Kap';
import { UstMenu } from '../../ui/page/UstMenu';
import { useNativeStickyContext } from '../../ui/tabs/NativeStickyContext';

/** What goes on among the readers. */
export function OkurlarSayfasi() {
  const { okurlar } = useCeviri('ortak');
  const renderItem = useListeRenderItem();
  const sticky = useNativeStickyContext();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={okurlar} />
      <Liste {...sticky} url="v2/okurlar/genel-bakis" renderItem={renderItem} />
    </Kap>
  );
}
