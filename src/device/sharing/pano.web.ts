/*
 * Records the text, then writes it to the browser's clipboard; a refused write rejects.
 */
import { kaydet } from '../system/kayit';
import type { Pano } from './panoTuru';

export const pano: Pano = {
  yaz: async (metin) => {
    kaydet('pano', 'yaz', metin);
    await navigator.clipboard.writeText(metin);
  },
};
