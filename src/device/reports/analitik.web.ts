/*
 * Analytics in the browser hands events and user properties to `kaydet` with their names.
 */
import { kaydet } from '../system/kayit';
import type { Analitik } from './analitikTuru';

export const analitik: Analitik = {
  olay: (ad, degerler) => kaydet('analitik', 'olay', ad, degerler),
  kullaniciOzelligi: (ad, deger) => kaydet('analitik', 'kullaniciOzelligi', ad, deger),
};
