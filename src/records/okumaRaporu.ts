import type { Sayi } from './degerler';
import type { Konu } from './konu';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

export type RaporKitabi = {
  resim?: string | null;
  adi?: string;
  altYazi?: string;
  yazarAdi?: string;
};
export type RaporYazari = { resim?: string | null; adi?: string; bilgi?: string };
/** A language, a country or a genre. */
export type RaporTuru = { baslik?: string; bilgi?: string };

export type RaporAyi = {
  baslik?: string;
  bilgi?: string;
  liste?: Pick<RaporKitabi, 'resim' | 'adi'>[];
  /** Books beyond those in the list. */
  ekstraSayisi?: Sayi;
};

export type RaporSenesi = { baslik?: Sayi; kitapSayisi?: Sayi; sayfaSayisi?: Sayi };

export type RaporAlintisi = {
  sozParse?: MetinParse;
  yazar?: { adi?: string; resim?: string | null };
  kitap?: { adi?: string };
  begeniSayisi?: Sayi;
};

/** What a member read in a year; the texts and counts come ready to be shown. */
export type OkumaRaporuKaydi = {
  sene?: Sayi;
  /** The year in the titles of the later slides. */
  seneRw?: { sene?: Sayi };
  uye?: Partial<Okur>;
  hedefKitapSayisi?: Sayi;
  okudu?: Sayi;
  incelemeSayisi?: Sayi;
  alintiSayisi?: Sayi;
  sayfa?: Sayi;
  sayfaGun?: Sayi;
  dakikaMetin?: Sayi;
  dakikaGun?: Sayi;
  /** The topic of posts made from the report. */
  konu?: Partial<Konu>;
  enBegendigiKitaplar?: RaporKitabi[] | null;
  /** January to December. */
  aylik?: RaporAyi[] | null;
  seneler?: RaporSenesi[] | null;
  yazarlarSene?: RaporYazari[] | null;
  dillerSene?: RaporTuru[] | null;
  ulkelerSene?: RaporTuru[] | null;
  turlerSene?: RaporTuru[] | null;
  alinti?: RaporAlintisi | null;
};

/** The way to a member's report, and to the photo of their year. */
export type RaporButonKaydi = {
  uyeId: Sayi;
  sene: Sayi;
  isFotoVar?: boolean;
  fotoKonu?: Partial<Konu>;
  renderTuru?: string;
};
