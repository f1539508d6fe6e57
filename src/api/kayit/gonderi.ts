import type { Kitap } from './kitap';
import type { Okur } from './okur';
import type { Yorum } from './yorum';

/** A post. */
export type Gonderi = {
  id: string | number;
  /** In changes: the id of the post that this one replaces. */
  eskiId?: string | number;
  turu?: string;
  kaynak?: unknown;
  uye?: Partial<Okur>;
  /** The comment shown with the post. */
  yorum?: Partial<Yorum>;
  /** The book that the post is about. */
  alt?: { kitaplar?: Partial<Kitap> };
  begeniSayisi?: number;
  buton?: Record<string, number>;
  /** True: removed, and drawn no more. */
  gizleRender?: boolean;
  renderTuru?: string;
  ustYaziTuru?: string;
  ustYaziUye?: unknown;
  ustYazi?: unknown;
  yer?: unknown;
  ustIdFarkliMi?: unknown;
  ustId?: string | number;
  sabit?: unknown;
  /** A new value makes an open post reload its comments. */
  gonderiDetayYenile?: number;
};
