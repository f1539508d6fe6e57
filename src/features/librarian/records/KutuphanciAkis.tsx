/*
 * Shows the feed of changes with its filters as the list's header. The three filter values are
 * taken from the navigation parameters and then held here: a change goes from an input through
 * `sec` to its setter, and comes back down to the filters and into the list's request.
 */
import { useMemo } from 'react';
import { metni } from '../../../base/metni';
import { useGosterilenDeger } from '../../../forms/useGosterilenDeger';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { Liste } from '../../../lists/Liste';
import { Kap } from '../../../ui/Kap';
import { KutuphanecilikUstMenu } from '../list/KutuphanecilikUstMenu';
import { AkisFiltreleri, type AkisSecimi } from './AkisFiltreleri';
import { useKayitlarRenderItem } from './useKayitlarRenderItem';

/** What the librarians and moderators have been doing. */
export function KutuphanciAkis() {
  const { akisBaslik } = useCeviri('kutuphanecilik');
  const params = useGetParams<AkisSecimi>();
  const [tur, setTur] = useGosterilenDeger(metni(params.tur));
  const [okurId, setOkurId] = useGosterilenDeger(metni(params.okurId));
  const [sirala, setSirala] = useGosterilenDeger(metni(params.sirala));
  // The request names the kind `turu`, while the parameters and filters say `tur`. Changing one
  // filter makes a new object.
  const apiPropsRef = useMemo(
    () => ({ current: { turu: tur, okurId, sirala } }),
    [tur, okurId, sirala],
  );
  // Compares with undefined and not for truth, because '' is a valid choice: { tur: '' } has to
  // clear the kind, while `okurId` and `sirala`, absent from it, keep their values.
  const sec = (yeni: Partial<AkisSecimi>) => {
    if (yeni.tur !== undefined) setTur(yeni.tur);
    if (yeni.okurId !== undefined) setOkurId(yeni.okurId);
    if (yeni.sirala !== undefined) setSirala(yeni.sirala);
  };
  return (
    <Kap className="flex-1 bg-ana">
      <KutuphanecilikUstMenu baslik={akisBaslik} />
      <Liste
        url="kutuphanecilik/akis"
        apiPropsRef={apiPropsRef}
        renderItem={useKayitlarRenderItem()}
        header={<AkisFiltreleri secim={{ tur, okurId, sirala }} sec={sec} />}
      />
    </Kap>
  );
}
