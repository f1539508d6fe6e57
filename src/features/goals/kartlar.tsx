/*
 * Supplies one list card, `satir.raporButon`, which hands the row's item to a full-width
 * `YillikButon`.
 */
import type { Kartlar, Satir } from '../../lists/kartlar';
import type { RaporButonKaydi } from '../../records/okumaRaporu';
import { YillikButon } from './YillikButon';

export const hedefKartlari: Kartlar = {
  satir: {
    raporButon: ({ item }: Satir<RaporButonKaydi>) => (
      <YillikButon item={item} className="w-full md-:ph-4 pv-3" />
    ),
  },
};
