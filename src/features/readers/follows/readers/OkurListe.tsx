/*
 * Shows a titled list of readers whose id, turu and title come through useGetNavParamWithProps,
 * which is given the props. The turu decides which of two addresses the list reads.
 */
import { useState } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetNavParamWithProps } from '../../../../links/page/useGetNavParamWithProps';
import { Liste } from '../../../../lists/Liste';
import { useListeRenderItem } from '../../../../lists/useListeRenderItem';
import { Kap } from '../../../../ui/Kap';
import { FullHeight } from '../../../../ui/page/sayfaKutulari';
import { UstMenu } from '../../../../ui/page/UstMenu';

type Props = { id?: string | number; turu?: string; baslik?: string };

/** Readers around something, such as those who liked a post. */
export function OkurListe(props: Props) {
  // Used as the title when the baslik parameter is missing or empty.
  const { okurListeVarsayilanBaslik } = useCeviri('okurlar');
  const param = useGetNavParamWithProps(props);
  const renderItem = useListeRenderItem();
  // The initializer runs once, so id and turu keep their first values while the component is
  // mounted, and so does the address chosen from them.
  const [apiPropsRef] = useState(() => ({ current: { id: param('id'), turu: param('turu') } }));
  const onerilerMi = apiPropsRef.current.turu === 'oneriler';
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={param<string>('baslik') || okurListeVarsayilanBaslik} />
      <FullHeight>
        <Liste
          url={onerilerMi ? 'okurTakipOnerileri' : 'okurListe'}
          apiPropsRef={apiPropsRef}
          renderItem={renderItem}
        />
      </FullHeight>
    </Kap>
  );
}
