/*
 * Answers like an app without updates: the check finds none, the download does nothing, and a
 * restart reloads the page.
 */
import type { Guncelleme } from './guncellemeTuru';

/** The preview is always the newest. */
export const guncelleme: Guncelleme = {
  bilgi: {
    updateId: null,
    channel: null,
    runtimeVersion: null,
    createdAt: null,
    isEmbeddedLaunch: true,
    isEmergencyLaunch: false,
    isEnabled: false,
    checkAutomatically: null,
  },
  manifest: () => ({}),
  kontrolEt: async () => ({ isAvailable: false }),
  indir: async () => ({}),
  yenidenBaslat: async () => location.reload(),
};
