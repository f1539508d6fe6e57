/*
 * Pairs a page's params with the link builder of `useSetParams`, which works from the route's own
 * params, without the defaults filled in here.
 */
import type { YolParams } from '../routes/YolParams';
import { useGetParamsV2 } from './useGetParamsV2';
import { useSetParams } from './useSetParams';

export function useParamsV2<T extends object = YolParams>(
  sayfa: string,
  varsayilanlar?: YolParams,
) {
  const params = useGetParamsV2<T>(sayfa, varsayilanlar);
  const ayarla = useSetParams();
  return [params, ayarla] as const;
}
