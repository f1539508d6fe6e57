import type { Isaret, Sayi } from './degerler';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';

/** How many books a reader means to read in a year, and how far they are. */
export type OkumaHedefi = {
  /** Only a saved goal has one. */
  id?: Sayi;
  sene?: Sayi;
  hedef?: Sayi;
  okudu?: Sayi;
  /** Pages read in the year. */
  sayfa?: Sayi;
  incelemeSayisi?: Sayi;
  alintiSayisi?: Sayi;
  /** Lines that the service has written out. */
  kalanGun?: string;
  okuduSirasi?: string;
  /** The signed-in member may change it. */
  edit?: Isaret;
  uye?: Partial<Okur>;
  /** The message as it was written. */
  metinOrj?: string;
  metinParse?: MetinParse;
  metinUzunParse?: MetinParse;
};
