import { useMemo } from 'react';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

/** The card's link to the post's page. */
export function useGonderiKartLinki(gonderi: Gonderi): LinkNesnesi {
  const gonderiLinki = useLinkGonderi();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  return useMemo(() => {
    const onPressEk = () => etkilesimEkle({ gonderi, turu: 'gonderiDetay' });
    // The record is copied at the press: most posts are never opened.
    return { onPress: () => gonderiLinki({ gonderi, sade: true, onPressEk }).onPress() };
  }, [gonderi, gonderiLinki, etkilesimEkle]);
}
