/*
 * Maps screen names to the components of the librarian features, for use wherever an
 * `EkranTablosu` is read. Each value is a function that returns the component, not the component
 * itself. The imports are static, so calling such a function loads nothing new.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { HesapAskiyaAl } from './accounts/HesapAskiyaAl';
import { OkurAskiyiGeriAl } from './accounts/OkurAskiyiGeriAl';
import { GonderiAnalizSonuclari } from './analysis/GonderiAnalizSonuclari';
import { KutuphanecilikBasvur } from './apply/KutuphanecilikBasvur';
import { KitapEkleForm } from './forms/KitapEkleForm';
import { YazarEkleForm } from './forms/YazarEkleForm';
import { KciRehberi } from './guide/KciRehberi';
import { KutuphaneciListesi } from './list/KutuphaneciListesi';
import { KitapYayinaAl } from './publish/KitapYayinaAl';
import { KitapYayindanKaldir } from './publish/KitapYayindanKaldir';
import { YazarYayinaAl } from './publish/YazarYayinaAl';
import { YazarYayindanKaldir } from './publish/YazarYayindanKaldir';
import { Gecmis } from './records/Gecmis';
import { KayitGoster } from './records/KayitGoster';
import { KutuphanciAkis } from './records/KutuphanciAkis';
import { CopKutusu } from './reports/CopKutusu';
import { ItirazEt } from './reports/ItirazEt';
import { OkurSikayetEt } from './reports/OkurSikayetEt';
import { OkurSikayetNedenleri } from './reports/OkurSikayetNedenleri';
import { SikayetEt } from './reports/SikayetEt';
import { SikayetNedenleri } from './reports/SikayetNedenleri';
import { Cozumle } from './requests/Cozumle';
import { IstekGonder } from './requests/IstekGonder';
import { IstekGoster } from './requests/IstekGoster';
import { Istekler } from './requests/Istekler';

/**
 * The keys are the names links use, so renaming one breaks the links that carry it, while a
 * component can be renamed freely. Because each function reads its import only when called, the
 * table can be built even if a screen's module is still being evaluated in an import cycle.
 */
export const ekranlar: EkranTablosu = {
  KitapYayinaAl: () => KitapYayinaAl,
  KitapYayindanKaldir: () => KitapYayindanKaldir,
  KutuphanecilikBasvur: () => KutuphanecilikBasvur,
  // `useLinkKutuphanecilikRehberi` asks for exactly this key, which differs from the component's
  // name.
  KutuphaneciRehberi: () => KciRehberi,
  YazarYayinaAl: () => YazarYayinaAl,
  YazarYayindanKaldir: () => YazarYayindanKaldir,
  CopKutusu: () => CopKutusu,
  GonderiAnalizSonuclari: () => GonderiAnalizSonuclari,
  ItirazEt: () => ItirazEt,
  OkurAskiyiGeriAl: () => OkurAskiyiGeriAl,
  // The key says `Okur` where the component does not; look screens up by the key.
  OkurHesapAskiyaAl: () => HesapAskiyaAl,
  OkurSikayetEt: () => OkurSikayetEt,
  OkurSikayetNedenleri: () => OkurSikayetNedenleri,
  SikayetEt: () => SikayetEt,
  SikayetNedenleri: () => SikayetNedenleri,
  Gecmis: () => Gecmis,
  IstekGonder: () => IstekGonder,
  KayitGoster: () => KayitGoster,
  // The form components drop their `Form` ending in the key, here and for `YazarEkle`.
  KitapEkle: () => KitapEkleForm,
  // Key and component are spelled differently, so neither can be derived from the other.
  KutuphancilikAkis: () => KutuphanciAkis,
  YazarEkle: () => YazarEkleForm,
  IstekCozumle: () => Cozumle,
  IstekGoster: () => IstekGoster,
  Istekler: () => Istekler,
  KutuphaneciListesi: () => KutuphaneciListesi,
};
