/*
 * Maps the route patterns of the stories section to their screens. The values are functions, so a
 * component is looked up when its route is asked for and not while the table is built.
 * HikayemProfil reads its parameters under the same text 'hikayelerim/[id]', so the two must
 * change together.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { HikayeBolumYorumlar } from './comments/HikayeBolumYorumlar';
import { HikayemProfil } from './mine/HikayemProfil';
import { HikayeBolumProfil } from './read/HikayeBolumProfil';
import { HikayeProfil } from './read/HikayeProfil';
import { HikayeKategori } from './tab/HikayeKategori';
import { HikayelerSayfa } from './tab/HikayelerSayfa';
import { BolumEkleForm } from './write/BolumEkleForm';
import { HikayeEkleForm } from './write/HikayeEkleForm';

export const ekranlar: EkranTablosu = {
  hikayeler: () => HikayelerSayfa,
  'hikaye/[idSeo]': () => HikayeProfil,
  'hikaye/[idSeo]/[idSeoBolum]': () => HikayeBolumProfil,
  'hikaye/[idSeo]/[idSeoBolum]/yorumlar': () => HikayeBolumYorumlar,
  'hikayeler/[seo_adi]': () => HikayeKategori,
  'hikayeler/ekle': () => HikayeEkleForm,
  'hikayeler/bolumler/ekle': () => BolumEkleForm,
  'hikayelerim/[id]': () => HikayemProfil,
};
