import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Isaret, Sayi } from '../../../records/degerler';

/** A figure with its label, and what it means. */
export type GonderiIstatistikSatiri = {
  baslik?: string;
  sayi?: Sayi;
  bilgi?: string;
  /** Chooses the icon. */
  seo?: string;
};

export type GonderiIstatistikSayisi = {
  seo?: string;
  sayi?: Sayi;
  /** What one of them weighs. */
  carpan?: Sayi;
};

export type GonderiIstatistikCevabi = ApiCevabi & {
  buyukSeoGruplari?: GonderiIstatistikSatiri[];
  seoGruplari?: GonderiIstatistikSatiri[];
  butunSayilar?: GonderiIstatistikSayisi[];
  reklamlar?: Record<string, unknown>[];
  reklamOlustur?: Isaret;
};
