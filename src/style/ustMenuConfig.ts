/*
 * Works out the top bar's geometry once, at import, for this phone.
 */
import { platformBilgileri } from '../base/config/platformBilgileri';
import { StatusBarHeight } from './cihazOlculeri';
import { ustMenuOlculeri } from './ustMenuOlculeri';

export const ustMenuConfig = ustMenuOlculeri(platformBilgileri.iosP, StatusBarHeight);
