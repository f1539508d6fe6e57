import { useEffect, useRef } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';

/** Runs the last of a row of calls once they have stopped coming. */
export function useTriger(ms = 400) {
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const vazgec = useNonReactiveCallback(() => clearTimeout(bekleyen.current));
  const baslat = useNonReactiveCallback((calistir: () => void, hemen = false) => {
    clearTimeout(bekleyen.current);
    bekleyen.current = setTimeout(calistir, hemen ? 1 : ms);
  });
  useEffect(() => vazgec, [vazgec]);
  return [baslat, vazgec] as const;
}
