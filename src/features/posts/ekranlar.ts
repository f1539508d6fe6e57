import type { EkranTablosu } from '../../nav/screens/EkranTablosu';

export const ekranlar: EkranTablosu = {};
