import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';

/** About how many views a budget buys, at a price for 1000 of them. */
export function gosterimHesapla(butce: Sayi | undefined, binFiyati: Sayi): number {
  const tutar = nu(butce) || 0;
  const fiyat = Number(binFiyati);
  return tutar > 0 && fiyat > 0 ? (tutar * 1000) / fiyat : 0;
}
