/*
 * Ties the route names of this feature to their screens. Each entry is a function that returns the
 * component itself, not a drawn element, and names in brackets are parameters of the path.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { HedefGenelBakisIc } from './goal/HedefGenelBakisIc';
import { OkumaHedefiOlusturModal } from './goal/OkumaHedefiOlusturModal';
import { YillikFotoSayfa } from './photo/YillikFotoSayfa';
import { GonderiEkranAl } from './post/GonderiEkranAl';
import { OkumaRaporu } from './report/OkumaRaporu';

export const ekranlar: EkranTablosu = {
  'okuma-raporu/[uyeId]/[sene]': () => OkumaRaporu,
  HedefGenelBakis: () => HedefGenelBakisIc,
  OkumaHedefiOlustur: () => OkumaHedefiOlusturModal,
  'okuma-fotografi/[uyeId]/[sene]': () => YillikFotoSayfa,
  'gonderi-ekran-al/[islemid]': () => GonderiEkranAl,
};
