import type { Sayi } from '../../../records/degerler';
import type { Okur } from '../../../records/okur';

export type OkurlukKontrolu = {
  turu?: string;
  /** What is asked for, as the service words it. */
  satir?: string;
  sonuc?: boolean;
  /** How the reader stands. */
  sonucYazi?: Sayi;
};

export type OkurlukSeviyesi = {
  /** The reader meets the level. */
  sonuc?: boolean;
  kontroller?: OkurlukKontrolu[];
  basarili?: number;
  toplam?: number;
};

export type SeviyeAdi = 'yeni' | 'okur' | 'siki';

export type OkurlukVerileri = {
  yeniKontroller?: OkurlukSeviyesi;
  okurKontroller?: OkurlukSeviyesi;
  sikiOkurluk?: OkurlukSeviyesi;
  /** Whose levels these are. */
  okur?: Partial<Okur>;
  isYeni?: boolean;
  isOkur?: boolean;
  isSiki?: boolean;
  sinirlar?: { baslik?: string; sinirlar?: Partial<Record<SeviyeAdi, Sayi>> }[];
  /** `seviye`: the lowest level that has the feature, from 0. */
  okurlukOzellikler?: { baslik?: string; seviye?: Sayi }[];
  okurlukSSS?: { baslik?: string; aciklama?: string }[];
};
