/*
 * Shows the genres as a plain list under a translated title; the rows come from the shared genre
 * renderer, and the request needs no values.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { turlerRenderItem } from './KitapTuruItem';

/** All genres. */
export function KitapTurleriSayfasi() {
  const m = useCeviri('bolumler');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={m['kitap-turleri']} />
      <Liste url="turler" renderItem={turlerRenderItem} />
    </Kap>
  );
}
