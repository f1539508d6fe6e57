/*
 * Maps two row kinds, `istek` and `kayit`, to the components that draw them, handing each row's
 * item on as the only prop.
 */
import type { Kartlar, Satir } from '../../lists/kartlar';
import type { DegisiklikKaydi } from '../../records/degisiklikKaydi';
import type { KutuphaneciIstegi } from '../../records/kutuphaneciIstegi';
import { Kayit } from './records/Kayit';
import { Istek } from './requests/Istek';

export const kutuphaneKartlari: Kartlar = {
  satir: {
    istek: ({ item }: Satir<KutuphaneciIstegi>) => <Istek item={item} />,
    kayit: ({ item }: Satir<DegisiklikKaydi>) => <Kayit item={item} />,
  },
};
