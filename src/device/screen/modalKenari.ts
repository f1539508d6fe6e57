import type { ViewStyle } from 'react-native';

/** The phone itself places a modal screen. */
export const modalKenari: ViewStyle | undefined = undefined;
