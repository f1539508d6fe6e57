import type { Isaret, Sayi } from './degerler';
import type { Konu } from './konu';
import type { Yazar } from './yazar';

export type BaskiBilgileri = {
  okunmaSayisi?: string | number;
  yayinevi?: string;
  baskiYili?: string | number;
  baskiYazi?: string;
  sayfaSayisi?: string | number;
  ilkBaskiYazi?: string;
  incelemeSayisi?: Sayi;
  alintiSayisi?: Sayi;
  /** How long it takes to read, in words. */
  tahminiSure?: string;
  isbn?: Sayi;
  ulke?: { baslik?: string };
  dil?: { baslik?: string };
  format?: { baslik?: string };
};

/** A book, or one edition of it. */
export type Kitap = {
  id: string | number;
  /** The web name, which fills the page's address. */
  seo_adi: string;
  adi: string;
  resim?: string | null;
  /** Out of 10, shown as it comes. */
  puan?: string | number;
  /** How many have read it, as text and as a plain number. */
  okudu?: string | number;
  okuduDuz?: string | number;
  ekBilgi?: string;
  /** The rank in a ranked list. */
  b?: string | number;
  /** Non-zero: the book's page is not published. */
  silinme?: string | number;
  yazarlar?: Yazar[];
  /** The first author's name, in posts. */
  ilkYazar?: string;
  /** A post about the book. */
  gonderiId?: string | number;
  okumaDurumuButon?: { yazi?: string; durum?: string | number };
  /** The book that groups this edition with its sisters. */
  ustBaskiId?: string | number;
  baskiBilgileriArray?: BaskiBilgileri;
  altbaslik?: string;
  /** The large cover. */
  resimB?: string | null;
  /** An edition's publisher, year and pages as one text. */
  baskiBilgileri?: string;
  /** The author of an edition. */
  yazarAdi?: string;
  /** Authors by what they did. */
  yazarGruplari?: { baslik?: string; yazarlar?: Yazar[] }[];
  puan_kisiDuz?: Sayi;
  begeniDuz?: Sayi;
  gosterimDuz?: Sayi;
  takipDurum?: Isaret;
  konular?: Konu[];
  /** Stands above the page in large letters. */
  kritikHata?: string;
  renderTuru?: string;
};
