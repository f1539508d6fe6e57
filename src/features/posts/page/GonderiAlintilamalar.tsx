/*
 * Lists the posts that quote the post named in the address. The id goes from the route into the
 * list's request, and an id that is not a usable number shows a message page in place of the list.
 */
import { useMemo } from 'react';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useLinkGonderiAlintilar } from '../../../links/useLinkGonderiAlintilar';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';

function DevButon() {
  const { devButon } = useCeviri('gonderiler');
  // The link hook sits in a component of its own, so it runs only where a beta build draws the
  // button.
  return (
    <Buton size="small" variant="text" onPress={useLinkGonderiAlintilar('1')}>
      {devButon}
    </Buton>
  );
}

/** The posts that quote a post. */
export function GonderiAlintilamalar() {
  const { alintilamalarBaslik } = useCeviri('gonderiler');
  const { id } = useGetParamsV2<{ id: string }>('gonderi/[id]/alintilamalar');
  // Shaped like a ref, but a new object comes only with a new id, so other renders hand the list
  // the same one.
  const apiPropsRef = useMemo(() => ({ current: { id } }), [id]);
  const renderItem = useListeRenderItem();
  if (!nu(id)) return <SayfaMesaj />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={alintilamalarBaslik}
        sagButon={derlemeBilgileri.beta ? <DevButon /> : undefined}
      />
      <Liste url="v2/gonderiler/alintilamalar" apiPropsRef={apiPropsRef} renderItem={renderItem} />
    </Kap>
  );
}
