import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { KitapHakkinda } from './page/about/KitapHakkinda';
import { KitapSayfasi } from './page/KitapSayfasi';
import { IcerikQrKodu } from './page/qr/IcerikQrKodu';
import { UyeKitapIncelemeBase } from './review/UyeKitapIncelemeBase';

export const ekranlar: EkranTablosu = {
  IcerikQrKodu: () => IcerikQrKodu,
  IncelemeYaz: () => UyeKitapIncelemeBase,
  'kitap/[idSeo]': () => KitapSayfasi,
  'kitap/[idSeo]/hakkinda': () => KitapHakkinda,
};
