/*
 * Saves a post draft after a pause in typing and returns a function that deletes the saved copy.
 */
import { useEffect, useRef } from 'react';
import { useEffectOnlyUpdate } from '../../../base/etkiler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { IletiTaslagi, IletiTaslaklari } from './iletiTaslagi';

/**
 * Milliseconds of quiet before a write: changes at 0, 100 and 300 lead to one write at about 700.
 */
const BEKLEME = 400;

/** Keeps what is written on the phone until it is sent. */
export function useIletiTaslagi(
  acik: boolean,
  taslak: IletiTaslagi,
  saklanan: IletiTaslaklari['yeni'],
) {
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const vazgec = useNonReactiveCallback(() => {
    clearTimeout(bekleyen.current);
    bekleyen.current = undefined;
  });
  const yaz = useNonReactiveCallback(() => {
    vazgec();
    saklanan.yaz(taslak);
  });
  const { baslik, ileti, konuId } = taslak;
  useEffectOnlyUpdate(() => {
    if (!acik) return;
    vazgec();
    bekleyen.current = setTimeout(yaz, BEKLEME);
  }, [baslik, ileti, konuId]);
  useEffect(
    () => () => {
      // Writes at once what is still waiting at unmount, or the last words would be lost.
      if (bekleyen.current) yaz();
    },
    [yaz],
  );
  /** The post has been sent. */
  return useNonReactiveCallback(() => {
    // The waiting write is cancelled first, or it would bring the deleted draft back.
    vazgec();
    saklanan.sil();
  });
}
