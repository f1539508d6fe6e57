import type { Isaret, Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import type { Konu } from '../../../records/konu';
import type { MetinParse } from '../../../records/metinParse';
import type { Okur } from '../../../records/okur';
import type { Baglanti } from '../links/baglanti';

/** How many there are, and some of them. */
export type KisaOzet = {
  sayi?: Sayi;
  liste?: { adi?: string; resim?: string | null }[] | null;
};

export type SuAndaOkunan = {
  kitap?: Kitap;
  /** The page reached. */
  sayfa?: Sayi;
  yuzde?: Sayi;
  /** A post to open in place of the book. */
  gonderiId?: Sayi;
};

export type OkurBilgisi = { icon?: string; yazi?: string; kilit?: Isaret };

/** A reader as the reader's own profile shows one. */
export type ProfilOkuru = Partial<Okur> & {
  bilgiParse?: MetinParse | null;
  bilgiler?: OkurBilgisi[] | null;
  konular?: Konu[] | null;
  buSeneHedefi?: { sene?: Sayi; okudu?: Sayi; hedef?: Sayi; islemid?: Sayi } | null;
  baglantilar?: Baglanti[] | null;
  suAndaOkuyor?: { sayi?: Sayi; liste?: SuAndaOkunan[] | null } | null;
  okuduDuz?: Sayi;
  takipEttigiSayisiDuz?: Sayi;
  takipciSayisiDuz?: Sayi;
  incelemeSayisiDuz?: Sayi;
  alintiSayisiDuz?: Sayi;
  iletiSayisiDuz?: Sayi;
  tanidikTakipci?: KisaOzet | null;
  ortakKitap?: KisaOzet | null;
  hikayeSayisi?: Sayi;
  turAdi?: string;
  turKisaAdi?: string;
  grupTurId?: Sayi;
  isYeniOkur?: Isaret;
  isSikiOkur?: Isaret;
  /** A value not seen before asks the open profile to load its rows again. */
  _icerikYenile?: unknown;
};
