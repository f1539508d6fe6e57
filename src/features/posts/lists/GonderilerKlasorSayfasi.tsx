/*
 * Shows one folder of posts, chosen by the klasor parameter of the route. The same parameter goes
 * to the service as the filter and picks the heading and the note above the list.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yazi } from '../../../ui/Yazi';

/** A folder of the member's posts: the archived ones, or those that only their topic shows. */
export function GonderilerKlasorSayfasi() {
  const { arsiv } = useCeviri('ortak');
  const ek = useEkMetin();
  const { klasor = '' } = useGetParamsV2<{ klasor: string }>('gonderiler/[klasor]');
  // The object stays the same between renders and is replaced only when the folder changes, so the
  // list is never left with the filter of an earlier folder.
  const apiPropsRef = useMemo(() => ({ current: { klasor } }), [klasor]);
  const renderItem = useListeRenderItem();
  // Only 'arsiv' gets the archive texts. Any other value, the empty default included, gets those
  // for posts kept to their topic, while the request still carries the value as it is.
  const arsivMi = klasor === 'arsiv';
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={arsivMi ? arsiv : ek('konuyaOzguGonderiler')} />
      <Liste
        url="v2/gonderiler/diger/liste"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        header={
          <Yazi silik fontSize={13} className="ph-4 pv-3">
            {ek(arsivMi ? 'arsivNotu' : 'konuyaOzguNotu')}
          </Yazi>
        }
      />
    </Kap>
  );
}
