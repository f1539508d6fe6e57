/*
 * Runs `islem` when the screen gains focus and its returned cleanup on blur; the effect depends on
 * `sonIslem`, so `islem` itself is no dependency.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';

export function useSayfaOnFocus(islem: () => undefined | (() => void)) {
  const sonIslem = useNonReactiveCallback(islem);
  useFocusEffect(useCallback(() => sonIslem() ?? undefined, [sonIslem]));
}
