/*
 * Holds the fixed keys and header names for stored values and requests, beside the app's version
 * and the defaults of buttons.
 */
import { surumBilgileri } from './surumBilgileri';

export const config = {
  surum: surumBilgileri.appSurum,
  cerezCihazKoduKey: 'cik-v2',
  cerezHesapJetonKey: 'oturumkodu',
  /** Marks records that come from the memory cache. */
  fromCacheKey: '__fromCache',
  // 'akis' becomes 'akis-sp', a key beside the plain one.
  listeCacheKeyAddSp: (anahtar: string) => `${anahtar}-sp`,
  apiHeaderHesapKey: 'Q-OTURUM-KODU',
  apiHeaderCihazKoduKey: 'Q-CIHAZ-KODU',
  cerezEk: 'be',
} as const;

export const varsayilanButonVariant = 'siyah';
export const butonRounded = 'rounded-full';
export const defaultCsrKopru = 'pasif';
