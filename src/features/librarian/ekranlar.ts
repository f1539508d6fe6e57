import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { KitapEkleForm } from './forms/KitapEkleForm';
import { YazarEkleForm } from './forms/YazarEkleForm';
import {
  KitapYayinaAl,
  KitapYayindanKaldir,
  YazarYayinaAl,
  YazarYayindanKaldir,
} from './forms/yayinSayfalari';
import { KciRehberi } from './list/KciRehberi';
import { KutuphaneciListesi } from './list/KutuphaneciListesi';
import { KutuphanecilikBasvur } from './list/KutuphanecilikBasvur';
import { Gecmis } from './records/Gecmis';
import { KayitGoster } from './records/KayitGoster';
import { KutuphanciAkis } from './records/KutuphanciAkis';
import { Cozumle } from './requests/Cozumle';
import { IstekGonder } from './requests/IstekGonder';
import { IstekGoster } from './requests/IstekGoster';
import { Istekler } from './requests/Istekler';

export const ekranlar: EkranTablosu = {
  Gecmis: () => Gecmis,
  IstekCozumle: () => Cozumle,
  IstekGonder: () => IstekGonder,
  IstekGoster: () => IstekGoster,
  Istekler: () => Istekler,
  KayitGoster: () => KayitGoster,
  KitapEkle: () => KitapEkleForm,
  KitapYayinaAl: () => KitapYayinaAl,
  KitapYayindanKaldir: () => KitapYayindanKaldir,
  KutuphancilikAkis: () => KutuphanciAkis,
  KutuphaneciListesi: () => KutuphaneciListesi,
  KutuphaneciRehberi: () => KciRehberi,
  KutuphanecilikBasvur: () => KutuphanecilikBasvur,
  YazarEkle: () => YazarEkleForm,
  YazarYayinaAl: () => YazarYayinaAl,
  YazarYayindanKaldir: () => YazarYayindanKaldir,
};
