/*
 * Reads a page's params, taking defaults from `varsayilanlar` or else from the table entry for
 * `sayfa`; the two are never merged.
 */
import { routerDefaultParams } from '../routes/routerDefaultParams';
import type { YolParams } from '../routes/YolParams';
import { useGetParams } from './useGetParams';

export const useGetParamsV2 = <T extends object = YolParams>(
  sayfa: string,
  varsayilanlar?: YolParams,
) => useGetParams<T>(sayfa, varsayilanlar ?? routerDefaultParams.get(sayfa));
