/*
 * Records both calls, and marks the page's root element once the app has opened.
 */
import { kaydet } from '../system/kayit';
import type { Splash } from './splashTuru';

export const splash: Splash = {
  tut: (solmaSuresi) => kaydet('splash', 'tut', solmaSuresi),
  gizle: () => {
    kaydet('splash', 'gizle');
    document.documentElement.dataset.acildi = '1';
  },
};
