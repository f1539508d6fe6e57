import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { AkisPages } from './home/AkisPages';
import { Bildirimler } from './notifications/Bildirimler';
import { AramaEkrani } from './search/AramaEkrani';
import { AramaSonuclari } from './search/AramaSonuclari';
import { KonularKesfetSayfasi } from './topics/KonularKesfetSayfasi';
import { KonularTakiplerListeHam } from './topics/KonularTakiplerListeHam';
import { KonuSayfasi } from './topics/KonuSayfasi';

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
};
