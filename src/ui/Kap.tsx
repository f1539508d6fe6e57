import { memo, type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { emptyObject } from '../base/emptyObject';
import { useGetStyle } from '../style/useGetStyle';
import { type ErisimProps, erisimOzellikleri } from './erisim';

export type Olcu = { width: number; height: number };

export type KapProps = ErisimProps & {
  children?: ReactNode;
  className?: string;
  /** Wins over every class. */
  style2?: StyleProp<ViewStyle> | object;
  /** Heard only when the first class string holds a pressed look ("active:"). */
  onPress?: (olay: GestureResponderEvent) => void;
  onResize?: (olcu: Olcu) => void;
  baseRef?: Ref<View>;
  /** `style2` may hold animated values. */
  nativeAnimatedView?: boolean;
  androidCollapsable?: boolean;
  webClasForSeo?: string;
};

function KapHam(p: KapProps) {
  // It is drawn again only for a changed property: remembering parts of the drawing would cost more than they do.
  'use no memo';
  const { className = '', style2, onResize, children } = p;
  const [ilk] = useState(() => ({
    stilli: className !== '',
    basilir: className.includes('active:'),
    olculur: !!onResize,
  }));
  const [basili, setBasili] = useState(false);
  const stil = useGetStyle({
    classlar: ilk.stilli || !emptyObject(style2) ? className : '',
    ozelStil: style2,
    active: basili,
  });
  if (stil.hidden) {
    // It won't hear the finger go up.
    if (basili) setBasili(false);
    return null;
  }

  const ozellikler = {
    ...erisimOzellikleri(p),
    ref: p.baseRef,
    style: stil.duz as StyleProp<ViewStyle>,
    pointerEvents: stil.pointerEvents,
    collapsable: p.androidCollapsable ?? false,
    onLayout: ilk.olculur
      ? ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
          onResize?.({ width: layout.width, height: layout.height })
      : undefined,
  };
  if (p.nativeAnimatedView) return <Animated.View {...ozellikler}>{children}</Animated.View>;
  if (!ilk.basilir) return <View {...ozellikler}>{children}</View>;
  return (
    <Pressable
      {...ozellikler}
      onPress={p.onPress}
      onPressIn={() => setBasili(true)}
      onPressOut={() => setBasili(false)}
    >
      {children}
    </Pressable>
  );
}

/** The container that every screen is built from. */
export const Kap = memo(KapHam);
