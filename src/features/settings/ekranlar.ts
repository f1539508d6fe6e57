/*
 * Maps route names to the screens of the settings area. Each entry is a function that returns the
 * component without drawing it, so the component is looked up when the entry is called, not while
 * the table is built. Two of the routes lead to the same feedback screen.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { GeceModuIcerikBase } from './GeceModuIcerikBase';
import { GeriBildirimSayfasi } from './help/GeriBildirimSayfasi';
import { SorunBildir } from './help/SorunBildir';
import { GirisYapSayfasi } from './login/GirisYapSayfasi';
import { Hesap } from './login/Hesap';
import { KaydolSayfasi } from './login/KaydolSayfasi';
import { SifremiUnuttumSayfasi } from './login/SifremiUnuttumSayfasi';
import { YeniEposta } from './own/YeniEposta';
import { MesajAyarlari } from './rows/MesajAyarlari';
import { AyarlarRouterHam } from './sections/AyarlarRouterHam';

/**
 * The keys are the route names themselves, so renaming one changes which route finds its screen.
 */
export const ekranlar: EkranTablosu = {
  Ayarlar: () => AyarlarRouterHam,
  GeceModu: () => GeceModuIcerikBase,
  MesajAyarlari: () => MesajAyarlari,
  SorunBildir: () => SorunBildir,
  YeniEposta: () => YeniEposta,
  'geri-bildirim': () => GeriBildirimSayfasi,
  'y/geri-bildirimler': () => GeriBildirimSayfasi,
  'giris-yap': () => GirisYapSayfasi,
  hesap: () => Hesap,
  kaydol: () => KaydolSayfasi,
  'sifremi-unuttum': () => SifremiUnuttumSayfasi,
};
