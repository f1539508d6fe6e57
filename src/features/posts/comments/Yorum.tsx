import type { Sayi } from '../../../api/kayit/degerler';
import type { Gonderi } from '../../../api/kayit/gonderi';
import type { Yorum as YorumKaydi } from '../../../api/kayit/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';

export type YorumProps = {
  yorum: YorumKaydi;
  /** Stands alone under a post: no line above it. */
  tekliYorum?: boolean;
  gonderiUyeId?: Sayi;
  onPressYanitla?: (yorum: YorumKaydi) => BasmaEylemi;
  gonderi?: Gonderi;
};

/** Will show a comment. */
export const Yorum = (_props: YorumProps) => null;
