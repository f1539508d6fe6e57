/*
 * Gives a setter for the params of the screen that `useNav` finds; `setParams` merges, so names
 * left out keep their values.
 */
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { YolParams } from '../routes/YolParams';
import { useNav } from './useNav';

export function useNativeSetNavParams() {
  const { navigation } = useNav();
  return useNonReactiveCallback((params: YolParams) => navigation.setParams(params));
}
