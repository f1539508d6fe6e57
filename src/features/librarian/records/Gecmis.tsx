/*
 * Lists the changes made to one record, which a kind and an id point out. Both are read from the
 * navigation parameters or the props and go into the list's request.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { Liste } from '../../../lists/Liste';
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useKayitlarRenderItem } from './useKayitlarRenderItem';

/** Everything that was changed about one post, comment, reader, book or author. */
export function Gecmis(props: { turu?: Sayi; icerikid?: Sayi }) {
  const { gecmis } = useCeviri('ortak');
  const param = useGetNavParam();
  const turu = param('turu', props.turu);
  // The parameter is called `icerikid`, but the request carries it as `id`.
  const id = param('icerikid', props.icerikid);
  // Another record gives a new object; a plain render keeps the old one.
  const apiPropsRef = useMemo(() => ({ current: { turu, id } }), [turu, id]);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={gecmis} />
      <Liste url="gonderi_gecmis" apiPropsRef={apiPropsRef} renderItem={useKayitlarRenderItem()} />
    </Kap>
  );
}
