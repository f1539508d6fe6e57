import type { DosyaVarMi } from './dosyaVarMiTuru';

// A browser forgets the files of a page that has gone.
export const dosyaVarMi: DosyaVarMi = (adres) =>
  fetch(adres).then(
    ({ ok }) => ok,
    () => false,
  );
