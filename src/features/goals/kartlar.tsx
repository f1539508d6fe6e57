import type { Kartlar } from '../../lists/kartlar';
import { YillikButon } from './YillikButon';

export const hedefKartlari: Kartlar = {
  satir: {
    raporButon: ({ item }) => <YillikButon item={item} className="w-full md-:ph-4 pv-3" />,
  },
};
