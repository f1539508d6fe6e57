import { useSetNoReklamSayfalari } from '../ads/useSetNoReklamSayfalari';
import { apiUrl as anaAdres, apiUrlZiyaretciWithCache } from '../app/adresler';
import { analizLog } from '../app/analizLog';
import { config } from '../app/config';
import { gizle } from '../app/gizle';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useDilSafe } from '../lang/useDilSafe';
import type { ApiCevabi } from './ApiCevabi';
import { getApiEkHeaders, istemciHeaders } from './apiEkHeaders';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek } from './httpIstek';
import { trim } from './trim';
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

  return useNonReactiveCallback(
    async <C extends ApiCevabi = ApiCevabi & Record<string, unknown>>(
      istek: ApiGetIstegi,
    ): Promise<C> => {
      const { data = {}, debug = false, noMesaj, noGirisPopup, source, apiUrl } = istek;
      analizLog('apiGet', gizle({ url: istek.url, debug, noMesaj }));
      const url = String(trim(istek.url, '/'));
      try {
        const ekHeaders = await getApiEkHeaders();
        const adres =
          apiUrl || (ekHeaders[config.apiHeaderHesapKey] ? anaAdres : apiUrlZiyaretciWithCache);
        const res = await httpIstek({
          adres: `${adres}/${url}`,
          headers: { ...istemciHeaders, ...ekHeaders },
          params: getApiEkParams({ data, dil }),
          signal: source?.signal,
        });
        setNoReklamSayfalari(res as ApiCevabi | null);
        return apiThen<C>({ res, url, debug, noMesaj, noGirisPopup });
      } catch (error) {
        return apiError<C>({ error, url, data, noMesaj });
      }
    },
  );
}
