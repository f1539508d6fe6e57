/*
 * Starts a vibration without waiting for it. A failure is swallowed, or it would end as an
 * unhandled rejection.
 */
import * as Haptics from 'expo-haptics';
import type { Titresim } from './titresimTuru';

export const titresim: Titresim = {
  basari: () => {
    Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(() => {});
  },
  orta: () => {
    Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium).catch(() => {});
  },
};
