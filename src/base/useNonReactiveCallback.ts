import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function with one identity for the life of the view, which calls the latest one given. */
export function useNonReactiveCallback<F extends (...args: never[]) => unknown>(fn: F): F {
  const son = useRef(fn);
  useInsertionEffect(() => {
    son.current = fn;
  }, [fn]);
  return useCallback((...args: never[]) => son.current(...args), []) as F;
}
