import type { Isaret, Sayi } from '../../../records/degerler';

/** What the member may do with a post. What is absent, empty or 0 is not offered. */
export type GonderiMenusu = {
  bildir?: Isaret;
  /** 1: off, 2: on. */
  bildirimDurumu?: Isaret;
  sabitDurumu?: Isaret;
  akistaGizle?: Isaret;
  yorumAyari?: Sayi;
  isKonuAyariVar?: Isaret;
  isArsivButonu?: Isaret;
  /** The titles of the rows to delete and to edit. */
  kaldir?: string;
  duzenle?: string;
  gecmis?: Isaret;
  /** Present, also as 0, for those who may change them. */
  spamKontrolIsProblemli?: Isaret;
  spamKontrolIsSupheli?: Isaret;
  /** A note under the menu. */
  bilgi?: string;
};

/** Told by a row that has changed the post, with the record or records of its reply. */
export type MenuDegisti = (cevap?: { gonderi?: unknown; [alan: string]: unknown }) => void;

export type MenuOgesiProps = {
  id: Sayi;
  setHiddenVisible: () => void;
  onChange: MenuDegisti;
};

export const doluMu = (deger: unknown) => !!deger && deger !== '0';
