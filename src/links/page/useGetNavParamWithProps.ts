import { useCallback } from 'react';
import type { YolParams } from '../routes/YolParams';
import { useGetParams } from './useGetParams';

/** For screens that are also drawn inside other views, with the same props. */
export function useGetNavParamWithProps(props: YolParams | undefined) {
  const params = useGetParams();
  return useCallback(
    <T = unknown>(ad: string, yoksa?: T): T => (props?.[ad] || params[ad] || yoksa) as T,
    [props, params],
  );
}
