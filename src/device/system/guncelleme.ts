/*
 * Puts expo-updates behind the app's own type. bilgi is filled once, when the module loads; of the
 * functions, kontrolEt looks for an update, indir downloads it and yenidenBaslat restarts the app
 * to run it.
 */
import * as Updates from 'expo-updates';
import type { Guncelleme } from './guncellemeTuru';

/** Updates of the app that come without the store. */
export const guncelleme: Guncelleme = {
  bilgi: {
    updateId: Updates.updateId,
    channel: Updates.channel,
    runtimeVersion: Updates.runtimeVersion,
    createdAt: Updates.createdAt,
    isEmbeddedLaunch: Updates.isEmbeddedLaunch,
    isEmergencyLaunch: Updates.isEmergencyLaunch,
    isEnabled: Updates.isEnabled,
    checkAutomatically: Updates.checkAutomatically,
  },
  manifest: () => Updates.manifest,
  kontrolEt: Updates.checkForUpdateAsync,
  indir: Updates.fetchUpdateAsync,
  yenidenBaslat: () => Updates.reloadAsync(),
};
