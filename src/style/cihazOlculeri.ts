import { StatusBar, StyleSheet } from 'react-native';

/** The thinnest line that the phone can draw. */
export const lightBorderWidth = StyleSheet.hairlineWidth;
/** Android reports one, iOS none. */
export const StatusBarHeight: number | undefined = StatusBar.currentHeight;
