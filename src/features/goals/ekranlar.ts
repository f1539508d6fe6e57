import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GonderiEkranAl } from './post/GonderiEkranAl';
import { OkumaRaporu } from './report/OkumaRaporu';

export const ekranlar: EkranTablosu = {
  'okuma-raporu/[uyeId]/[sene]': () => OkumaRaporu,
  'gonderi-ekran-al/[islemid]': () => GonderiEkranAl,
};
