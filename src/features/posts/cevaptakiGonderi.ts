import type { Sayi } from '../../records/degerler';
import type { Gonderi } from '../../records/gonderi';
import { cevaptakiKayitlar } from './cevaptakiKayitlar';

/** What a reply's `gonderi` says about one post. */
export const cevaptakiGonderi = (cevaptaki: unknown, id: Sayi) =>
  cevaptakiKayitlar<Gonderi>(cevaptaki).find((kayit) => String(kayit.id) === String(id));
