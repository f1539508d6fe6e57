/*
 * Builds a page header whose tabs stay in view while the part above them scrolls away. The caller
 * places render, drives fadeAnim with the scroll offset and gives nativeContentStyle2 to the
 * list's content. The measured header height ties these together, and the scroll hook uses it to
 * bring a section's rows under the tabs.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useYukseklikHam } from '../../style/useWindowSizes';
import { ustMenuConfig } from '../../style/ustMenuConfig';
import { Kap } from '../Kap';
import { useIcerikScrollHeader } from './useIcerikScrollHeader';

type Istek = {
  header: ReactNode;
  /** The section tabs, which stay at the top when the header has scrolled away. */
  menu: ReactNode;
  listRef?: RefObject<unknown>;
  paramsBolum?: string;
  defaultBolum?: string;
  setScrollDisabled?: unknown;
};

/**
 * Stands for a distance that no list reaches, so that the header keeps following the scroll.
 */
const UZAK = 100_000;

export function useIcerikHeader({ header, menu, listRef, paramsBolum, defaultBolum }: Istek) {
  const [yukseklik, setYukseklik] = useState(10);
  // The same height as the state, in a ref, so that the delayed scroll tries read the newest value
  // without the effect running again.
  const heightRef = useRef(10);
  const [animasyon] = useState(() => ({ current: new Animated.Value(0) }));
  useIcerikScrollHeader({ heightRef, listRef, paramsBolum, defaultBolum });
  const listeBoyu = useYukseklikHam() - ustMenuConfig.yukseklikTahmini;
  const bolumdeMi = paramsBolum !== defaultBolum;

  // With a header of 200, an offset of 150 moves nothing and the header scrolls away with the
  // page. An offset of 260 moves it down by 60, which holds the tabs at the top.
  const translateY = animasyon.current.interpolate({
    inputRange: [0, yukseklik, yukseklik + UZAK],
    outputRange: [0, 0, UZAK],
    extrapolate: 'clamp',
  });
  const render = (
    <Kap nativeAnimatedView style2={{ zIndex: 1_000_000, transform: [{ translateY }] }}>
      <Kap
        onResize={({ height }) => {
          heightRef.current = height;
          setYukseklik(height);
        }}
      >
        {header}
      </Kap>
      {menu}
    </Kap>
  );
  // A section with few rows has the room to begin under its tabs too.
  const nativeContentStyle2 = bolumdeMi ? { minHeight: yukseklik + listeBoyu } : undefined;
  return { render, fadeAnim: animasyon, nativeContentStyle2 };
}
