import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GonderiEkranAl } from './post/GonderiEkranAl';

export const ekranlar: EkranTablosu = {
  'gonderi-ekran-al/[islemid]': () => GonderiEkranAl,
};
