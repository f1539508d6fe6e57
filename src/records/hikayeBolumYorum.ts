import type { Isaret, Sayi } from './degerler';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

/** How many replies lie in one direction, and from which one they are asked for. */
export type YanitSayisi = { sayi?: Sayi; yanitId?: Sayi };

/** A comment on a chapter, or a reply to one. */
export type HikayeBolumYorum = {
  id: Sayi;
  /** For a reply: the comment that it answers. */
  ustYorumId?: Sayi;
  uye?: Partial<Okur>;
  /** As written. */
  yorum?: string;
  yorumParse?: MetinParse;
  isBegenildi?: Isaret;
  sayiBegeni?: Sayi;
  sayiYanit?: Sayi;
  tarihsaat?: Sayi;
  /** The member may delete or edit it. */
  menuSil?: Isaret;
  menuDuzenle?: Isaret;
  /** The reply shown with the comment, and how many stand before and after it. */
  yanit?: HikayeBolumYorum | null;
  oncekiSayi?: YanitSayisi | null;
  sonrakiSayi?: YanitSayisi | null;
  renderTuru?: string;
  /** Deleted here. */
  gizleRender?: boolean;
  /** Replies written here since the comment was read. */
  yeniYanitlar?: HikayeBolumYorum[];
};
