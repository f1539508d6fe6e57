/*
 * Shows a page with a heading and the list of posts that belong to one folded line. The line's id
 * comes from the navigation parameters, and the caller gives only the heading.
 */
import { useState } from 'react';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';

/** The posts that a list has folded into one line. */
export function BirlesikGonderiler({ baslik }: { baslik: string }) {
  const param = useGetNavParam();
  // Built once, at the first render, so the list keeps the same object. Without an id in the
  // parameters, 0 is sent.
  const [apiPropsRef] = useState(() => ({
    current: { id: param('id', 0), listeTuru: 'birlesikGonderiler' },
  }));
  const renderItem = useListeRenderItem();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={baslik} />
      <Liste url="gonderiListe" apiPropsRef={apiPropsRef} renderItem={renderItem} />
    </Kap>
  );
}
