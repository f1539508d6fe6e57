import { BackHandler } from 'react-native';
import type { GeriTusu } from './geriTusuTuru';

/**
 * Passes on Android's back button. A basildi that returns true keeps the button from the listeners
 * added before it and from the system.
 */
export const geriTusu: GeriTusu = {
  dinle: (basildi) => {
    const abonelik = BackHandler.addEventListener('hardwareBackPress', basildi);
    return () => abonelik.remove();
  },
  // The navigator hears the button itself.
  yedek: () => () => {},
};
