import { derlemeBilgileri } from '../config/derlemeBilgileri';
import { consoleLog } from './consoleLog';
import { logEtiketi, logZamani } from './logEtiketi';

/** A logger for code outside views. Once called with "_force" first, it stays on. */
export function logSsr(etiket: string, acik = false) {
  const baslik = logEtiketi(etiket);
  let acikMi = acik;
  return (...degerler: unknown[]) => {
    if (!derlemeBilgileri.beta) return;
    if (degerler[0] === '_force') acikMi = true;
    if (acikMi) consoleLog(`SSR[${logZamani()}]`, baslik, ...degerler);
  };
}
