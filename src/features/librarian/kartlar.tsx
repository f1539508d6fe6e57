import type { KutuphaneciIstegi } from '../../api/kayit/kutuphaneciIstegi';
import type { Kartlar, Satir } from '../../lists/kartlar';
import { Istek } from './requests/Istek';

export const kutuphaneKartlari: Kartlar = {
  satir: {
    istek: ({ item }: Satir<KutuphaneciIstegi>) => <Istek item={item} />,
  },
};
