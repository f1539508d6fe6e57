import { platformBilgileri } from '../../base/config/platformBilgileri';

/** How long a closing sheet needs before the system may open a dialog, in milliseconds. */
export const modalDelayAlert = platformBilgileri.iosP ? 10 : 1;
