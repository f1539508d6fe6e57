import { useCallback } from 'react';
import { useGetParams } from './useGetParams';

/** A getter of one param; 0, false and the empty text count as missing. */
export function useGetNavParam() {
  const params = useGetParams();
  return useCallback(
    <T = unknown>(ad: string, yoksa?: T): T => (params[ad] || yoksa) as T,
    [params],
  );
}
