import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GeceModuIcerikBase } from './GeceModuIcerikBase';

export const ekranlar: EkranTablosu = {
  GeceModu: () => GeceModuIcerikBase,
};
