/** Screens that every tab's stack holds under a fixed name, in the order of registration. */
export const sabitEkranAdlari = [
  'KayitGoster',
  'Gecmis',
  'KutuphanecilikBasvur',
  'KitapYayinaAl',
  'KitapYayindanKaldir',
  'YazarYayindanKaldir',
  'YazarYayinaAl',
  'OkurAskiyiGeriAl',
  'Rizuvi2r',
  'OkurHesapAskiyaAl',
  'CopKutusu',
  'OkurListe',
  'SikayetNedenleri',
  'SikayetEt',
  'ItirazEt',
  'MesajAyarlari',
  'YeniEposta',
  'IstekGonder',
  'SorunBildir',
  'OkurSikayetNedenleri',
  'ProfilDuzenle',
  'OkurBegendikleri',
  'HedefGenelBakis',
  'IstekGoster',
  'IstekCozumle',
  'Ayarlar',
  'OkurSikayetEt',
  'KutuphancilikAkis',
  'KutuphaneciRehberi',
  'Istekler',
  'KitapEkle',
  'YazarEkle',
  'KutuphaneciListesi',
  'BaglantilariDuzenl2e',
  'IncelemeYaz',
  'AramaSonuclar2i',
] as const;

/** Screens that slide up over the tabs under a fixed name. */
export const sabitModalAdlari = [
  'GonderiIstatistikleri',
  'GonderiAnalizSonuclari',
  'AlintiEkle',
  'ResimBuyut',
  'OkumaHedefiOlustur',
  'IcerikQrKodu',
  'GeceModu',
  'ReklamlarHakkinda',
] as const;

export type SabitEkranAdi = (typeof sabitEkranAdlari)[number];
export type SabitModalAdi = (typeof sabitModalAdlari)[number];
