import type { ApiLinki } from '../../../links/LinkNesnesi';
import type { Isaret, Sayi } from '../../../records/degerler';
import type { Okur } from '../../../records/okur';

/** Something that happened around the member. */
export type BildirimKaydi = {
  id?: Sayi;
  bildiren?: unknown;
  /** What was done: "begen", "yorum", "takipet" … */
  bildiri?: string;
  uye?: Partial<Okur>;
  /** Those who did the same, when there are several. */
  uyeler?: Partial<Okur>[];
  /** How many more there are beside the two shown. */
  kalanSayi?: Sayi;
  yazi?: string;
  tarihsaat?: Sayi;
  resim?: string;
  isResimKitap?: Isaret;
  link?: ApiLinki;
};

/** New followers, or requests to follow, in one row. */
export type BildirimTakiplerKaydi = {
  renderTuru?: string;
  uyeler?: Partial<Okur>[];
  yazi?: string;
  sayi?: Sayi;
  nokta?: Isaret;
};

export const bildirimYaziFontSize = 14;
export const bildirimResimGen = 40;
