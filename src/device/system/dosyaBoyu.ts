/*
 * Reads a file's size in bytes; an error gives 0.
 */
import { File } from 'expo-file-system';
import type { DosyaBoyu } from './dosyaBoyuTuru';

export const dosyaBoyu: DosyaBoyu = async (adres) => {
  try {
    return new File(adres).size ?? 0;
  } catch {
    return 0;
  }
};
