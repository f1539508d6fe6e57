import { useRef, useState } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';

/**
 * What a sheet needs from the service, asked for when it first opens. `cek` gives nothing when no reply came: the next
 * opening then asks again.
 */
export function useAcilincaCek<T extends object>(cek: (eski?: T) => Promise<T | undefined>) {
  const [veri, setVeri] = useState<T>();
  const [cekilis, setCekilis] = useState(0);
  const [loading, setLoading] = useState(false);
  const soruldu = useRef(false);

  const yenile = useNonReactiveCallback(async () => {
    soruldu.current = true;
    setLoading(true);
    const simdi = Date.now();
    const gelen = await cek(veri);
    if (gelen) {
      setVeri(gelen);
      setCekilis(simdi);
    } else soruldu.current = !!veri;
    setLoading(false);
  });
  const acildi = useNonReactiveCallback(() => {
    if (!soruldu.current) void yenile();
  });
  const degistir = (yeni: Partial<T>) => setVeri((eski) => ({ ...eski, ...yeni }) as T);
  return {
    veri,
    /** When it was asked for. */
    cekilis,
    loading,
    acildi,
    yenile,
    degistir,
  };
}
