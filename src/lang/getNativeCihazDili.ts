/*
 * Picks the app language from the device's first locale, falling back to dilVarsayilan when there
 * is no usable or supported code.
 */
import { consoleLog } from '../base/log/consoleLog';
import { yerelDiller } from '../device/system/yerelDiller';
import { type Dil, dilVarsayilan, isDilSafe } from './diller';

/** The phone's first language, when the app speaks it. */
export function getNativeCihazDili(): Dil {
  const ilk = yerelDiller()?.[0];
  if (!ilk || !('languageCode' in ilk) || ilk.languageCode === undefined) {
    consoleLog('useGetSistemDil: Couldnt get locale');
    return dilVarsayilan;
  }
  // Keeps only the language part, whichever separator is used: "en-US" and "en_US" both become
  // "en".
  const kod = ilk.languageCode?.split('-')[0]?.split('_')[0];
  return isDilSafe(kod) ? kod : dilVarsayilan;
}
