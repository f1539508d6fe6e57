/*
 * Maps the route names of the posts feature to their page components. Each entry is a function
 * that returns the component, so the binding is read when the route is looked up and not while the
 * table is being built. The imports are static all the same, so loading this module loads the
 * pages too.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { IletiPaylasPage } from './compose/IletiPaylasPage';
import { AlintiEkleWeb } from './compose/quote/AlintiEkleWeb';
import { GonderilerHam } from './lists/GonderilerHam';
import { GonderilerKlasorSayfasi } from './lists/GonderilerKlasorSayfasi';
import { KaydeidlenlerPage } from './lists/KaydeidlenlerPage';
import { OkumalarHam } from './lists/OkumalarHam';
import { TaslaklarHam } from './lists/TaslaklarHam';
import { GonderiAlintilamalar } from './page/GonderiAlintilamalar';
import { GonderiDetaySayfasi } from './page/GonderiDetaySayfasi';
import { YorumDetaySayfasi } from './page/YorumDetaySayfasi';
import { KisaVideolarSayfasi } from './short/KisaVideolarSayfasi';
import { GonderiIstatistikleri } from './stats/GonderiIstatistikleri';
import { PageVideoEkle } from './video/add/PageVideoEkle';
import { PageVideolarim } from './video/mine/PageVideolarim';

export const ekranlar: EkranTablosu = {
  GonderiIstatistikleri: () => GonderiIstatistikleri,
  // One page serves new quotes, drafts and edits; the route parameters decide which it is.
  AlintiEkle: () => AlintiEkleWeb,
  'ileti-paylas': () => IletiPaylasPage,
  'gonderi/[id]': () => GonderiDetaySayfasi,
  'gonderi/[id]/alintilamalar': () => GonderiAlintilamalar,
  'yorum/[id]': () => YorumDetaySayfasi,
  gonderiler: () => GonderilerHam,
  'gonderiler/[klasor]': () => GonderilerKlasorSayfasi,
  okumalar: () => OkumalarHam,
  kaydedilenler: () => KaydeidlenlerPage,
  taslaklar: () => TaslaklarHam,
  // Shares its component with 'video/[id]', so that page has to work with and without an id.
  video: () => KisaVideolarSayfasi,
  'video/[id]': () => KisaVideolarSayfasi,
  'videolar/ekle': () => PageVideoEkle,
  videolarim: () => PageVideolarim,
};
