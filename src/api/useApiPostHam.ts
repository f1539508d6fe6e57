/*
 * Sends a POST for the older hooks and answers with a record, also on failure. Data goes into the
 * form body and getData into the query. The reply goes through apiThen, and what is thrown goes
 * through apiError.
 */
import { apiUrl as anaAdres } from '../base/config/adresler';
import { gizle } from '../base/log/gizle';
import { serializeKey } from '../base/serializeKey';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { analizLog } from '../device/reports/analizLog';
import { dilStateBox } from '../lang/dilStateBox';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useOturumKodu, useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { getApiEkHeaders, istemciHeaders } from './apiEkHeaders';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek } from './httpIstek';
import { kendiOturumunda } from './kendiOturumunda';
import { useApiError } from './useApiError';
import { useApiThen } from './useApiThen';

export type ApiPostIstegi = {
  url: string;
  data?: object;
  getData?: object;
  noMesaj?: boolean | number;
  /** For requests that the reader did not ask for. */
  noGirisPopup?: boolean;
  /** Leaves in its member's name also when the next one is signed in. */
  kendiAdina?: boolean;
  apiUrl?: string;
};

/** The POST behind the older hooks. */
export function useApiPostHam() {
  const apiThen = useApiThen();
  const apiError = useApiError();
  const oturumSuruyorMu = useOturumSuruyorMu();
  // The session code of the view's own sign-in. It is handed to the headers, so a request sent
  // after a change of member still carries the right name.
  const oturumKodu = useOturumKodu();

  return useNonReactiveCallback(
    async <C extends ApiCevabi = ApiCevabi & Record<string, unknown>>(
      istek: ApiPostIstegi,
    ): Promise<C> => {
      // The url is not trimmed as in a GET: "x/" keeps its slash, and a leading one would be
      // doubled.
      const { url, data, getData = {}, noMesaj = false, noGirisPopup, apiUrl = anaAdres } = istek;
      // With kendiAdina the check always passes, so the request leaves even after its sign-in has
      // ended.
      const gonderilirMi = istek.kendiAdina ? () => true : oturumSuruyorMu;
      analizLog('apiPost', gizle({ url, getData }));
      try {
        // Checked only before sending, unlike a read: a late reply is still passed on, because the
        // write may have been stored.
        const res = await kendiOturumunda(gonderilirMi, async () =>
          httpIstek({
            adres: `${apiUrl}/${url}`,
            headers: { ...istemciHeaders, ...(await getApiEkHeaders(false, oturumKodu)) },
            params: getApiEkParams({ data: getData, dil: dilStateBox.get() }),
            govde: serializeKey(data),
          }),
        );
        return apiThen<C>({ res, url, noMesaj, noGirisPopup });
      } catch (error) {
        return apiError<C>({ error, url, data, noMesaj });
      }
    },
  );
}
