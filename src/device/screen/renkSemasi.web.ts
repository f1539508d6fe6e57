/*
 * A scheme set by the preview wins over the browser's preference.
 */
import { onizleme } from '../../base/platform/onizleme';
import type { RenkSemasi } from './renkSemasiTuru';

const koyu = window.matchMedia('(prefers-color-scheme: dark)');

export const renkSemasi: RenkSemasi = {
  oku: () => onizleme.scheme ?? (koyu.matches ? 'dark' : 'light'),
  dinle: (degisti) => {
    // A fixed scheme can't change, so there is nothing to listen to or stop.
    if (onizleme.scheme) return () => {};
    const dinleyici = () => degisti(koyu.matches ? 'dark' : 'light');
    koyu.addEventListener('change', dinleyici);
    return () => koyu.removeEventListener('change', dinleyici);
  },
};
