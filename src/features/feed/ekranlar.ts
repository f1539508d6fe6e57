import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { KesfetListeSayfasi } from './discovery/KesfetListeSayfasi';
import { KitapTurleriSayfasi } from './discovery/KitapTurleriSayfasi';
import { KitapTuruSayfasi } from './discovery/KitapTuruSayfasi';
import { PopulerSayfasi } from './discovery/PopulerSayfasi';
import { AkisPages } from './home/AkisPages';
import { Bildirimler } from './notifications/Bildirimler';
import { KonularKesfetSayfasi } from './topics/KonularKesfetSayfasi';
import { KonularTakiplerListe } from './topics/KonularTakiplerListe';
import { KonuOlusturSayfasi } from './topics/KonuOlusturSayfasi';
import { KonuSayfasi } from './topics/KonuSayfasi';

export const ekranlar: EkranTablosu = {
  akis: () => AkisPages,
  bildirimler: () => Bildirimler,
  'bildirimler/takipler': () => Bildirimler,
  konular: () => KonularTakiplerListe,
  'konular/kesfet': () => KonularKesfetSayfasi,
  'konular/olustur': () => KonuOlusturSayfasi,
  'konu/[seo_adi]': () => KonuSayfasi,
  'kesfet/[liste]': () => KesfetListeSayfasi,
  'kategori/[seo_adi]': () => KesfetListeSayfasi,
  'kitap-turu/[seo_adi]/[liste]': () => KesfetListeSayfasi,
  'hikayeler/[seo_adi]/[liste]': () => KesfetListeSayfasi,
  'kitap-turu/[seo_adi]': () => KitapTuruSayfasi,
  'kitap-turleri': () => KitapTurleriSayfasi,
  'populer/[s]': () => PopulerSayfasi,
  'alintilar/[s]': () => PopulerSayfasi,
  'iletiler/[s]': () => PopulerSayfasi,
  'incelemeler/[s]': () => PopulerSayfasi,
};
