/*
 * Gives a function that hands new params to the `navigation` of the view that called the hook.
 */
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { useNav } from './useNav';
import type { YolParams } from './YolParams';

export function useNativeSetNavParams() {
  const { navigation } = useNav();
  return useNonReactiveCallback((params: YolParams) => navigation.setParams(params));
}
