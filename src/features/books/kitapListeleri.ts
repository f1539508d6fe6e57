/*
 * Describes the service's answer for the ready-made lists, with its keys derived from the tuple of
 * kinds.
 */
import type { ApiLinki } from '../../links/LinkNesnesi';
import type { Sayi } from '../../records/degerler';

export type KesfetListesi = {
  liste?: string;
  baslik?: string;
  aciklama?: string;
  link?: ApiLinki | null;
  isBuyuk?: unknown;
};
export type KitapTuru = { adi?: string; seo_adi?: string; kitapSayisi?: Sayi; gosterim?: Sayi };

/**
 * The page draws its filters in this order, and adding a kind widens KesfetTuru and the answer's
 * type with it.
 */
export const kesfetTurleri = ['kitaplar', 'yazarlar', 'dergiler', 'cevirmenler'] as const;
export type KesfetTuru = (typeof kesfetTurleri)[number];

export type KitapListeleriCevabi = { [turu in KesfetTuru]?: KesfetListesi[] | null } & {
  kitapTurleri?: KitapTuru[] | null;
};
