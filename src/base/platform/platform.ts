/*
 * Describes the phone once, when the module loads. The system version is a number on Android and a
 * text on iOS, hence String; a runtime version that is not a text becomes null.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { CihazPlatformu } from './platformTuru';

const runtime = Constants.expoConfig?.runtimeVersion;

export const platform: CihazPlatformu = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  osVersion: String(Platform.Version),
  nativeApplicationVersion: Application.nativeApplicationVersion,
  nativeBuildVersion: Application.nativeBuildVersion,
  nativeRuntimeVersion: typeof runtime === 'string' ? runtime : null,
};
