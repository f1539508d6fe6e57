import { guncelleme } from '../../../device/guncelleme';

/** Starts the app again. */
export const nativeRestart = (): Promise<void> => guncelleme.yenidenBaslat();
