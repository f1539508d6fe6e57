import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { PageVideoEkle } from './video/add/PageVideoEkle';
import { PageVideolarim } from './video/mine/PageVideolarim';

export const ekranlar: EkranTablosu = {
  'videolar/ekle': () => PageVideoEkle,
  videolarim: () => PageVideolarim,
};
