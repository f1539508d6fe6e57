/*
 * Puts a translated title above a Liste that has an address of its own and so sends no
 * apiPropsRef. Rows come from the same useKesfetRenderItem that Engellediklerim uses.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { Liste } from '../../../../lists/Liste';
import { useKesfetRenderItem } from '../../../../lists/useListeRenderItem';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';

/** Whom the member follows without being followed. */
export function GeriTakipEtmeyenlerSayfasi() {
  const { geriTakipEtmeyenler } = useCeviri('okurlar');
  const renderItem = useKesfetRenderItem();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={geriTakipEtmeyenler} />
      <Liste url="v2/uyeler/takipler/geriTakipEtmeyenler" renderItem={renderItem} />
    </Kap>
  );
}
