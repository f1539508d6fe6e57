import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { MesajlarBase } from './list/MesajlarBase';

export const ekranlar: EkranTablosu = {
  mesajlar: () => MesajlarBase,
  'mesajlar/[id]': () => MesajlarBase,
  'mesajlar/arsiv': () => MesajlarBase,
  'mesajlar/istekler': () => MesajlarBase,
};
