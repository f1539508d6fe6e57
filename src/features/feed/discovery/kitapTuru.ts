import type { Sayi } from '../../../api/kayit/degerler';

/** A genre of books. */
export type KitapTuru = { adi?: string; seo_adi?: string; kitapSayisi?: Sayi; gosterim?: Sayi };
