/*
 * Drives a short grow-and-shrink effect from one animated value. The caller puts the returned
 * style on its view and calls buyut, which springs the value to 1 and, after a wait, back to 0.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { yerelSurucu } from '../device/screen/yerelSurucu';

const beklemeler: Record<number, number> = { 1: 1000, 2: 2000 };

/** Grows a view for a moment, as a heart does when something is liked. */
export function useAnimasyon({ yavas = 0 }: { yavas?: number } = {}) {
  // The state initialiser runs once, so every render shares the same value and style and a running
  // spring isn't lost.
  const [{ deger, style }] = useState(() => {
    const deger = new Animated.Value(0);
    const scale = deger.interpolate({ inputRange: [-1, 0, 1], outputRange: [0.75, 1, 1.25] });
    return { deger, style: { transform: [{ scale }] } };
  });
  const buyut = useNonReactiveCallback(() => {
    const git = (toValue: number) =>
      Animated.spring(deger, { toValue, useNativeDriver: yerelSurucu }).start();
    git(1);
    // With yavas 1 the shrink starts after 1000 ms; 0, having no entry, falls back to 250.
    setTimeout(() => git(0), beklemeler[yavas] ?? 250);
  });
  return { buyut, style, className: '' };
}
