import type { Kitap } from '../../../../api/kayit/kitap';
import type { Konu } from '../../../../api/kayit/konu';
import type { FormOzuTaslagi } from '../../../../forms/fields/useFormOzuTaslagi';

/** What a member writes of a quote. */
export const alintiAlanlari = ['soz', 'baslik', 'sayfa', 'ekbilgi'] as const;
type AlintiAlani = (typeof alintiAlanlari)[number];
export type AlintiMetinleri = Record<AlintiAlani, string>;
export type AlintiTaslagi = FormOzuTaslagi<AlintiAlani>;

export type AlintiBaslangici = {
  kitap: Partial<Kitap>;
  konuSecili?: Konu;
  konuId: string;
  /** As the service has them. */
  kayitli: AlintiMetinleri;
  /** With what was written since, and not sent. */
  metinler: AlintiMetinleri;
};

/** What the route names: a quote to edit, a draft to go on with, or the book of a new quote. */
export type AlintiParams = Record<'id' | 'taslakId' | 'kitapId' | 'konuId' | 'baslik', string>;
