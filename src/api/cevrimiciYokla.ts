/*
 * Runs a timer that, while the app is active and onlineManager says offline, fetches a JSON
 * address and reports the result back; it also passes the app state to focusManager.
 */
import { focusManager, onlineManager } from '@tanstack/react-query';
import { ayarlar } from '../base/config/ayarlar';
import { appStateBox } from '../state/appStateBox';

const ARALIK = 2000;
const SURE_SINIRI = 15_000;

async function cevrimiciMi() {
  const kesici = new AbortController();
  const sure = setTimeout(() => kesici.abort(), SURE_SINIRI);
  try {
    const cevap = await fetch(ayarlar.cevrimiciUrl, { cache: 'no-store', signal: kesici.signal });
    // A page that is not JSON throws here and counts as offline, like a timeout.
    return !!(await cevap.json())?.version;
  } catch {
    return false;
  } finally {
    clearTimeout(sure);
  }
}

/** While the request cache counts the app as offline, asks an outside address whether it still is. */
export function cevrimiciYoklamayiBaslat() {
  let suruyorMu = false;
  appStateBox.subscribe((acik) => focusManager.setFocused(acik));
  return setInterval(async () => {
    // A check may last 15 seconds and the timer fires every 2, so ticks are skipped while one
    // runs.
    if (suruyorMu || !appStateBox.get() || onlineManager.isOnline()) return;
    suruyorMu = true;
    onlineManager.setOnline(await cevrimiciMi());
    suruyorMu = false;
  }, ARALIK);
}
