/*
 * Gives the older GET three calling forms, all sent by useApiGetHam: separate arguments, an object
 * whose path goes below v2/, and the plain object.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { ApiCevabi } from '../records/ApiCevabi';
import { type ApiGetIstegi, useApiGetHam } from './useApiGetHam';

type Cevap = ApiCevabi & Record<string, unknown>;

export function useApiGet() {
  const apiGet = useApiGetHam();
  return useNonReactiveCallback(
    <C extends ApiCevabi = Cevap>(
      url: string,
      data: object = {},
      debug?: unknown,
      noMesaj?: boolean | number,
      noGirisPopup?: boolean,
    ) => apiGet<C>({ url, data, debug, noMesaj, noGirisPopup }),
  );
}

export function useApiV2Get() {
  const apiGet = useApiGetHam();
  // The url comes without a leading slash: only the ends of the joined path are trimmed, so "/x"
  // would become "v2//x".
  return useNonReactiveCallback(
    <C extends ApiCevabi = Cevap>({ url, data = {}, noMesaj, ...istek }: ApiGetIstegi) =>
      apiGet<C>({ ...istek, url: `v2/${url}`, data, noMesaj: noMesaj ? 1 : 0 }),
  );
}

export const useApiGetObj = useApiGetHam;
