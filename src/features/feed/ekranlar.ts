/*
 * Maps the routes of the feed, search, topics, notifications and discovery to their screens.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { KesfetListeSayfasi } from './discovery/KesfetListeSayfasi';
import { KitapTurleriSayfasi } from './discovery/KitapTurleriSayfasi';
import { KitapTuruSayfasi } from './discovery/KitapTuruSayfasi';
import { PopulerSayfasi } from './discovery/PopulerSayfasi';
import { AkisPages } from './home/AkisPages';
import { Bildirimler } from './notifications/Bildirimler';
import { AramaEkrani } from './search/AramaEkrani';
import { AramaSonuclari } from './search/AramaSonuclari';
import { KonularKesfetSayfasi } from './topics/KonularKesfetSayfasi';
import { KonularTakiplerListeHam } from './topics/KonularTakiplerListeHam';
import { KonuOlusturSayfasi } from './topics/KonuOlusturSayfasi';
import { KonuSayfasi } from './topics/KonuSayfasi';

/**
 * Each entry is a function that returns the component, not the component itself. Several routes
 * share a screen, which then works out from its path or parameters what to show:
 * KesfetListeSayfasi looks for "kategori/" in the path, and PopulerSayfasi derives the kind of
 * posts from the page name. Renaming such a route therefore means checking those tests too, since
 * an unmatched name falls through to "alintilar".
 */
export const ekranlar: EkranTablosu = {
  AramaSonuclar2i: () => AramaSonuclari,
  ara: () => AramaSonuclari,
  arama: () => AramaEkrani,
  'konu/[seo_adi]': () => KonuSayfasi,
  konular: () => KonularTakiplerListeHam,
  'konular/kesfet': () => KonularKesfetSayfasi,
  akis: () => AkisPages,
  bildirimler: () => Bildirimler,
  'bildirimler/takipler': () => Bildirimler,
  'konular/olustur': () => KonuOlusturSayfasi,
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
