import type { Sayi } from './degerler';

/** A story, as rows and links know it. */
export type Hikaye = {
  id: string | number;
  seo_adi: string;
  adi?: string;
  baslik?: string;
  resim?: string | null;
  sayiBolum?: Sayi;
  sayiOkunma?: Sayi;
  renderTuru?: string;
};

export type HikayeBolumu = {
  id: string | number;
  seo_adi: string;
  adi?: string;
  hikayeId: string | number;
  hikayeSeoAdi: string;
};
