import { useMemo, useState } from 'react';
import type { GonderiResmi } from '../../../records/gonderi';
import { useOrtaGenislik } from '../../../style/getOrtaGenislik';
import { getWindowSize } from '../../../style/getWindowSize';
import { gonderiResimDizisi } from './gonderiResimDizisi';

/** The photos of a post, sized for the window in which they were first drawn. */
export function useGonderiResimlerDizi({ resimler }: { resimler: GonderiResmi[] }) {
  const ortaGenislik = useOrtaGenislik();
  const [pencere] = useState(() => {
    const { width, height } = getWindowSize('useGonderiResimlerDizi');
    return { ortaGenislik, genislik: width, yukseklik: height };
  });
  return useMemo(
    () => ({ ...gonderiResimDizisi(resimler, pencere), itemClassName: 'flex-center' }),
    [resimler, pencere],
  );
}
