/*
 * Holds back the first tap for timeOut ms to see whether a second follows. The ref holds the
 * waiting timer, and its being set is what makes the next tap a double one.
 */
import { useRef } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';

type Istek = { timeOut?: number; onTekTiklandi?: () => void; onCiftTiklandi?: () => void };

/** Tells a double tap from a single one. */
export function useCiftPress({ timeOut = 400, onTekTiklandi, onCiftTiklandi }: Istek) {
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tek = useNonReactiveCallback(() => onTekTiklandi?.());
  return useNonReactiveCallback(() => {
    if (!onCiftTiklandi) return tek();
    if (bekleyen.current !== undefined) {
      clearTimeout(bekleyen.current);
      // Emptying the ref ends the pair, so a third quick tap starts a new wait instead of counting
      // as another double.
      bekleyen.current = undefined;
      return onCiftTiklandi();
    }
    bekleyen.current = setTimeout(() => {
      bekleyen.current = undefined;
      tek();
    }, timeOut);
  });
}
