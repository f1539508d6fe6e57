import { platformBilgileri } from '../base/config/platformBilgileri';
import { lightBorderWidth } from './cihazOlculeri';
import { stilSayfasi } from './stilSayfasi';
import { ustMenuConfig } from './ustMenuConfig';

/** The classes as this phone draws them. */
export const getStyleStyles = stilSayfasi({
  iosP: platformBilgileri.iosP,
  inceCizgi: lightBorderWidth,
  ustMenu: ustMenuConfig,
});
