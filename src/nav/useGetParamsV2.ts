/*
 * Reads a page's params, with the defaults registered for that page when the caller passes none;
 * an empty object counts as passed.
 */
import { routerDefaultParams } from './routerDefaultParams';
import { useGetParams } from './useGetParams';
import type { YolParams } from './YolParams';

export const useGetParamsV2 = <T extends object = YolParams>(
  sayfa: string,
  varsayilanlar?: YolParams,
) => useGetParams<T>(sayfa, varsayilanlar ?? routerDefaultParams.get(sayfa));
