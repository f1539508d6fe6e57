/*
 * Loads readers to follow once per list row and shows them in a horizontal strip. State lives in a
 * box outside the component, found through the row, so it outlasts an unmount. The box goes from
 * 'bekliyor' to 'yukleniyor' and then to 'dolu' or 'hata', and each render follows from that
 * state. Changes to readers published elsewhere are worked into the loaded list, both on mount and
 * while mounted.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { arayaGirenler } from '../../api/arayaGirenler';
import { useApiGetObj } from '../../api/useApiGet';
import { useGetDataDegisimler } from '../../api/useGetDataDegisimler';
import { doluOgeler } from '../../base/doluOgeler';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useLink } from '../../links/useLink';
import { useLinkOkurTakipler } from '../../links/useLinkOkurTakipler';
import { IcerikWidgetYatay } from '../../lists/IcerikWidgetYatay';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Okur } from '../../records/okur';
import { bosOkurItem } from '../../state/bosOkurItem';
import { Kap } from '../../ui/Kap';
import { guncelOneriler, oneriKutusu } from './profile/takipOnerileri';

type Props = {
  /** The reader whose profile suggests; none in the feed. */
  okur?: Partial<Okur>;
  /** The list's row: what has loaded stays with it. */
  satir?: object;
  isOnEkran?: boolean;
};

/**
 * Eight empty readers fill the strip while the request runs.
 */
const bekleyenler = Array.from({ length: 8 }, () => bosOkurItem);

/** Readers to follow. They load when the row first comes onto the screen. */
export function OkurTakipOnerileriLazy({ okur, satir, isOnEkran = false }: Props) {
  const { okurTakipOnerileri } = useCeviri('ortak');
  const apiGet = useApiGetObj();
  const takipler = useLinkOkurTakipler();
  const okurlar = useLink('okurlar');
  // Without a row this object takes its place. State keeps it the same between renders, so the box
  // stays the same too, but a new mount starts over.
  const [kendisi] = useState({});
  const kutu = oneriKutusu(satir ?? kendisi);
  const { durum, liste } = useSyncExternalStore(kutu.subscribe, kutu.get);

  const yukle = useNonReactiveCallback(async () => {
    // Only an untouched box may load. A second mount of the row, or a return to the screen, stops
    // here, also after a failure, so there is no retry.
    if (kutu.get().durum !== 'bekliyor') return;
    kutu.update((eski) => ({ ...eski, durum: 'yukleniyor' }));
    // Has to be made before the request goes out; it is stored in the box with the answer, ready
    // for the update that follows.
    const guncelle = arayaGirenler();
    const cevap = await apiGet<ApiCevabi & { gonderiler?: Partial<Okur>[] | null }>({
      url: 'okurTakipOnerileri',
      data: { id: okur?.id || 0, limit: 20 },
      noMesaj: 1,
    });
    kutu.set({
      durum: cevap.bilgi ? 'dolu' : 'hata',
      liste: doluOgeler(cevap.gonderiler),
      guncelle,
    });
    kutu.update(guncelOneriler);
  });
  useEffect(() => {
    if (isOnEkran) void yukle();
  }, [isOnEkran, yukle]);
  // What changed while the row was away.
  useEffect(() => kutu.update(guncelOneriler), [kutu]);
  useGetDataDegisimler(([turu]) => {
    // Changes to other kinds of records leave the box alone.
    if (turu === 'okur') kutu.update(guncelOneriler);
  });

  // A failed load removes the strip altogether instead of showing an error.
  if (durum === 'hata') return null;
  if (durum === 'bekliyor') return <Kap className="h-10 rounded-2 bg-gri mh-4 mv-2" />;
  const yukleniyorMu = durum === 'yukleniyor';
  return (
    <IcerikWidgetYatay
      baslik={okurTakipOnerileri}
      baslikOnPress={okur?.id ? takipler({ okur, turu: 'oneriler' }) : okurlar}
      liste={yukleniyorMu ? bekleyenler : liste}
      turu={yukleniyorMu ? 'okurlar-loading' : 'okurlar'}
      isOnEkran={isOnEkran}
    />
  );
}
