import type { ViewStyle } from 'react-native';

/** Moves the small picture of a mention to the middle of its line. */
export const metinIciResim: ViewStyle | undefined = undefined;
