import type { Analitik } from './analitikTuru';
import { kaydet } from './kayit';

/**
 * Sends nothing itself: each call goes to kaydet with the method's name and its arguments.
 */
export const analitik: Analitik = {
  olay: (ad, degerler) => kaydet('analitik', 'olay', ad, degerler),
  kullaniciOzelligi: (ad, deger) => kaydet('analitik', 'kullaniciOzelligi', ad, deger),
};
