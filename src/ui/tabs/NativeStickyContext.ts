import { createContext, type RefObject, useContext } from 'react';
import type { Animated } from 'react-native';

/** What a screen with a collapsing header hands its lists; each spreads it into its properties. */
export type StickyScrollProps = {
  nativeOnMomentumScrollBegin?: () => void;
  nativeOnMomentumScrollEnd?: () => void;
  nativeOnScrollEndDrag?: () => void;
  scrollEventThrottle?: number;
  animatedVal?: RefObject<Animated.Value>;
  nativeOffsetTop?: number;
  nativeListe?: string;
};

const bos: StickyScrollProps = {};
export const NativeStickyContext = createContext(bos);
export const useNativeStickyContext = () => useContext(NativeStickyContext);
