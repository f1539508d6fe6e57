/*
 * Shows the list of requests under its filter chips. The navigation params are the one source of
 * the choice and feed both the chips and the request to the service. Each successful answer comes
 * back through `geldi`, which gives the chips the kinds to offer and the reader to name.
 */
import { useMemo, useRef, useState } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri } from '../../../lists/listeTurleri';
import type { ListeSonucu } from '../../../lists/useApiListe';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Okur } from '../../../records/okur';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { KutuphanecilikUstMenu } from '../list/KutuphanecilikUstMenu';
import { IstekFiltreleri, type IstekSecimi, type IstekTuru } from './IstekFiltreleri';

/** What readers have asked the librarians for. */
export function Istekler() {
  const { istekler } = useCeviri('kutuphanecilik');
  const params = useGetParams<IstekSecimi>();
  const [tur, turId, okurId, kutuphaneci] = [
    metni(params.tur),
    metni(params.turId),
    metni(params.okurId),
    metni(params.kutuphaneci),
  ];
  const [turler, setTurler] = useState<IstekTuru[]>([]);
  const [sahip, setSahip] = useState<Partial<Okur> | null>();
  const uyeYenile = useUyeBilgileriYenile();
  const renderItem = useListeRenderItem();
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  // Shaped like a ref but made by `useMemo`, so that it is a new object only when one of the four
  // values changes. Written inline it would be new at each render, also at those `geldi` causes by
  // setting state. Note that `tur` is sent as `turu`.
  const apiPropsRef = useMemo(
    () => ({ current: { turu: tur, turId, okurId, kutuphaneci } }),
    [tur, turId, okurId, kutuphaneci],
  );
  const geldi = ({ sonuclar }: ListeSonucu) => {
    // An answer without kinds leaves the earlier ones standing, so their chips do not vanish. The
    // reader is replaced each time, even by undefined.
    if (sonuclar.istekTurleri) setTurler(doluOgeler(sonuclar.istekTurleri as IstekTuru[]));
    setSahip(sonuclar.okur as Partial<Okur> | undefined);
    uyeYenile('istekler');
  };
  return (
    <Kap className="flex-1 bg-ana">
      <KutuphanecilikUstMenu baslik={istekler} />
      <IstekFiltreleri secim={{ tur, turId, okurId, kutuphaneci }} sahip={sahip} turler={turler} />
      <Liste
        url="kutuphanecilik/istekler"
        apiPropsRef={apiPropsRef}
        listIslemRef={listIslemRef}
        renderItem={renderItem}
        onApiBasarili={geldi}
      />
    </Kap>
  );
}
