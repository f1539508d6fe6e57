import { useEffect } from 'react';
import { reklamAgi } from '../../device/system/reklamAgi';
import {
  useGetIlkDisReklamIstek,
  useSetReklamKisisel,
  useSetReklamSDKLoaded,
} from '../../state/reklamDurumu';

const GECIKME = 500;

/** A form that fails keeps nobody from the app, and no banner waits for it. */
async function rizaAl() {
  try {
    const { formVarMi, durum } = await reklamAgi.rizayiGuncelle();
    if (formVarMi && durum === 'REQUIRED') await reklamAgi.rizaFormunuGoster();
  } catch {}
}

/** Starts the ad network once a banner has asked for it, and again for whoever signs in. */
export function useNativeReklamAyarla() {
  const istendiMi = useGetIlkDisReklamIstek();
  const setKisisel = useSetReklamKisisel();
  const setYuklendi = useSetReklamSDKLoaded();
  useEffect(() => {
    if (!istendiMi) return;
    void (async () => {
      await reklamAgi.baslat().catch(() => false);
      await rizaAl();
      setTimeout(() => setYuklendi(true), GECIKME);
      const { kisisel } = await reklamAgi.rizaTercihleri();
      setKisisel(kisisel !== false);
    })().catch(() => {});
  }, [istendiMi, setKisisel, setYuklendi]);
}
