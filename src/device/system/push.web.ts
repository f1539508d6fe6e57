import { kaydet, onizlemeCihazi } from './kayit.web';
import type { Push } from './pushTuru';

/** The preview allows everything; `window.__device.bildirim` is a tap on a notification. */
export const push: Push = {
  cihazMi: true,
  izinVarMi: async () => true,
  izinAl: async () => true,
  kanalKur: async (kanal) => kaydet('push', 'kanalKur', kanal.id),
  jetonAl: async () => 'onizleme-jetonu',
  dokunmalariDinle(islem) {
    onizlemeCihazi.bildirim = islem;
    return () => {
      if (onizlemeCihazi.bildirim === islem) onizlemeCihazi.bildirim = undefined;
    };
  },
};
