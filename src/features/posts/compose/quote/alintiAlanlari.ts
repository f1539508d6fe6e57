import type { Kitap } from '../../../../api/kayit/kitap';
import type { Konu } from '../../../../api/kayit/konu';

/** What a member writes of a quote. */
export type AlintiMetinleri = { soz: string; baslik: string; sayfa: string; ekbilgi: string };

export type AlintiBaslangici = {
  kitap: Partial<Kitap>;
  konuSecili?: Konu;
  konuId: string;
  metinler: AlintiMetinleri;
};

/** What the route names: a quote to edit, a draft to go on with, or the book of a new quote. */
export type AlintiParams = Record<'id' | 'taslakId' | 'kitapId' | 'konuId' | 'baslik', string>;
