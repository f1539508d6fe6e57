/*
 * Keeps the newest value and one timer in an object that outlasts drawings; changing it redraws
 * nothing.
 */
import { useEffect, useState } from 'react';
import { useNonReactiveCallback } from './useNonReactiveCallback';

/** Passes reports on at most once in `aralik` ms; the last one always arrives. */
export function useSeyrekBildirim(bildir: ((deger: number) => void) | undefined, aralik: number) {
  const ilet = useNonReactiveCallback((deger: number) => bildir?.(deger));
  const [durum] = useState<{
    son: number;
    deger: number;
    bekleyen?: ReturnType<typeof setTimeout>;
  }>({ son: 0, deger: 0 });
  // Without this a waiting timer would still report after the view is gone.
  useEffect(() => () => clearTimeout(durum.bekleyen), [durum]);
  return useNonReactiveCallback((deger: number) => {
    durum.deger = deger;
    // The waiting timer reads `durum.deger` when it fires, so storing the value is enough.
    if (durum.bekleyen !== undefined) return;
    const gonder = () => {
      durum.bekleyen = undefined;
      durum.son = Date.now();
      ilet(durum.deger);
    };
    // With `aralik` 1000 and the last report 300 ms ago, 700 ms remain. At first `son` is 0, so
    // the first report goes out at once.
    const kalan = durum.son + aralik - Date.now();
    if (kalan <= 0) gonder();
    else durum.bekleyen = setTimeout(gonder, kalan);
  });
}
