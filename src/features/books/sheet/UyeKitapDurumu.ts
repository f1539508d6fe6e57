import { nu } from '../../../base/nu';
import type { Isaret, Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import type { UyeAyarKaydi } from '../../settings/UyeAyar';

/** One of the member's shelves, or a genre that may become one. */
export type Raf = {
  id?: Sayi;
  /** The genre whose title the shelf keeps. */
  turId?: Sayi;
  baslik?: string;
  kitapSayisi?: Sayi;
  gizlilik?: Sayi;
  /** The book of the sheet stands on it. */
  active?: Isaret;
};

export type Raflar = { liste?: Raf[]; turListe?: Raf[] };

/** What the member keeps about one edition. */
export type UyeKitapDurumu = {
  okumaSayi?: Isaret;
  sayfaVeri?: { sayfa?: Sayi; sayfa2?: Sayi; gizlilik?: UyeAyarKaydi };
  /** "DD.MM.YYYY" */
  tarihVeri?: { okuyorTarihsaat?: string; okuduTarihsaat?: string };
  begeniDurum?: Isaret;
  puan?: Sayi;
  kutuphaneDurum?: Isaret;
  kitap?: Kitap;
  notYazi?: string;
  incelemeVeri?: { inceleme?: string };
  raflar?: Raflar;
  /** When the app asked for it, in milliseconds. */
  soruldu?: number;
  /** Changes that were on their way then: this record may not know of them. */
  surenler?: Promise<void>;
};

/** -1: not in the library. "Want to read" comes as the text "0": the number means that there is no status. */
export const okumaSayisi = (okumaSayi: UyeKitapDurumu['okumaSayi']): number => {
  const sayi = okumaSayi ? nu(okumaSayi) : -1;
  return Number.isNaN(sayi) ? -1 : sayi;
};
