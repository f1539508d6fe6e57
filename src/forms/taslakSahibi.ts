import { nu } from '../base/nu';
import type { Sayi } from '../records/degerler';
import { sessionManager } from '../state/sessionManager';
import { uyeKutusu } from '../state/uyeKutusu';

/** Waits, if the phone doesn't know, for the first answer to who is signed in. */
const ilkUyeId = () =>
  new Promise<Sayi>((coz) => {
    const bak = () => {
      const { uye, ziyaretciMi } = uyeKutusu.get();
      if (!nu(uye.id) && !ziyaretciMi) return;
      birak();
      coz(uye.id);
    };
    const birak = uyeKutusu.subscribe(bak);
    bak();
  });

/** The member whose drafts are asked for. A form may open with the app, before the service has said who it is. */
export async function taslakSahibi(): Promise<Sayi> {
  return (await sessionManager.isGirisVar()) ? ilkUyeId() : '';
}
