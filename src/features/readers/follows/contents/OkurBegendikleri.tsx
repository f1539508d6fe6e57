/*
 * Shows the posts that the signed-in member liked. A visitor gets the 404 page, and a member whose
 * id isn't known yet gets the waiting screen.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { Liste } from '../../../../lists/Liste';
import { useListeRenderItem } from '../../../../lists/useListeRenderItem';
import { useUyeId, useZiyaretciMi } from '../../../../state/useUyeBilgileri';
import { Kap } from '../../../../ui/Kap';
import { Hata404 } from '../../../../ui/page/Hata404';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../../ui/page/UyeBekleniyor';

/** The posts that the member liked. */
export function OkurBegendikleri() {
  const { begendigimGonderiler } = useCeviri('okurlar');
  const id = useUyeId();
  const ziyaretciMi = useZiyaretciMi();
  const renderItem = useListeRenderItem();
  // Rebuilt only when the id changes. While the id is missing the list isn't mounted, so no
  // request goes out without it.
  const apiPropsRef = useMemo(() => ({ current: { listeTuru: 'okurBegendikleri', id } }), [id]);
  if (ziyaretciMi) return <Hata404 />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={begendigimGonderiler} />
      {id ? (
        <Liste url="gonderiListe" apiPropsRef={apiPropsRef} renderItem={renderItem} />
      ) : (
        <UyeBekleniyor />
      )}
    </Kap>
  );
}
