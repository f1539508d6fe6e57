import type { Sayi } from './degerler';

/** A reader, book, author or topic, with what its links take. */
export type TakipIcerigi = {
  id?: Sayi;
  adi?: string;
  resim?: string;
  onay?: number;
  premium?: number;
  /** The web name of a book, an author or a topic. */
  seo_adi?: string;
  /** The user name of a reader. */
  kadi?: string;
};

/** Something that the member follows, and what is new there. */
export type TakiplerListeItem = {
  id: Sayi;
  renderTuru?: string;
  /** "okurlar", "kitaplar", "yazarlar" or "konular". */
  turu?: string;
  icerik?: TakipIcerigi | null;
  /** The newest posts in a line. */
  bilgi?: string;
  /** How many posts the member has not seen. */
  sayi?: Sayi;
  sonPaylasimZaman?: string;
  sonPaylasimId?: Sayi;
  /** The newest post that the member has seen. */
  uyeSonId?: Sayi;
  yeni?: boolean;
  puan?: number;
  /** Kept by the app: the posts with which the channel opens next time. */
  ilkSayfa?: object;
};
