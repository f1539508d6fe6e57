import type { DegisiklikKaydi } from '../../api/kayit/degisiklikKaydi';
import type { KutuphaneciIstegi } from '../../api/kayit/kutuphaneciIstegi';
import type { Kartlar, Satir } from '../../lists/kartlar';
import { Kayit } from './records/Kayit';
import { Istek } from './requests/Istek';

export const kutuphaneKartlari: Kartlar = {
  satir: {
    istek: ({ item }: Satir<KutuphaneciIstegi>) => <Istek item={item} />,
    kayit: ({ item }: Satir<DegisiklikKaydi>) => <Kayit item={item} />,
  },
};
