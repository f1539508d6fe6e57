/*
 * Turns a count into short text by its size: grouped digits below 5000, then thousands, millions
 * and billions with a unit, and one fixed text from a trillion up. Values that are no count are
 * settled first, so the size checks see a positive number.
 */
import { metin_sayi } from './metin_sayi';

const turkce = { bin: 'bin', milyon: 'milyon', milyar: 'milyar', trilyon: 'trilyon', ondalik: ',' };
/**
 * Serves every language but Turkish, so Azerbaijani also shows 5.5k.
 */
const diger = { bin: 'k', milyon: 'M', milyar: 'B', trilyon: 'T', ondalik: '.' };

/** A count as rows show it: 1.234, then 5,5bin, then 1,23milyon. */
export function number_to_words<T>(deger: T, dil: string): T | string {
  const sayi = Number(deger);
  // Rows round a count before they show it.
  if (Number.isNaN(deger) || (deger && typeof deger === 'object')) return '0';
  // Zero, empty values and unreadable text go back unchanged, keeping their type. NaN is falsy
  // too, so it has to be caught before this line.
  if (!deger || !sayi) return deger;
  // The sign is set aside, so -6250 is shortened as 6250 and becomes -6,3bin.
  if (sayi < 0) return `-${number_to_words(-sayi, dil)}`;
  const birimler = dil === 'tr' ? turkce : diger;
  const kisalt = (bolen: number, basamak: number, birim: string) => {
    // Number() drops a trailing zero: 5049 gives "5.0", then 5. Without decimals the value is cut,
    // not rounded, so 999999 stays 999bin and never reads 1000bin.
    const kisa = basamak ? Number((sayi / bolen).toFixed(basamak)) : Math.floor(sayi / bolen);
    return String(kisa).replace('.', birimler.ondalik) + birim;
  };
  // The limits rise, so each line needs to test only its upper end.
  if (sayi < 5000) return metin_sayi(sayi, dil);
  if (sayi < 1e5) return kisalt(1e3, 1, birimler.bin);
  if (sayi < 1e6) return kisalt(1e3, 0, birimler.bin);
  if (sayi < 1e7) return kisalt(1e6, 2, birimler.milyon);
  if (sayi < 1e9) return kisalt(1e6, 0, birimler.milyon);
  if (sayi < 1e12) return kisalt(1e9, 1, birimler.milyar);
  return `1${birimler.trilyon}+`;
}
