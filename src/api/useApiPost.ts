/*
 * Gives the older POST its calling forms, all sent by useApiPostHam, and pairs it with the older
 * GET for views that need both.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useApiGet } from './useApiGet';
import { type ApiPostIstegi, useApiPostHam } from './useApiPostHam';

type Cevap = ApiCevabi & Record<string, unknown>;

/**
 * Has no argument for noGirisPopup, so a reply that needs a member can still raise the question to
 * sign in, even with noMesaj.
 */
export function useApiPost() {
  const apiPost = useApiPostHam();
  return useNonReactiveCallback(
    <C extends ApiCevabi = Cevap>(
      url: string,
      data?: object,
      getData?: object,
      noMesaj?: boolean | number,
    ) => apiPost<C>({ url, data, getData, noMesaj }),
  );
}

/**
 * Passes the fields on by name, so an apiUrl that slips past the types is not forwarded.
 */
export function useApiPostObj() {
  const apiPost = useApiPostHam();
  return useNonReactiveCallback(
    <C extends ApiCevabi = Cevap>({
      url,
      data,
      getData,
      noMesaj,
      noGirisPopup,
      kendiAdina,
    }: Omit<ApiPostIstegi, 'apiUrl'>) =>
      apiPost<C>({ url, data, getData, noMesaj, noGirisPopup, kendiAdina }),
  );
}

export function useApiV2Post() {
  const apiPost = useApiPostHam();
  return useNonReactiveCallback(<C extends ApiCevabi = Cevap>({ url, ...istek }: ApiPostIstegi) =>
    apiPost<C>({ ...istek, url: `v2/${url}` }),
  );
}

export function useApiFull() {
  const apiGet = useApiGet();
  const apiPost = useApiPost();
  return { apiGet, apiPost };
}
