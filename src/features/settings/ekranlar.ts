import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GeceModuIcerikBase } from './GeceModuIcerikBase';
import { HesapSayfasi } from './HesapSayfasi';

export const ekranlar: EkranTablosu = {
  GeceModu: () => GeceModuIcerikBase,
  hesap: () => HesapSayfasi,
};
