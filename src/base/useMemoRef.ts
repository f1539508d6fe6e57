/*
 * The reference changes after drawing, so while drawing it still holds the earlier value.
 */
import { useEffect, useRef } from 'react';

export function useMemoRef<T>(deger: T) {
  const ref = useRef(deger);
  useEffect(() => {
    ref.current = deger;
  }, [deger]);
  return ref;
}
