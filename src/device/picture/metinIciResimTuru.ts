/*
 * Optional styles for a box within text and its picture.
 */
import type { ViewStyle } from 'react-native';

export type MetinIciResim = { kutu?: object; resim?: ViewStyle };
