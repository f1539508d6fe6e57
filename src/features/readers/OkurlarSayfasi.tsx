import { useCeviri } from '../../lang/useCeviri';
import { Liste } from '../../lists/Liste';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import { Kap } from '../../ui/Kap';
import { UstMenu } from '../../ui/page/UstMenu';

export function OkurlarSayfasi() {
  const { okurlar } = useCeviri('bolumler');
  const renderItem = useListeRenderItem();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={okurlar} />
      <Liste url="v2/okurlar/genel-bakis" renderItem={renderItem} />
    </Kap>
  );
}
