import { createContext } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import type { GosterimTuru } from './gonderiIsaretleri';

/** What a member can do with a post. */
export type GonderiEtkilesimTuru =
  | 'gonderiDetay'
  | 'metinDevaminiOku'
  | 'metinDahaFazla'
  | 'baglantiTiklandi'
  | 'profilZiyaret'
  | 'gonderiMenu'
  | 'disaridaPaylas'
  | 'baglantiKopyala'
  | 'ekranGoruntusu'
  | 'mesajGonder'
  | 'gonderiBildir'
  | 'gonderiyiTakipEt'
  | 'gonderiyiTakipEtVazgec'
  | 'gonderiAkistaGizle'
  | 'gonderiAkistaGizleVazgec'
  | 'arti1le'
  | 'arti1Vazgec'
  | 'begen'
  | 'begenVazgec'
  | 'begenCift'
  | 'paylas'
  | 'paylasVazgec'
  | 'alintila'
  | 'kaydet'
  | 'kaydetVazgec'
  | 'reklamButonTiklandi'
  | 'resimScroll'
  | 'resimBuyut'
  | 'yorumYap'
  | 'youmlariAc'
  | 'videoIzleniyor'
  | 'videoSesAcildi'
  | 'videoSesKapatildi';

export type Etkilesim = {
  gonderi: Gonderi;
  turu: GonderiEtkilesimTuru;
  /** Further fields; one of a name already there takes its place. */
  ekData?: Record<string, unknown>;
};

export type Gosterim = { gonderi: Gonderi; gosterimTuru: GosterimTuru; debugAdi: string };

export type Raporlar = {
  etkilesimEkle: (etkilesim: Etkilesim) => void;
  gosterimEkle: (gosterim: Gosterim) => void;
};

const sessiz: Raporlar = { etkilesimEkle: () => {}, gosterimEkle: () => {} };

/** One sender for all posts: a card has a dozen views that report. */
export const RaporlarContext = createContext(sessiz);
