/*
 * Counts the seconds since bas and reports them at a fixed interval, and once more when the app
 * goes to the background. An accepted report moves bas forward; after any other reply it stays, so
 * the next report covers the same seconds again. Coming to the foreground sets bas to the present.
 */
import { useEffect, useRef } from 'react';
import { useIstekPost } from '../api/useIstekPost';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { useLog } from '../base/log/useLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useAppFocus } from '../state/useAppFocus';
import { useUyeAnaYetki } from '../state/useUyeBilgileri';

const ARALIK = derlemeBilgileri.beta ? 10_000 : 30_000;

/** Reports the time that the app spends in the foreground. */
export function UyeGunlukKullanimEkle() {
  const onPlanda = useAppFocus();
  const anaYetki = useUyeAnaYetki();
  const istekPost = useIstekPost();
  const log = useLog('gunlukKullanim', false);
  const bas = useRef(Date.now());
  const suruyorMu = useRef(false);

  const bildir = useNonReactiveCallback(async (kaynak: string) => {
    const simdi = Date.now();
    const saniye = Math.floor((simdi - bas.current) / 1000);
    if (suruyorMu.current) return log('Kullanim ekleme islemi zaten devam ediyor');
    // This also drops the call made when the component mounts in the background, where no time has
    // been counted yet.
    if (saniye < 1) return log('1 saniyeden az surede kullanim ekleme yapildi');
    // A ref takes effect at once, without a render, so a second call during the request cannot
    // send the same seconds again.
    suruyorMu.current = true;
    const params =
      anaYetki || derlemeBilgileri.beta ? { _saniye: saniye, _kaynak: kaynak } : undefined;
    const cevap = await istekPost<{ tamam?: unknown }>(
      'v2/uyeler/diger/gunlukKullanimEkle',
      { saniye },
      { params, noMesaj: true, noHataMesaji: true },
    );
    suruyorMu.current = false;
    // The app may have left and come back meanwhile: that time has started anew.
    if (cevap._sonuc?.tamam) bas.current = Math.max(bas.current, simdi);
  });

  useEffect(() => {
    // The interval has been cleared by the cleanup before this last report goes out.
    if (!onPlanda) {
      bildir('appFocus false');
      return;
    }
    bas.current = Date.now();
    const zamanlayici = setInterval(() => bildir('interval'), ARALIK);
    return () => clearInterval(zamanlayici);
  }, [onPlanda, bildir]);
  return null;
}
