import { yuzdelik_hesapla } from '../../../base/yuzdelik_hesapla';
import type { Sayi } from '../../../records/degerler';

/** How much of a book has been read, from 0 to 100. */
export const okumaYuzdesi = (sayfa?: Sayi, toplamSayfa?: Sayi) =>
  Math.min(100, yuzdelik_hesapla(Number(toplamSayfa) || 0, Number(sayfa) || 0));
