import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GonderiAlintilamalar } from './page/GonderiAlintilamalar';
import { GonderiDetaySayfasi } from './page/GonderiDetaySayfasi';
import { YorumDetaySayfasi } from './page/YorumDetaySayfasi';

export const ekranlar: EkranTablosu = {
  'gonderi/[id]': () => GonderiDetaySayfasi,
  'gonderi/[id]/alintilamalar': () => GonderiAlintilamalar,
  'yorum/[id]': () => YorumDetaySayfasi,
};
