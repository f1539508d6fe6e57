import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { metniBasla } from '../../../forms/metniBasla';
import type { Taslak } from '../../../forms/taslak';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import type { Konu } from '../../../records/konu';

/** A member's review of a book as the service knows it. */
export type IncelemeVerisi = {
  inceleme?: string | null;
  baslik?: string | null;
  konuId?: Sayi | null;
  seciliKonu?: Konu | null;
  /** The post that the review was published as. */
  islemId?: Sayi | null;
  aciklama?: string | null;
  kitap?: Partial<Kitap> | null;
};

/** What the member writes, and the post that it was published as. */
export type Inceleme = {
  inceleme: string;
  baslik: string;
  konuId: string;
  konu?: Konu | null;
  islemId: string;
};

/** Ids come as text or as number, and 0 stands for none. */
export const idMetni = (id: unknown) => (nu(id) ? metni(id) : '');

/** Takes over what the service had when it was asked. */
export function incelemeyeBasla(taslak: Taslak<Inceleme>, veri: IncelemeVerisi, soruldu?: number) {
  const gelen = {
    inceleme: metni(veri.inceleme),
    baslik: metni(veri.baslik),
    konuId: idMetni(veri.seciliKonu?.id) || idMetni(veri.konuId),
    konu: veri.seciliKonu,
    islemId: idMetni(veri.islemId),
  };
  metniBasla(taslak, 'inceleme', gelen, soruldu);
}
