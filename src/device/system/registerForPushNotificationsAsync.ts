/*
 * Gets the push token in a fixed order: device, channel, permission, token. A failure that ends
 * the attempt comes back as an object with hata, so callers tell it from a token by its type.
 */
import { ayarlar } from '../../base/config/ayarlar';
import { androidBildirimKanaliVarMi } from '../../base/config/ortakDegiskenler';
import { push } from './push';

const kanal = {
  id: 'default',
  name: 'Bütün bildirimler',
  // Milliseconds: no delay, on, off, on.
  titresim: [0, 250, 250, 250],
  isik: '#FF231F7C',
};

/** The phone's address for notifications, or why it has none. */
export async function registerForPushNotificationsAsync(): Promise<string | { hata: string }> {
  if (!push.cihazMi) return { hata: 'Bu bir device değil.' };
  // The channel must come before the permission request; if it fails, the rest still runs.
  if (androidBildirimKanaliVarMi) await push.kanalKur(kanal).catch(() => {});
  // A request that rejects counts as a refusal.
  if (!(await push.izinAl().catch(() => false))) return { hata: 'İzin verilmedi.' };
  try {
    return await push.jetonAl(ayarlar.pushProjesi);
  } catch (hata) {
    return {
      hata: `The push token could not be had: ${hata instanceof Error ? hata.message : hata}`,
    };
  }
}
