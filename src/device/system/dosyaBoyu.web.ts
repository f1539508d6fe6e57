import type { DosyaBoyu } from './dosyaBoyuTuru';

// A browser forgets the files of a page that has gone.
export const dosyaBoyu: DosyaBoyu = async (adres) => {
  try {
    return (await (await fetch(adres)).blob()).size;
  } catch {
    return 0;
  }
};
