import type { EkranTablosu } from '../nav/screens/EkranTablosu';
import { ResimBuyut } from './zoom/ResimBuyut';

export const ekranlar: EkranTablosu = {
  ResimBuyut: () => ResimBuyut,
};
