import { useEffect, useRef } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { VideoOynatici } from '../../device/picture/videoOynaticiTuru';
import { useAppFocus } from '../../state/useAppFocus';

type Istek = {
  oynatici: VideoOynatici;
  playing: boolean;
  muted: boolean;
  hataMi: boolean;
  kontrolleriGoster: boolean;
};

/** A video that stopped this shortly before the app went away was stopped by the phone, in milliseconds. */
const TELEFON_DURDURDU = 500;

/** Plays, pauses and mutes as asked. While the phone's own buttons show, what the reader does with them holds. */
export function useVideoKomutlari({ oynatici, playing, muted, hataMi, kontrolleriGoster }: Istek) {
  const onPlanda = useAppFocus();
  const oynuyor = useRef({ simdi: playing, degisti: 0 });
  const giderken = useRef(playing);

  const oynat = useNonReactiveCallback((istenen: boolean) => {
    if (hataMi) return;
    if (istenen && onPlanda) oynatici.play();
    else oynatici.pause();
  });
  const sesiAyarla = useNonReactiveCallback((istenen: boolean) => {
    if (!hataMi) oynatici.muted = istenen;
  });
  useEffect(() => sesiAyarla(muted), [muted, sesiAyarla]);
  useEffect(() => oynat(playing), [playing, oynat]);

  const onPlanDegisti = useNonReactiveCallback(() => {
    if (onPlanda) return oynat(kontrolleriGoster ? giderken.current : playing);
    const { simdi, degisti } = oynuyor.current;
    giderken.current = simdi || Date.now() - degisti < TELEFON_DURDURDU;
    oynat(false);
  });
  const ilkMi = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the app comes and goes
  useEffect(() => {
    if (ilkMi.current) ilkMi.current = false;
    else onPlanDegisti();
  }, [onPlanda, onPlanDegisti]);

  return {
    onOynuyor: (simdi: boolean) => {
      oynuyor.current = { simdi, degisti: Date.now() };
    },
    /** The phone may have forgotten what was asked before it could play. */
    tekrarla: () => {
      if (kontrolleriGoster) return;
      sesiAyarla(muted);
      oynat(playing);
    },
  };
}
