import { kaydet } from '../system/kayit';
import type { Titresim } from './titresimTuru';

/**
 * No vibration here: each call is handed to kaydet by its name.
 */
export const titresim: Titresim = {
  basari: () => kaydet('titresim', 'basari'),
  orta: () => kaydet('titresim', 'orta'),
};
