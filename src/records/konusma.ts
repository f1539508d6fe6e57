import type { Isaret, Sayi } from './degerler';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

export type MesajTuru = 'yazi' | 'resim' | 'video' | 'ses' | 'bilgi';

export type MesajVideosu = {
  id?: Sayi;
  video: string;
  genislik?: number;
  yukseklik?: number;
  saniye?: number;
  poster?: string | null;
  boyut?: number;
  tip?: string | null;
};

/** A message. One made on this phone has a temporary id until the service has stored it. */
export type Mesaj = {
  id: Sayi;
  /** The id that it was first shown under. */
  eskiId?: string;
  konusmaid: Sayi;
  uye: Partial<Okur>;
  mesaj: string;
  mesajParse?: MetinParse;
  mesajIcerikler?: unknown[];
  turu: MesajTuru;
  renderTuru: string;
  /** "1": read by the other side, or by the member. */
  durum?: Sayi;
  /** Belongs to a request: the sender isn't told that it was read. */
  diger?: Sayi;
  silindi?: Isaret;
  isGonderiliyor?: boolean;
  /** When its upload ended without an answer, in unix seconds: the service may have it. */
  cevapsizdenBeri?: number;
  resim?: string;
  ses?: string;
  sesSaniye?: string;
  video?: MesajVideosu;
  cevapVerilenMesaj?: Mesaj;
  /** The member's own reaction. */
  benimEmoji?: string;
  emojiler?: { baslik?: string; resim?: string; sayi?: number };
  tarihsaat?: Sayi;
  /** Unix seconds. */
  tarihsaatTime?: number;
};

export type KonusmaGrubu = {
  id?: Sayi;
  baslik?: string;
  resim?: string;
  /** The members' names. */
  uyeler?: string;
  aciklama?: string;
  aciklamaParse?: MetinParse;
  herkesDavetEtsin?: Isaret;
  yetkiDuzenle?: Isaret;
  yetkiUyeEkle?: Isaret;
};

/** A conversation, as rows, links and threads know it. */
export type Konusma = {
  konusmaid: Sayi;
  renderTuru?: string;
  /** "1": archived. */
  arsiv?: Sayi;
  /** "1": a request from a reader whom the member doesn't follow. */
  diger?: Sayi;
  /** "1": removed. */
  silinme?: Sayi;
  /** The last one. */
  mesaj?: Partial<Mesaj>;
  /** The newest rows of the thread, newest first. */
  sonMesajlar?: { id?: Sayi; renderTuru?: string; [alan: string]: unknown }[];
  uye?: Partial<Okur>;
  yaziyor?: boolean;
  okunma?: Sayi;
  gorulme?: Sayi;
  isGrup?: Isaret;
  grup?: KonusmaGrubu;
  isSessiz?: Isaret;
  sonBildirim?: {
    tarihsaatTime?: number;
    goruldu?: Isaret;
    gonderenUye?: { adi?: string };
    mesaj?: string;
  };
};
