import { useEffect, useRef, useState } from 'react';
import { degisimGonderiGenel } from '../../../api/degisimler';
import { useApiGet } from '../../../api/useApiGet';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';

/** The post of the member's goal for a year; none when the year has no goal. */
export function useSeneGonderisi(sene?: Sayi) {
  const apiGet = useApiGet();
  const [gonderi, setGonderi] = useState<Gonderi>();
  const [altLoading, setAltLoading] = useState(false);
  const [istenenSene, setIstenenSene] = useState<Sayi>();
  const sonIstek = useRef(0);

  const gonderiYukle = useNonReactiveCallback(async () => {
    if (!nu(sene)) return;
    sonIstek.current++;
    const no = sonIstek.current;
    setIstenenSene(sene);
    setAltLoading(true);
    setGonderi(undefined);
    const cevap = await apiGet('okuma-hedefleri/sene-detay', { sene });
    // Another year has been chosen since.
    if (no !== sonIstek.current) return;
    if (cevap.gonderi) setGonderi(cevap.gonderi as Gonderi);
    setAltLoading(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each chosen year loads its post
  useEffect(() => void gonderiYukle(), [sene, gonderiYukle]);

  useGetDataDegisimler(([yeniTuru, yeniItem]) =>
    setGonderi((mevcutGonderi) => {
      if (!mevcutGonderi) return mevcutGonderi;
      const [oldu, yeni] = degisimGonderiGenel({ yeniTuru, yeniItem, mevcutGonderi });
      return oldu ? (yeni as Gonderi) : mevcutGonderi;
    }),
  );
  // Nothing of the last year shows for the moment before the request of a new one begins.
  const yukleniyor = altLoading || (!!nu(sene) && istenenSene !== sene);
  return { gonderi, altLoading: yukleniyor, gonderiYukle };
}
