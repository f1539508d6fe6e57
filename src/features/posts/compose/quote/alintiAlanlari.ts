import type { Taslak } from '../../../../forms/taslak';
import type { KonuAlanlari } from '../../../../forms/topic/taslakKonusu';
import type { Kitap } from '../../../../records/kitap';

/** What a member writes of a quote. */
export type AlintiMetinleri = Record<'soz' | 'baslik' | 'sayfa' | 'ekbilgi', string> & KonuAlanlari;

export type AlintiBaslangici = {
  kitap: Partial<Kitap>;
  taslak: Taslak<AlintiMetinleri>;
};

/** What the route names: a quote to edit, a draft to go on with, or the book of a new quote. */
export type AlintiParams = Record<'id' | 'taslakId' | 'kitapId' | 'konuId' | 'baslik', string>;
