import { guncelleme } from '../../../device/system/guncelleme';

/** Starts the app again. */
export const nativeRestart = (): Promise<void> => guncelleme.yenidenBaslat();
