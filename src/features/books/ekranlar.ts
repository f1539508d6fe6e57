/*
 * Maps the route names of the book screens to functions that return the component, not an element
 * of it.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { YazarSayfasi } from './author/YazarSayfasi';
import { PageKitaplar } from './discover/PageKitaplar';
import { KitapHakkinda } from './page/about/KitapHakkinda';
import { KitapSayfasi } from './page/KitapSayfasi';
import { IcerikQrKodu } from './page/qr/IcerikQrKodu';
import { UyeKitapIncelemeBase } from './review/UyeKitapIncelemeBase';
import { PageKitapligim } from './shelf/PageKitapligim';
import { PageNeOkusam } from './shelf/PageNeOkusam';
import { RafDetay } from './shelf/RafDetay';

export const ekranlar: EkranTablosu = {
  IcerikQrKodu: () => IcerikQrKodu,
  IncelemeYaz: () => UyeKitapIncelemeBase,
  '[id]/kitaplari/[raf]': () => RafDetay,
  // This route and the next three share one component, which picks its first kind by comparing the
  // page name with kesfetTurleri. A name that differs from the entry there would open on the
  // books.
  kitaplar: () => PageKitaplar,
  yazarlar: () => PageKitaplar,
  dergiler: () => PageKitaplar,
  cevirmenler: () => PageKitaplar,
  'kitap/[idSeo]': () => KitapSayfasi,
  'kitap/[idSeo]/hakkinda': () => KitapHakkinda,
  kitapligim: () => PageKitapligim,
  'ne-okusam': () => PageNeOkusam,
  'yazar/[seo_adi]': () => YazarSayfasi,
};
