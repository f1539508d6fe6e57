import { useEffect, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { doluOgeler } from '../../../base/doluOgeler';
import type { Sayi } from '../../../records/degerler';

export type HikayeSikayetSebebi = { id: Sayi; baslik?: string; aciklama?: string };

type Sonuc = { sebepler?: HikayeSikayetSebebi[] | null };

/** What a story or a chapter can be reported for. */
export function useHikayeSikayetSebepler() {
  const istekGet = useIstekGet();
  const [durum, setDurum] = useState({ sebepler: [] as HikayeSikayetSebebi[], loading: true });
  useEffect(() => {
    istekGet<Sonuc>('v2/hikayeler/sikayetSebepleri').then(({ _sonuc }) =>
      setDurum({ sebepler: doluOgeler(_sonuc?.sebepler), loading: false }),
    );
  }, [istekGet]);
  return durum;
}
