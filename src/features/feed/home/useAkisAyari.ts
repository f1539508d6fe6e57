import { useEffect, useState } from 'react';
import { sayisi } from '../../../base/sayisi';
import { useUyeSec } from '../../../state/useUyeBilgileri';

const EN_UZUN_BEKLEME = 1000;

/**
 * When to ask for the feed, and when to start it over: `degisim` follows the member's setting for books. After a login
 * the member's record is still on its way. A slow one is not waited for, and replaces no feed that is being read by then.
 */
export function useAkisAyari() {
  const ayar = useUyeSec(({ uye, ziyaretciMi }) =>
    uye.id || ziyaretciMi ? sayisi(uye.akisKitapAyari) : undefined,
  );
  const yoldaMi = useUyeSec(({ isLoading }) => isLoading);
  const [bilinen, setBilinen] = useState(ayar);
  const [degisim, setDegisim] = useState(0);
  const [yeterMi, setYeterMi] = useState(false);
  if (ayar !== undefined && ayar !== bilinen) {
    setBilinen(ayar);
    if (bilinen !== undefined) setDegisim(degisim + 1);
  }
  const bekle = bilinen === undefined && !yeterMi;
  useEffect(() => {
    if (!bekle) return;
    const bekleyen = setTimeout(() => setYeterMi(true), yoldaMi ? EN_UZUN_BEKLEME : 0);
    return () => clearTimeout(bekleyen);
  }, [bekle, yoldaMi]);
  return { bekle, degisim };
}
