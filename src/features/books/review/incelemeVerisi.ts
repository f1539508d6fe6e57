import type { Sayi } from '../../../api/kayit/degerler';
import type { Kitap } from '../../../api/kayit/kitap';
import type { Konu } from '../../../api/kayit/konu';
import { metinBirlestir } from '../../../base/metinBirlestir';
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

/** Words that the service had not taken when the app ended, and what it had then. */
export type KalanInceleme = {
  metinler: IncelemeMetinleri;
  kayitli: IncelemeMetinleri;
  /** The chosen topic. */
  konu?: Konu | null;
};

export const kalanAnahtari = (uyeId: unknown, kitapId: string) =>
  `incelemeKalani-${metni(uyeId)}-${kitapId}`;

export function kalaniKat(sunucu: IncelemeMetinleri, kalan?: KalanInceleme | null) {
  const inceleme = metni(kalan?.metinler?.inceleme);
  const digerleri = {
    baslik: metni(kalan?.metinler?.baslik) || sunucu.baslik,
    konuId: idMetni(kalan?.konu?.id) || sunucu.konuId,
  };
  if (!inceleme) return { ...sunucu, ...digerleri };
  const ayniMi = metni(kalan?.kayitli?.inceleme) === sunucu.inceleme;
  return {
    ...digerleri,
    inceleme: ayniMi ? inceleme : metinBirlestir(sunucu.inceleme, inceleme),
  };
}
