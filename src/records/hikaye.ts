import type { Isaret, Sayi } from './degerler';
import type { HikayeBolumYorum } from './hikayeBolumYorum';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

/** Enough of a chapter to open it. The next chapter and the read button don't know their story's id. */
export type HikayeBolumLinki = {
  id: Sayi;
  seo_adi: string;
  hikayeSeoAdi: string;
  hikayeId?: Sayi;
};

/** A chapter in a list of chapters. */
export type HikayeBolumOzet = HikayeBolumLinki & {
  baslik?: string;
  /** When it was published. */
  tarihsaat?: Sayi;
  /** How far the member has read, 0 to 100; missing when it was never opened. */
  yuzdelik?: Sayi;

  // Only the owner's story has these.
  isYayin?: Isaret;
  /** The last change. */
  tarihsaat_d?: Sayi;
  sayiKelime?: Sayi;
  /** The opening words. */
  metinFirst?: string;
};

/** A story, as cards, lists and its page show it. */
export type Hikaye = {
  id: Sayi;
  seo_adi: string;
  baslik?: string;
  resim?: string | null;
  aciklamaParse?: MetinParse;
  sayiBolum?: Sayi;
  sayiOkunma?: Sayi;
  sayiPuan?: Sayi;
  sayiGosterim?: Sayi;
  sayiYorum?: Sayi;
  isFinal?: Isaret;
  /** Chapters that the member has still to read. */
  kalanBolumSayisi?: Sayi;
  /** Chapters that are new to the member. */
  yeniBolumSayisi?: Sayi;
  /** The chapter that the read button opens; `sira` counts from 1. */
  okuItem?: HikayeBolumLinki & { sira?: Sayi };
  uyarilar?: string[];
  /** Why the story was taken off publication. */
  redSebepBaslik?: string;
  redSebepAciklama?: string;
  /** A layout that the service asks for. */
  uxTuru?: string;
  /** Tiles show the reading bar. */
  yatayOkumaCubugu?: Isaret;
  renderTuru?: string;

  // Only the story's own page has these.
  uye?: Partial<Okur>;
  telifBaslik?: string;
  telifAciklama?: string;
  bolumler?: HikayeBolumOzet[];
  duzenleYetki?: Isaret;
};

/** A chapter with its text. */
export type HikayeBolum = HikayeBolumLinki & {
  baslik?: string;
  hikayeBaslik?: string;
  hikaye?: Pick<Hikaye, 'id' | 'seo_adi' | 'baslik' | 'resim'>;
  uye?: Partial<Okur>;
  /** The writer's id. */
  uyeId?: Sayi;
  metinParse?: MetinParse;
  /** Missing on the last chapter. */
  sonraki?: HikayeBolumLinki;
  bolumler?: HikayeBolumOzet[];
  duzenleYetki?: Isaret;
  /** The member's rating, 1 to 10. */
  uyePuan?: Sayi;
  sayiOkunma?: Sayi;
  sayiPuan?: Sayi;
  sayiGosterim?: Sayi;
  sayiYorum?: Sayi;
  /** The first comments. */
  yorumlar?: HikayeBolumYorum[];
};

/** A story as its owner manages it. */
export type HikayemItem = {
  id: Sayi;
  seo_adi: string;
  baslik?: string;
  resim?: string | null;
  /** The last change. */
  tarihsaat_d?: Sayi;
  /** Kept as a draft by its owner. */
  isTaslak?: Isaret;
  isYayin?: Isaret;
  isFinal?: Isaret;
  silinme?: Isaret;
  /** Published chapters. */
  sayiBolum?: Sayi;
  /** Chapters that are not published. */
  sayiTaslak?: Sayi;
  sayiToplamBolum?: Sayi;
  sayiGosterim?: Sayi;
  sayiOkunma?: Sayi;
  sayiPuan?: Sayi;
  sayiYorum?: Sayi;
  redSebepBaslik?: string;
  redSebepAciklama?: string;
  bolumler?: HikayeBolumOzet[];
  /** Deleted since the list was loaded. */
  gizleRender?: boolean;
};
