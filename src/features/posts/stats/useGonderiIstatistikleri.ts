/*
 * Requests the figures when the component mounts and gives them out as lists that are ready to
 * draw. A ref blocks parallel requests, while the reply is kept in state and merged over what was
 * there.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import type { GonderiIstatistikCevabi } from './istatistikKaydi';

/** Reads the figures of a post, or of all posts of a reader, once. */
export function useGonderiIstatistikleri(id: Sayi, turu: string) {
  const apiGet = useApiGetObj();
  const [veri, setVeri] = useState<GonderiIstatistikCevabi>();
  const suruyor = useRef(false);
  const yukle = useNonReactiveCallback(async () => {
    // A ref is used because it changes at once, without waiting for a render as state would. Rows
    // that are already there also end the call.
    if (suruyor.current || doluOgeler(veri?.seoGruplari).length) return;
    suruyor.current = true;
    const cevap = await apiGet<GonderiIstatistikCevabi>({
      url: 'gonderiIstatistikleri',
      data: { id, turu },
    });
    suruyor.current = false;
    // Fields that a later reply leaves out keep their earlier value. Even a reply without figures
    // makes `veri` an object, so `loaded` then turns true with empty lists.
    setVeri((eski) => ({ ...eski, ...cevap }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other fields ask again
  useEffect(() => void yukle(), [id, turu, yukle]);
  return {
    loaded: !!veri,
    kutular: doluOgeler(veri?.buyukSeoGruplari),
    satirlar: doluOgeler(veri?.seoGruplari),
    sayilar: doluOgeler(veri?.butunSayilar),
    reklamlar: doluOgeler(veri?.reklamlar),
    reklamOlustur: !!nu(veri?.reklamOlustur),
  };
}
