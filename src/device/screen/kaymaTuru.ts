import type { RefObject } from 'react';
import type { Animated, View } from 'react-native';

/** `deger` is how much of the header is out of sight; with `yukseklik` 0 it stands still. Both go to the view. */
export type Kayma = (
  deger: Animated.AnimatedInterpolation<number>,
  yukseklik: number,
) => { style?: object; ref?: RefObject<View | null> };
