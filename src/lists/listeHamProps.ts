/*
 * Describes what a list takes that is handed its rows through a ref instead of a plain prop. React
 * does not redraw for a change inside a ref, so a number travels beside it as an ordinary prop.
 */
import type { ReactElement, ReactNode, RefObject } from 'react';
import type { Animated, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { ListeRenderItem, ListeSatiri, ListIslemRef } from './listeTurleri';

export type ListeHamProps = Pick<
  ScrollViewProps,
  'keyboardDismissMode' | 'keyboardShouldPersistTaps' | 'scrollEventThrottle'
> & {
  dataRef2: RefObject<ListeSatiri[]>;
  dataDegisim: number;
  renderItem: ListeRenderItem;
  /**
   * Gets the position too, since a row may come without an id.
   */
  keyExtractor: (satir: ListeSatiri, sira: number) => string;
  header?: ReactNode;
  footer?: ReactNode;
  bosRender?: ReactElement | ReactNode;
  onScrollAlt?: () => void;
  /** Of a list that stops at every multiple of it. */
  sayfaYuksekligi?: number;
  onStartReached?: () => void;
  onYenile?: () => void;
  yenileniyor?: boolean;
  yenileniyorWithHeader?: boolean;
  listRef?: RefObject<unknown>;
  /**
   * The ref may be null and any operation in it missing, so a caller has to check for both.
   */
  listIslemRef?: ListIslemRef;
  inverted?: boolean;
  nativeListe?: string;
  /** Follows the vertical scroll position. */
  animatedVal?: RefObject<Animated.Value>;
  /**
   * Gets the position alone, not the scroll event.
   */
  onScroll?: (y: number) => void;
  stickyHeaderIndices?: number[];
  noAnaliz?: boolean;
  /**
   * Told of one row at a time, both when it comes and when it goes; isVisible says which.
   */
  onVisibledItemChange?: (satir: { item: ListeSatiri; isVisible: boolean; index: number }) => void;
  nativeCubukGizle?: boolean;
  nativeOnScrollBeginDrag?: ScrollViewProps['onScrollBeginDrag'];
  nativeOnScrollEndDrag?: ScrollViewProps['onScrollEndDrag'];
  nativeOnMomentumScrollBegin?: ScrollViewProps['onMomentumScrollBegin'];
  nativeOnMomentumScrollEnd?: ScrollViewProps['onMomentumScrollEnd'];
  nativeContentClassName?: string;
  nativeContentStyle2?: StyleProp<ViewStyle>;
  /** Empty space above the first row. */
  nativeOffsetTop?: number;
  nativeYenileniyorOffsetTop?: number;
  nativeNoReklam?: boolean;
  /** The header ends with a search field, which the keyboard might cover. */
  nativeAramali?: boolean;
};
