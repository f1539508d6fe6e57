import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { KitapHakkinda } from './page/about/KitapHakkinda';
import { KitapSayfasi } from './page/KitapSayfasi';
import { IcerikQrKodu } from './page/qr/IcerikQrKodu';

export const ekranlar: EkranTablosu = {
  IcerikQrKodu: () => IcerikQrKodu,
  'kitap/[idSeo]': () => KitapSayfasi,
  'kitap/[idSeo]/hakkinda': () => KitapHakkinda,
};
