import { StatusBar } from 'react-native';

/** Android reports one, iOS none. */
export const durumCubuguYuksekligi: number | undefined = StatusBar.currentHeight;
