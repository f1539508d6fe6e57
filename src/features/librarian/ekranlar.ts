import type { EkranTablosu } from '../../nav/screens/EkranTablosu';

import { HesapAskiyaAl } from './accounts/HesapAskiyaAl';
import { OkurAskiyiGeriAl } from './accounts/OkurAskiyiGeriAl';
import { GonderiAnalizSonuclari } from './analysis/GonderiAnalizSonuclari';
import { CopKutusu } from './reports/CopKutusu';
import { ItirazEt } from './reports/ItirazEt';
import { OkurSikayetEt } from './reports/OkurSikayetEt';
import { OkurSikayetNedenleri } from './reports/OkurSikayetNedenleri';
import { SikayetEt } from './reports/SikayetEt';
import { SikayetNedenleri } from './reports/SikayetNedenleri';

export const ekranlar: EkranTablosu = {
  CopKutusu: () => CopKutusu,
  GonderiAnalizSonuclari: () => GonderiAnalizSonuclari,
  ItirazEt: () => ItirazEt,
  OkurAskiyiGeriAl: () => OkurAskiyiGeriAl,
  OkurHesapAskiyaAl: () => HesapAskiyaAl,
  OkurSikayetEt: () => OkurSikayetEt,
  OkurSikayetNedenleri: () => OkurSikayetNedenleri,
  SikayetEt: () => SikayetEt,
  SikayetNedenleri: () => SikayetNedenleri,
};
