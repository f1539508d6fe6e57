import { useRef, useState } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';

/**
 * What a sheet needs from the service, asked for when it first opens. `cek` gives nothing when no reply came: the next
 * opening then asks again.
 */
export function useAcilincaCek<T extends object>(cek: () => Promise<T | undefined>) {
  const [veri, setVeri] = useState<T>();
  const [loading, setLoading] = useState(false);
  const soruldu = useRef(false);

  const yenile = useNonReactiveCallback(async () => {
    soruldu.current = true;
    setLoading(true);
    const gelen = await cek();
    if (gelen) setVeri(gelen);
    else soruldu.current = !!veri;
    setLoading(false);
  });
  const acildi = useNonReactiveCallback(() => {
    if (!soruldu.current) void yenile();
  });
  const degistir = (yeni: Partial<T>) => setVeri((eski) => ({ ...eski, ...yeni }) as T);
  return { veri, loading, acildi, yenile, degistir };
}
