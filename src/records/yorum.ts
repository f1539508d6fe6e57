import type { Isaret, Sayi } from './degerler';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

/** A comment on a post, or a reply to a comment. */
export type Yorum = {
  id: Sayi;
  eskiId?: Sayi;
  /** The post. */
  islemid?: Sayi;
  /** For a reply: the comment that it answers. */
  ustYorumId?: Sayi;
  uye?: Partial<Okur>;
  tarihsaat?: Sayi;
  /** As written. */
  yorum?: string;
  yorumParse?: MetinParse;
  begeniSayisi?: Sayi;
  buton?: {
    begeni?: Isaret;
    begenDisable?: Isaret;
    begeniDisable?: Isaret;
    yorumDisable?: Isaret;
    /** Why it can't be answered. */
    yanitEngel?: string;
  };
  menu?: { isYorumTakip?: Isaret; gecmis?: Isaret; duzenlemeBilgi?: string };
  yorumSayisi?: Sayi;
  /** The reply shown with the comment. */
  yanit?: Yorum;
  oncekiYanitSayisi?: Sayi;
  sonrakiYanitSayisi?: Sayi;
  oneCikan?: Isaret;
  isKucultuldu?: Isaret;
  /** Removed, and drawn no more. */
  gizleRender?: boolean;
  renderTuru?: string;
};
