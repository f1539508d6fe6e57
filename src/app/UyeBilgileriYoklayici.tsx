/*
 * Polls the member's record and hands each new result to the shared member state. It also lends
 * its refresh and update functions through uyeYoklayici.current while it is mounted.
 */
import { useEffect } from 'react';
import { useIstekGetCache } from '../api/useIstekGetCache';
import type { UyeBilgileri } from '../state/uyeBilgileri';
import { uyeCevabiniIsle, uyeYoklayici } from '../state/uyeKutusu';

const SAYFA = 'v2/hesap/uye-bilgileri';
/**
 * The poll repeats after 20 s, and goes on after a failed request too.
 */
const ayarlar = { disableAutoRevalidate: true, intervalSn: 20, hatadaDaYokla: true };

/** Reads the signed-in member for the whole app, so that fifty cards send one request. */
export function UyeBilgileriYoklayici() {
  const { sonuc, yenile, guncelle } = useIstekGetCache<{ uye?: UyeBilgileri }>(
    SAYFA,
    undefined,
    ayarlar,
  );

  useEffect(() => uyeCevabiniIsle(sonuc), [sonuc]);

  useEffect(() => {
    const yoklayici = { yenile, guncelle };
    uyeYoklayici.current = yoklayici;
    return () => {
      // A newer poller may already have put its own functions here, so a cleanup removes only
      // those it set itself.
      if (uyeYoklayici.current === yoklayici) uyeYoklayici.current = undefined;
    };
  }, [yenile, guncelle]);
  return null;
}
