import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import type { Okur } from '../../../records/okur';
import type { Yazar } from '../../../records/yazar';

/** A link on a reader's profile, or a heading between links. */
export type Baglanti = {
  id: Sayi;
  /** A key of `baglantiTurlerConfig`. */
  tur: string;
  deger?: string;
  baslik?: string | null;
  /** Shown in place of the value. */
  kisaLink?: string | null;
  kitap?: Kitap | null;
  yazar?: Yazar | null;
  okur?: Partial<Okur> | null;
  gonderi?: { id: Sayi; uye?: Partial<Okur> | null } | null;
};
