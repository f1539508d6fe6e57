import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';

/** "3 şikayet, 2 itiraz": what is not there is left out. */
export const bekleyenYazisi = (...sayilar: [sayi: Sayi | undefined, ad: string][]) =>
  sayilar
    .filter(([sayi]) => nu(sayi) > 0)
    .map(([sayi, ad]) => `${sayi} ${ad}`)
    .join(', ');
