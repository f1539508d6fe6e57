/*
 * Sends a GET for the older hooks and answers with a record, also when the request fails. The
 * reply passes through kendiOturumundaOku, then useSetNoReklamSayfalari, then apiThen; what is
 * thrown on the way goes to apiError instead.
 */
import { gizle } from '../base/log/gizle';
import { trim } from '../base/trim';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { analizLog } from '../device/reports/analizLog';
import { useDilSafe } from '../lang/useDilSafe';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { useSetNoReklamSayfalari } from '../state/useSetNoReklamSayfalari';
import { apiGetGonder } from './apiGetGonder';
import { kendiOturumundaOku } from './kendiOturumunda';
import { useApiError } from './useApiError';
import { useApiThen } from './useApiThen';

export type ApiGetIstegi = {
  url: string;
  data?: object;
  debug?: unknown;
  noMesaj?: boolean | number;
  noGirisPopup?: boolean;
  /** Cancelled with the reason "iptal", the reply carries `iptal`. */
  source?: AbortController;
  apiUrl?: string;
};

/** The GET behind the older hooks. */
export function useApiGetHam() {
  const dil = useDilSafe();
  const apiThen = useApiThen();
  const apiError = useApiError();
  const setNoReklamSayfalari = useSetNoReklamSayfalari();
  const oturumSuruyorMu = useOturumSuruyorMu();

  return useNonReactiveCallback(
    async <C extends ApiCevabi = ApiCevabi & Record<string, unknown>>(
      istek: ApiGetIstegi,
    ): Promise<C> => {
      const { data = {}, debug = false, noMesaj, noGirisPopup, source, apiUrl } = istek;
      // Reports the address and flags only; the request's data is left out.
      analizLog('apiGet', gizle({ url: istek.url, debug, noMesaj }));
      // Slashes at both ends go, since the base address brings its own: "/kitap/" is sent as
      // "kitap".
      const url = String(trim(istek.url, '/'));
      try {
        // The sign-in is checked before sending and again after the reply, so one member's data
        // never reaches a view as an answer after the next has signed in.
        const res = await kendiOturumundaOku(oturumSuruyorMu, () =>
          apiGetGonder({ url, data, dil, apiUrl }, source?.signal),
        );
        // The cast admits null because a body of JSON null is parsed to just that.
        setNoReklamSayfalari(res as ApiCevabi | null);
        return apiThen<C>({ res, url, debug, noMesaj, noGirisPopup });
      } catch (error) {
        return apiError<C>({ error, url, data, noMesaj });
      }
    },
  );
}
