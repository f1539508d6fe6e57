/*
 * Fetches the push token, the sign-in token and the device code after the first drawing and
 * returns them as state.
 */
import { useEffect, useState } from 'react';
import { cerezCek } from '../../../base/cerez';
import { config } from '../../../base/config/config';
import { registerForPushNotificationsAsync } from '../../../device/system/registerForPushNotificationsAsync';

/** What the phone keeps to be known by, read once. */
export function useCihazJetonlari() {
  // Holds text or an error object, so callers must check the type before using it.
  const [push, setPush] = useState<string | { hata: string }>('');
  const [giris, setGiris] = useState('');
  const [cihazKodu, setCihazKodu] = useState('');
  // The three reads run side by side, and a slow one doesn't delay the others.
  useEffect(() => {
    registerForPushNotificationsAsync().then(setPush);
    cerezCek(config.cerezHesapJetonKey).then((deger) => setGiris(deger ?? ''));
    cerezCek(config.cerezCihazKoduKey).then((deger) => setCihazKodu(deger ?? ''));
  }, []);
  return { push, giris, cihazKodu };
}
