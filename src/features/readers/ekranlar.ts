import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { OkurlarSayfasi } from './OkurlarSayfasi';

export const ekranlar: EkranTablosu = {
  okurlar: () => OkurlarSayfasi,
};
