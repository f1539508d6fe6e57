import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSetWindowSizes } from './useWindowSizes';

/** Keeps the shared window size in step with the live one. */
export function useWindowResize() {
  const { width, height } = useWindowDimensions();
  const { setSizes } = useSetWindowSizes();
  useEffect(() => setSizes(width, height), [width, height, setSizes]);
}
