/*
 * Asks the phone whether its screen reader runs, and passes on changes until the returned function
 * is called.
 */
import { AccessibilityInfo } from 'react-native';
import type { EkranOkuyucu } from './ekranOkuyucuTuru';

export const ekranOkuyucu: EkranOkuyucu = {
  acikMi: () => AccessibilityInfo.isScreenReaderEnabled(),
  dinle: (degisti) => {
    const abone = AccessibilityInfo.addEventListener('screenReaderChanged', degisti);
    return () => abone.remove();
  },
};
