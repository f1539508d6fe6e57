/*
 * Maps the route name ReklamlarHakkinda to a function that returns its page component.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { ReklamlarHakkindaNative } from './about/ReklamlarHakkindaNative';

export const ekranlar: EkranTablosu = {
  ReklamlarHakkinda: () => ReklamlarHakkindaNative,
};
