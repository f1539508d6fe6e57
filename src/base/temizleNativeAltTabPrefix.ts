/*
 * Takes the first occurrence of each tab's name out of a text, wherever it stands: "AkisUstDetay"
 * becomes "Detay".
 */
import { nativeAltTablar } from './nativeAltTablar';

const sekmeler = Object.values(nativeAltTablar);

export function temizleNativeAltTabPrefix<T extends string | null | undefined>(ad: T): T {
  if (!ad) return ad;
  return sekmeler.reduce<string>((kalan, sekme) => kalan.replace(sekme, ''), ad) as T;
}
