import { type RefObject, useState } from 'react';
import { nu } from '../../../base/nu';
import { useIsMounted } from '../../../base/useIsMounted';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useNativeSetNavParams } from '../../../links/page/useNativeSetNavParams';
import type { ListeIslemleri } from '../../../lists/listeTurleri';

/** The order of a post's comments: the page keeps it in its address, a sheet for itself. */
export function useGonderiDetaySirala(listIslemRef: RefObject<Partial<ListeIslemleri> | null>) {
  const { isMenuIci } = useAcilirMenuIsIc();
  const [menuSirala, setMenuSirala] = useState('0');
  const params = useGetParamsV2<{ sirala: string }>('gonderi/[id]');
  const setParams = useNativeSetNavParams();
  const gosterildiMi = useIsMounted();
  const sirala = isMenuIci ? menuSirala : params.sirala || '0';

  /** Reads the comments anew in an order, also when it is the same. */
  const setSirala = (yeni: number) => {
    if (!gosterildiMi.current) return;
    const liste = listIslemRef.current;
    // The rows stay until the new ones are here: a failure must not take them away.
    if (nu(sirala) === yeni) liste?.listeSifirla?.(liste.getData?.());
    else if (isMenuIci) setMenuSirala(String(yeni));
    // On the page's own screen: the reader may have gone on to another.
    else setParams({ sirala: String(yeni), oku: undefined });
  };
  return { sirala, setSirala };
}
