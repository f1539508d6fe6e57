import { StyleSheet } from 'react-native';
import { durumCubuguYuksekligi } from '../device/screen/durumCubuguYuksekligi';

/** The thinnest line that the phone can draw. */
export const lightBorderWidth = StyleSheet.hairlineWidth;
export const StatusBarHeight = durumCubuguYuksekligi;
