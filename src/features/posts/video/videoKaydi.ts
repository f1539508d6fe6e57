import type { Sayi } from '../../../records/degerler';
import type { Konu } from '../../../records/konu';
import type { MetinParse } from '../../../records/metinParse';

/** A member's own video, as lists and the edit form get it. Any field may be missing. */
export type VideoKaydi = {
  id: Sayi;
  durum?: string;
  baslik?: { adi?: string } | null;
  konu?: Partial<Konu> | null;
  /** The post made for it. */
  islemid?: Sayi;
  aciklama?: string;
  aciklamaParse?: MetinParse;
  video?: { video?: string; poster?: string } | null;
};
