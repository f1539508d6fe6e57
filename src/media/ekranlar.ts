/*
 * Maps the route name ResimBuyut to a function returning its component.
 */
import type { EkranTablosu } from '../links/routes/EkranTablosu';
import { ResimBuyut } from './zoom/ResimBuyut';

export const ekranlar: EkranTablosu = {
  ResimBuyut: () => ResimBuyut,
};
