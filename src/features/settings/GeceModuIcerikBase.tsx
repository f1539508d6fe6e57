/*
 * Puts the night-mode switches under a title bar, on a page that fills the screen; the switches
 * read and store the setting themselves.
 */
import { useCeviri } from '../../lang/useCeviri';
import { Kap } from '../../ui/Kap';
import { OrtaBase } from '../../ui/page/sayfaKutulari';
import { UstMenu } from '../../ui/page/UstMenu';
import { GeceModuIcerik } from './GeceModuIcerik';

/** The night-mode settings on a screen of their own. */
export function GeceModuIcerikBase() {
  const { geceModu } = useCeviri('ayarlar');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={geceModu} />
      <OrtaBase>
        <GeceModuIcerik />
      </OrtaBase>
    </Kap>
  );
}
