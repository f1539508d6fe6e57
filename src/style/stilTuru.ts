/*
 * Gives the name of a style for a view, text or image, and the shape of a table from class name to
 * style.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

export type Stil = ViewStyle | TextStyle | ImageStyle;
export type StilTablosu = Record<string, Stil>;
