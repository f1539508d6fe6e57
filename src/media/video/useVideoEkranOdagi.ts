import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { useAcilirMenuIsIc } from '../../links/page/AcilirMenuIcContext';

/** The screen of this view is the one that the reader sees. A sheet always is. */
export function useVideoEkranOdagi() {
  const { isMenuIci } = useAcilirMenuIsIc();
  const gezgin = useContext(NavigationContext);
  const dinle = useCallback(
    (degisti: () => void) => {
      const birak = [gezgin?.addListener('focus', degisti), gezgin?.addListener('blur', degisti)];
      return () => {
        for (const biri of birak) biri?.();
      };
    },
    [gezgin],
  );
  return useSyncExternalStore(dinle, () => isMenuIci || !gezgin || gezgin.isFocused());
}
