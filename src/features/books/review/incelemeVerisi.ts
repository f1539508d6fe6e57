import type { Sayi } from '../../../api/kayit/degerler';
import type { Kitap } from '../../../api/kayit/kitap';
import type { Konu } from '../../../api/kayit/konu';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';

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

/** What the member writes. */
export type IncelemeMetinleri = { inceleme: string; baslik: string; konuId: string };

/** Ids come as text or as number, and 0 stands for none. */
export const idMetni = (id: unknown) => (nu(id) ? metni(id) : '');

export const incelemeMetinleri = (veri: IncelemeVerisi): IncelemeMetinleri => ({
  inceleme: metni(veri.inceleme),
  baslik: metni(veri.baslik),
  konuId: idMetni(veri.seciliKonu?.id) || idMetni(veri.konuId),
});

export const ayniMetinlerMi = (a: IncelemeMetinleri, b: IncelemeMetinleri) =>
  a.inceleme === b.inceleme && a.baslik === b.baslik && a.konuId === b.konuId;
