import { useRef, useState } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import type { GonderiIslemRef } from './GonderiIslemRef';

const CIFT_SURESI = 400;
const KALP_SURESI = 1250;

/** Two taps like a post and show a heart; a single one does nothing and draws nothing. */
export function useCiftBegen(gonderiId: Sayi, gonderiIslemRef: GonderiIslemRef) {
  // It comes as text in one reply, as a number in another.
  const id = String(gonderiId);
  const sonBasma = useRef({ id, an: 0 });
  // A list hands the card to another post: the heart stays with the one that was tapped.
  const [kalp, setKalp] = useState<{ id: string; sira: number }>();

  const ciftTiklandi = useNonReactiveCallback(() => {
    const islemler = gonderiIslemRef.current;
    if (islemler && !islemler.begenildi) islemler.begenOnPressCift?.();
    setKalp((eski) => ({ id, sira: (eski?.sira ?? 0) + 1 }));
    setTimeout(() => setKalp(undefined), KALP_SURESI);
  });
  const basildi = useNonReactiveCallback(() => {
    const { id: oncekiId, an } = sonBasma.current;
    const simdi = Date.now();
    const ciftMi = oncekiId === id && simdi - an < CIFT_SURESI;
    sonBasma.current = { id, an: ciftMi ? 0 : simdi };
    if (ciftMi) ciftTiklandi();
  });
  return { basildi, ciftTiklandi, kalpSirasi: kalp && kalp.id === id ? kalp.sira : 0 };
}
