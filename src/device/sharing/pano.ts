/*
 * Writes text to the phone's clipboard and drops the boolean that Expo returns.
 */
import * as Clipboard from 'expo-clipboard';
import type { Pano } from './panoTuru';

export const pano: Pano = {
  yaz: async (metin) => {
    await Clipboard.setStringAsync(metin);
  },
};
