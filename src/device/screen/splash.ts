/*
 * Controls the start picture; refusals from the system are swallowed, so that they cannot disturb
 * the start.
 */
import * as SplashScreen from 'expo-splash-screen';
import type { Splash } from './splashTuru';

export const splash: Splash = {
  tut: (duration) => {
    SplashScreen.preventAutoHideAsync().catch(() => {});
    SplashScreen.setOptions({ duration, fade: true });
  },
  gizle: () => {
    SplashScreen.hideAsync().catch(() => {});
  },
};
