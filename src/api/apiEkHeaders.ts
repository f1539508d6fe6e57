/*
 * Builds the headers that go out with a request: a fixed pair for form-encoded calls, and a set
 * made for each call from what the session manager holds once it is ready.
 */
import { config } from '../base/config/config';
import { consoleLog } from '../base/log/consoleLog';
import { sessionManager } from '../state/sessionManager';

export const istemciHeaders = {
  Accept: 'application/json',
  'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8',
};

/** Waits until the stored sign-in has been read: no request leaves before that. */
export async function getApiEkHeaders(
  apiV2 = false,
  oturumKodu: () => string | null = sessionManager.getOturumKodu,
): Promise<Record<string, string>> {
  if (!sessionManager.isReady()) {
    consoleLog('SessionManage2r hazır olana kadar bekle');
    await sessionManager.ready();
  }
  // A missing code becomes an empty string, so both keys are present in the result; apiGetGonder
  // picks its address by whether the first one is empty.
  return {
    ...(apiV2 && { 'Api-V2': '1' }),
    [config.apiHeaderHesapKey]: oturumKodu() || '',
    [config.apiHeaderCihazKoduKey]: sessionManager.getCihazKodu() || '',
  };
}
