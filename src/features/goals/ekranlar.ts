import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { HedefGenelBakisIc } from './goal/HedefGenelBakisIc';
import { OkumaHedefiOlusturModal } from './goal/OkumaHedefiOlusturModal';
import { YillikFotoSayfa } from './photo/YillikFotoSayfa';
import { GonderiEkranAl } from './post/GonderiEkranAl';

export const ekranlar: EkranTablosu = {
  HedefGenelBakis: () => HedefGenelBakisIc,
  OkumaHedefiOlustur: () => OkumaHedefiOlusturModal,
  'okuma-fotografi/[uyeId]/[sene]': () => YillikFotoSayfa,
  'gonderi-ekran-al/[islemid]': () => GonderiEkranAl,
};
