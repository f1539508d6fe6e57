import { useEffect, useRef } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { type IletiTaslagi, iletiTaslagi } from './iletiTaslagi';

const BEKLEME = 400;

/** Keeps what is written on the phone until it is sent, if it is known who writes. */
export function useIletiTaslagi(uyeId: Sayi | undefined, taslak: IletiTaslagi) {
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const vazgec = useNonReactiveCallback(() => {
    clearTimeout(bekleyen.current);
    bekleyen.current = undefined;
  });
  const yaz = useNonReactiveCallback(() => {
    vazgec();
    if (uyeId !== undefined) iletiTaslagi.yaz(uyeId, taslak);
  });
  const { baslik, ileti, konuId } = taslak;
  useEffectOnlyUpdate(() => {
    vazgec();
    bekleyen.current = setTimeout(yaz, BEKLEME);
  }, [baslik, ileti, konuId]);
  useEffect(
    () => () => {
      if (bekleyen.current) yaz();
    },
    [yaz],
  );
  /** The post has been sent. */
  return useNonReactiveCallback(() => {
    vazgec();
    if (uyeId !== undefined) iletiTaslagi.sil(uyeId);
  });
}
