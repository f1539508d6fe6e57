import { useEffect, useRef, useState } from 'react';
import { degisimGonderiGenel } from '../../../api/degisimler';
import { useApiGet } from '../../../api/useApiGet';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { useIlkEffect } from '../../../base/etkiler';
import { gidenlerBitince } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';

type Sonuc = { sene?: Sayi; gonderi?: Gonderi; hataMi?: boolean };

const gorunen = ({ gonderi }: Sonuc) => (gonderi?.gizleRender ? undefined : gonderi);

/** The post of the member's goal for a year; none when the year has no goal. */
export function useSeneGonderisi(sene?: Sayi) {
  const apiGet = useApiGet();
  const [sonuc, setSonuc] = useState<Sonuc>({});
  const sonIstek = useRef(0);

  const gonderiYukle = useNonReactiveCallback(async () => {
    if (!nu(sene)) return;
    sonIstek.current++;
    const no = sonIstek.current;
    // A goal stays in sight while it is asked for again.
    const kalan = (eski: Sonuc) => (eski.sene === sene && gorunen(eski) ? eski : undefined);
    setSonuc((eski) => kalan(eski) ?? {});
    const { hata, gonderi } = await apiGet('okuma-hedefleri/sene-detay', { sene });
    // Another year has been chosen since.
    if (no !== sonIstek.current) return;
    setSonuc((eski) =>
      hata
        ? (kalan(eski) ?? { sene, hataMi: true })
        : { sene, gonderi: gonderi as Gonderi | undefined },
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each chosen year loads its post
  useEffect(() => void gonderiYukle(), [sene, gonderiYukle]);
  useIlkEffect(() => {
    // Set from this page before it was left: the service may not know of it yet.
    void gidenlerBitince('okumaHedefiKaydet')?.then(gonderiYukle);
  });

  useGetDataDegisimler(([yeniTuru, yeniItem]) =>
    setSonuc((eski) => {
      if (!eski.gonderi) return eski;
      const [oldu, yeni] = degisimGonderiGenel({
        yeniTuru,
        yeniItem,
        mevcutGonderi: eski.gonderi,
      });
      return oldu ? { ...eski, gonderi: yeni as Gonderi } : eski;
    }),
  );
  return {
    gonderi: gorunen(sonuc),
    hataMi: !!sonuc.hataMi,
    altLoading: !!nu(sene) && sonuc.sene !== sene,
    gonderiYukle,
  };
}
