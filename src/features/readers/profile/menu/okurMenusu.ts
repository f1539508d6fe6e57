import type { Isaret } from '../../../../records/degerler';

/** What the service lets the member do with a reader. */
export type OkurMenuBilgisi = {
  isKaydedildi?: Isaret;
  paylasimlariGizleme?: Isaret;
  gecmis?: Isaret;
  askiyaAl?: Isaret;
  askiyiGeriAl?: Isaret;
  /** Present at all: the reader's ads can be turned off. */
  isReklamlarKapatildi?: Isaret | null;
  sil?: Isaret;
  silGeriAl?: Isaret;
  kutuphanecilikIslemleri?: Isaret;
  duzLinkler?: { baslik?: string; link?: string }[] | null;
};
