import { useRef } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useStateRef } from '../base/useStateRef';

type Istek = { timeOut?: number; onTekTiklandi?: () => void; onCiftTiklandi?: () => void };

/** Tells a double tap from a single one. */
export function useCiftPress({ timeOut = 400, onTekTiklandi, onCiftTiklandi }: Istek) {
  const [bekliyor, setBekliyor, sayac] = useStateRef(false);
  const zamanlayici = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tek = useNonReactiveCallback(() => onTekTiklandi?.());
  const basildi = useNonReactiveCallback(() => {
    if (!onCiftTiklandi) return tek();
    if (bekliyor.current) {
      clearTimeout(zamanlayici.current);
      onCiftTiklandi();
      setBekliyor(false);
      return;
    }
    setBekliyor(true);
    zamanlayici.current = setTimeout(() => {
      setBekliyor(false);
      tek();
    }, timeOut);
  });
  return [basildi, bekliyor, sayac] as const;
}
