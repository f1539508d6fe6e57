import type { Isaret, Sayi } from './degerler';

/** A two-state button that the service describes whole. */
export type ButonAjaxVerisi = {
  /** The label in state 1; without it the button is empty. */
  bir?: string;
  /** The label in every other state. */
  iki?: string;
  durum?: Sayi | null;
  birMesaj?: string;
  ikiMesaj?: string;
  /** What a press asks for. */
  link?: string;
  /** The state in which a press asks `onayYazisi` first. */
  onay?: Sayi | null;
  onayYazisi?: string;
  disabled?: Isaret | null;
};
