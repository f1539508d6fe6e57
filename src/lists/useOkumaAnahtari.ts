import { useMemo, useState } from 'react';
import type { ListeSatiri } from './listeTurleri';

type Anahtar = (satir: ListeSatiri, sira: number) => string;

/**
 * Keys for a list that keeps the first row in sight where it is, found by its key, when rows above it change their
 * height. To another place among the rows it must not be followed: in another order the keys are new.
 */
export function useOkumaAnahtari(satirlar: ListeSatiri[] | undefined, anahtar: Anahtar): Anahtar {
  // Compared while drawing: the rows and their keys belong together.
  'use no memo';
  const [son] = useState<{ satirlar?: ListeSatiri[]; okuma: number }>({ okuma: 0 });
  // An empty list only stands between two readings.
  if (satirlar?.length && satirlar !== son.satirlar) {
    const tasindiMi = son.satirlar?.some((eski, sira) => {
      const yeni = satirlar[sira];
      return !!yeni && yeni !== eski && anahtar(yeni, sira) !== anahtar(eski, sira);
    });
    if (tasindiMi) son.okuma++;
    son.satirlar = satirlar;
  }
  const { okuma } = son;
  return useMemo(() => (satir, sira) => `${okuma} ${anahtar(satir, sira)}`, [okuma, anahtar]);
}
