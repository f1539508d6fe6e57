import { Animated, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

// The toolkit's own views, for the few places that draw with plain style records.
export { Image, View } from 'react-native';
export const AnimatedView = Animated.View;
type Stiller = Record<string, ViewStyle | TextStyle>;
export const RNSS = {
  create: <S extends Stiller>(stiller: S): S => StyleSheet.create(stiller) as S,
  flatten: StyleSheet.flatten,
};
