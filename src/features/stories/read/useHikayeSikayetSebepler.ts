/*
 * Loads the report reasons when the component using it appears, and hands out the list, a loading
 * flag and `yukle` for another try. The caller recognises a failed load by `loading` being false
 * while `sebepler` is missing.
 */
import { useEffect, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';

export type HikayeSikayetSebebi = { id: Sayi; baslik?: string; aciklama?: string };

type Sonuc = { sebepler?: HikayeSikayetSebebi[] | null };

/** What a story or a chapter can be reported for; nothing when that did not come. */
export function useHikayeSikayetSebepler() {
  const istekGet = useIstekGet();
  const [durum, setDurum] = useState<{ sebepler?: HikayeSikayetSebebi[]; loading: boolean }>({
    loading: true,
  });
  const yukle = useNonReactiveCallback(async () => {
    // Replaces the whole state, so the earlier reasons are gone while the new load runs.
    setDurum({ loading: true });
    const { _sonuc } = await istekGet<Sonuc>('v2/hikayeler/sikayetSebepleri');
    setDurum({ sebepler: _sonuc && doluOgeler(_sonuc.sebepler), loading: false });
  });
  // `void` drops the promise, because an effect may return only a cleanup function or nothing.
  useEffect(() => void yukle(), [yukle]);
  return { ...durum, yukle };
}
