import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { ReklamlarHakkindaNative } from './about/ReklamlarHakkindaNative';

export const ekranlar: EkranTablosu = {
  ReklamlarHakkinda: () => ReklamlarHakkindaNative,
};
