import { useMemo } from 'react';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import type { GonderiEtkilesimTuru } from '../reports/raporlar';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

/** Whether the screen shows whole texts, and what presses in a post's text do. */
export function useGonderiMetniProps(gonderi: Gonderi) {
  const tamMi = !!nu(useGetParamsV2<{ oku: string }>('gonderi/[id]').oku);
  const gonderiLinki = useLinkGonderi();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const bildir = useNonReactiveCallback((turu: GonderiEtkilesimTuru) =>
    etkilesimEkle({ gonderi, turu }),
  );
  const tamaminiOku = useNonReactiveCallback(() => {
    bildir('metinDevaminiOku');
    bildir('gonderiDetay');
    gonderiLinki({ gonderi, tamaminiOku: 1 }).onPress();
  });
  // A like brings a new record: the text, which is costly to draw, stays.
  const basmalar = useMemo(
    () => ({
      onPressLink: () => bildir('baglantiTiklandi'),
      onDahaFazla: () => bildir('metinDahaFazla'),
      onTamaminiOku: tamaminiOku,
    }),
    [bildir, tamaminiOku],
  );
  return { tamMi, basmalar };
}
