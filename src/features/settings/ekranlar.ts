import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { GeceModuIcerikBase } from './GeceModuIcerikBase';
import { HesapSayfasi } from './HesapSayfasi';
import { GeriBildirimSayfasi } from './help/GeriBildirimSayfasi';
import { SorunBildir } from './help/SorunBildir';
import { YeniEposta } from './own/YeniEposta';
import { MesajAyarlari } from './rows/MesajAyarlari';
import { AyarlarRouterHam } from './sections/AyarlarRouterHam';

export const ekranlar: EkranTablosu = {
  Ayarlar: () => AyarlarRouterHam,
  GeceModu: () => GeceModuIcerikBase,
  MesajAyarlari: () => MesajAyarlari,
  SorunBildir: () => SorunBildir,
  YeniEposta: () => YeniEposta,
  'geri-bildirim': () => GeriBildirimSayfasi,
  'y/geri-bildirimler': () => GeriBildirimSayfasi,
  hesap: () => HesapSayfasi,
};
