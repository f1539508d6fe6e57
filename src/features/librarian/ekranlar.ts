import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { KutuphaneciListesi } from './list/KutuphaneciListesi';
import { Cozumle } from './requests/Cozumle';
import { IstekGoster } from './requests/IstekGoster';
import { Istekler } from './requests/Istekler';

export const ekranlar: EkranTablosu = {
  IstekCozumle: () => Cozumle,
  IstekGoster: () => IstekGoster,
  Istekler: () => Istekler,
  KutuphaneciListesi: () => KutuphaneciListesi,
};
