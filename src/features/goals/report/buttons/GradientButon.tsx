/*
 * Draws a pressable pill over a diagonal gradient and scales it with two shared values, one for
 * the slow breathing and one for the press. They are multiplied in a single animated style, so a
 * press can spring in while the breathing goes on. The colours come from the caller, one pair for
 * each theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useMevcutTema } from '../../../../style/temaContext';
import { useGetStyle } from '../../../../style/useGetStyle';
import { type BasmaEylemi, basmaIslevi } from '../../../../ui/basmaEylemi';

/**
 * Made once for the module; made inside the component it would be a new type on each render and
 * mount the button anew.
 */
const AnimasyonluPressable = Animated.createAnimatedComponent(Pressable);

/**
 * The breathing adds at most 3 percent to the size.
 */
const GENLIK = 0.03;
const nefesHareketi = { duration: 2000, easing: Easing.inOut(Easing.ease) };
const durma = { duration: 300 };
const yay = { damping: 15, stiffness: 400 };
const solUst = { x: 0, y: 0 };
const sagAlt = { x: 1, y: 1 };

export type GradientButonProps = {
  /** The label. */
  children: ReactNode;
  onPress?: BasmaEylemi;
  className?: string;
  /** Lets the button rest. */
  animasyonDurdur?: boolean;
};
type Renkler = Record<'gece' | 'gunduz', readonly [string, string]>;

/** A coloured pill that breathes until it is told to stop. */
export function GradientButon({
  children,
  onPress,
  className = '',
  animasyonDurdur = false,
  renkler,
}: GradientButonProps & { renkler: Renkler }) {
  const nefes = useSharedValue(0);
  const basim = useSharedValue(1);
  useEffect(() => {
    // Cancelling ends the endless repeat, and the pill then eases back to its own size in 300 ms
    // instead of jumping.
    if (animasyonDurdur) {
      cancelAnimation(nefes);
      nefes.set(withTiming(0, durma));
      return;
    }
    // -1 repeats without end and true plays every second run backwards, so a full breath takes 4
    // seconds. The cleanup stops it on unmount and before the effect runs again.
    nefes.set(withRepeat(withTiming(1, nefesHareketi), -1, true));
    return () => cancelAnimation(nefes);
  }, [animasyonDurdur, nefes]);
  // Held down at the top of a breath the scale is 0.96 * 1.03, about 0.99.
  const olcek = useAnimatedStyle(() => ({
    transform: [{ scale: basim.get() * (1 + GENLIK * nefes.get()) }],
  }));
  const { duz } = useGetStyle({
    classlar: `flex-row flex-center ph-3 pv-1 rounded-full overflow-hidden ${className}`,
  });
  return (
    <AnimasyonluPressable
      accessibilityRole="button"
      hitSlop={8}
      onPressIn={() => basim.set(withSpring(0.96, yay))}
      onPressOut={() => basim.set(withSpring(1, yay))}
      onPress={basmaIslevi(onPress)}
      style={[duz as StyleProp<ViewStyle>, olcek]}
    >
      <LinearGradient
        colors={renkler[useMevcutTema()]}
        start={solUst}
        end={sagAlt}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </AnimasyonluPressable>
  );
}
