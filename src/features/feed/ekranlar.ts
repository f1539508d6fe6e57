import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { AkisPages } from './AkisPages';

export const ekranlar: EkranTablosu = {
  akis: () => AkisPages,
};
