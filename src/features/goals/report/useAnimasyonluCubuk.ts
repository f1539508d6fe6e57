import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const hareket = { duration: 500, easing: Easing.out(Easing.cubic) };

/** The style of a bar that grows to a percentage of its track. */
export function useAnimasyonluCubuk(yuzde: number, delayMs = 0) {
  const en = useSharedValue(0);
  useEffect(() => {
    en.set(withDelay(delayMs, withTiming(yuzde, hareket)));
  }, [en, yuzde, delayMs]);
  return useAnimatedStyle(() => ({ width: `${en.get()}%` }));
}
