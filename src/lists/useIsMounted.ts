import { useEffect, useRef } from 'react';

/** True from the view's first show until it is removed. */
export function useIsMounted() {
  const ref = useRef(false);
  useEffect(() => {
    ref.current = true;
    return () => {
      ref.current = false;
    };
  }, []);
  return ref;
}
