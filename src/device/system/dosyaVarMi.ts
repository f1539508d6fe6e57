/*
 * Tells whether a file exists; an address that makes File throw counts as missing.
 */
import { File } from 'expo-file-system';
import type { DosyaVarMi } from './dosyaVarMiTuru';

export const dosyaVarMi: DosyaVarMi = async (adres) => {
  try {
    return new File(adres).exists;
  } catch {
    return false;
  }
};
