/*
 * Wraps content in a Reanimated view whose entering and leaving motions are chosen by name.
 * Classes and style2 go through useGetStyle, while girisAnimasyon, delayMs and sure configure the
 * motion. The entering motion belongs to mounting and the exiting one to unmounting, so a new name
 * on a mounted view does not replay its entrance.
 */
import { memo, type ReactNode, type Ref, useState } from 'react';
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native';
import Animated, {
  FadeIn,
  FadeInDown,
  FadeInLeft,
  FadeInUp,
  FadeOut,
  ZoomIn,
} from 'react-native-reanimated';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { useGetStyle } from '../style/useGetStyle';
import { type ErisimProps, erisimOzellikleri } from './erisim';
import type { Olcu } from './Kap';

// The toolkit names a motion by where it comes from.
const girisler = {
  fadeIn: FadeIn,
  slideInDown: FadeInUp,
  slideInLeft: FadeInLeft,
  fadeInUp: FadeInDown,
  zoomIn: ZoomIn,
};
/**
 * Milliseconds: '0.5sn' after a delayMs of 200 ends 700 ms after the start.
 */
const sureler = { '0.2sn': 200, '0.3sn': 300, '0.5sn': 500, '1sn': 1000, '2sn': 2000 };

type Props = ErisimProps & {
  children?: ReactNode;
  className: string;
  style2?: StyleProp<ViewStyle>;
  onResize?: (olcu: Olcu) => void;
  baseRef?: Ref<View>;
  androidCollapsable?: boolean;
  girisAnimasyon?: keyof typeof girisler;
  cikisAnimasyon?: 'fadeOut';
  delayMs?: number;
  sure?: keyof typeof sureler;
};

function KapAnimasyonHam({
  children,
  className,
  style2,
  onResize,
  baseRef,
  androidCollapsable = false,
  girisAnimasyon,
  cikisAnimasyon,
  delayMs = 0,
  sure = '0.3sn',
  ...erisim
}: Props) {
  // The view tracks no press and passes no active flag to useGetStyle, so such a class could have
  // no effect. Beta builds stop here; others carry on.
  if (derlemeBilgileri.beta && className.includes('active:')) {
    throw new Error('KapAnimasyon içinde active: sınıfı kullanılamaz.');
  }
  // Fixed at mounting: an onResize that first arrives later is not heard, but replacing one that
  // was there works, because the handler calls the current prop.
  const [olculur] = useState(!!onResize);
  const { style, hidden, pointerEvents } = useGetStyle({ classlar: className, ozelStil: style2 });
  if (hidden) return null;

  const ms = sureler[sure];
  // Stays undefined without a name, and the content then appears at once.
  const giris = girisAnimasyon && girisler[girisAnimasyon];
  return (
    <Animated.View
      {...erisimOzellikleri(erisim)}
      ref={baseRef as Ref<never>}
      entering={giris?.delay(delayMs).duration(ms)}
      exiting={cikisAnimasyon === 'fadeOut' ? FadeOut.delay(delayMs).duration(ms) : undefined}
      onLayout={
        olculur
          ? ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
              onResize?.({ width: layout.width, height: layout.height })
          : undefined
      }
      pointerEvents={pointerEvents}
      style={style as StyleProp<ViewStyle>}
      collapsable={androidCollapsable}
    >
      {children}
    </Animated.View>
  );
}

/** A container that enters and leaves with a short animation. */
export const KapAnimasyon = memo(KapAnimasyonHam);
