/*
 * Turns the platform's name into flags once, at load; whatever is not web counts as native.
 */
import { platform } from '../platform/platform';

const { os, osVersion, nativeApplicationVersion, nativeRuntimeVersion } = platform;

/**
 * Missing versions are dropped before joining: '2.1' alone stays '2.1', without a slash.
 */
const sistem = {
  os,
  osVersion,
  web: os === 'web',
  ios: os === 'ios',
  android: os === 'android',
  nativeApplicationVersion,
  nativeRuntimeVersion,
  nativeVersionBilgi: [nativeApplicationVersion, nativeRuntimeVersion].filter(Boolean).join(' / '),
};

export const platformBilgileri = {
  webP: sistem.web,
  nativeP: !sistem.web,
  iosP: sistem.ios,
  androidP: sistem.android,
  sistem,
};
