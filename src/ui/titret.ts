/*
 * Turns two kinds of feedback into two haptic calls and lets a caller limit them to one system.
 * With no platform given, neither guard stops the call.
 */
import { platformBilgileri } from '../base/config/platformBilgileri';
import { titresim } from '../device/input/titresim';

export type TitresimTuru = 'bildirim' | 'dokunma';

/** Haptic feedback, on both systems or on one. */
export function titret(tur: TitresimTuru, platform?: 'ios' | 'android') {
  // Each guard checks for the opposite system, so a device where neither flag is set still goes on
  // to the haptic call.
  if (platform === 'android' && platformBilgileri.iosP) return;
  if (platform === 'ios' && platformBilgileri.androidP) return;
  if (tur === 'bildirim') titresim.basari();
  else if (tur === 'dokunma') titresim.orta();
}
export const titretIos = (tur: TitresimTuru) => titret(tur, 'ios');
export const titretAndroid = (tur: TitresimTuru) => titret(tur, 'android');
