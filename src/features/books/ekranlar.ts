import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { UyeKitapIncelemeBase } from './review/UyeKitapIncelemeBase';

export const ekranlar: EkranTablosu = {
  IncelemeYaz: () => UyeKitapIncelemeBase,
};
