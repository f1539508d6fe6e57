/**
 * Keeps the dayjs patterns for writing dates. The forms are pairs, and zamanHesapla takes the
 * first when the date lies in the current year and the second otherwise. The keys of
 * zamanBicimleri also make up ZamanIstenen, so a new form is added in one place.
 */
export const tarihLxFormat = 'DD.MM.YYYY';
export const tarihSaatLxFormat = 'DD.MM.YYYY HH:mm';
export const tarihSaatSeoFormat = 'YYYY-MM-DDTHH:mm:ssZ';
export const tarihBrowserFormat = 'YYYY-MM-DD';

const KISA = 'DD MMM HH:mm';
const YILLI = 'DD MMM YYYY';
export const relatifTarih = [KISA, YILLI] as const;

/** The named forms: this year's pattern and that of other years. */
export const zamanBicimleri = {
  tarihSaatKisa: [KISA, YILLI],
  sadeTarih: [YILLI, YILLI],
  tarihDuz: [tarihLxFormat, tarihLxFormat],
  tarih: ['DD MMMM HH:mm', 'DD MMMM YYYY HH:mm'],
  tarihSaat: ['DD MMMM HH:mm', 'DD MMMM YYYY HH:mm'],
  tarihSaatWithSaniye: ['DD MMMM HH:mm:ss', 'DD MMMM YYYY HH:mm:ss'],
  saat: ['HH:mm', 'HH:mm'],
  saatDakika: ['HH:mm', 'HH:mm'],
  sqlLxSaat: ['HH:mm', 'HH:mm'],
  sqlSaat: ['HH:mm:ss', 'HH:mm:ss'],
  sqlLxTarih: [tarihLxFormat, tarihLxFormat],
  sqlTarih: [tarihBrowserFormat, tarihBrowserFormat],
  sqlTarihSaat: ['YYYY-MM-DD HH:mm:ss', 'YYYY-MM-DD HH:mm:ss'],
  sqlLxTarihSaat: [tarihSaatLxFormat, tarihSaatLxFormat],
  tarihKisa: ['DD MMM', YILLI],
} as const;

/**
 * 'normal' has no pattern, which is what sends zamanHesapla on to the relative wording.
 */
export type ZamanIstenen = 'normal' | keyof typeof zamanBicimleri;
