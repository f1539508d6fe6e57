/*
 * Holds settings that navigators share: native stacks without a header, their modal form that a
 * gesture can dismiss, and what Back does among tabs.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { modalKenari } from '../../device/screen/modalKenari';

export const noHeaderNativeStackAyarlari: NativeStackNavigationOptions = { headerShown: false };

export const modalNativeStackAyarlari: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'modal',
  gestureEnabled: true,
  contentStyle: modalKenari,
};

/** Back on another tab returns to the first one. */
export const tabGeriDavranisi = 'initialRoute';
