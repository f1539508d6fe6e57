import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { AkisPages } from './home/AkisPages';
import { Bildirimler } from './notifications/Bildirimler';
import { AramaEkrani } from './search/AramaEkrani';
import { AramaSonuclari } from './search/AramaSonuclari';

export const ekranlar: EkranTablosu = {
  AramaSonuclar2i: () => AramaSonuclari,
  ara: () => AramaSonuclari,
  arama: () => AramaEkrani,
  akis: () => AkisPages,
  bildirimler: () => Bildirimler,
  'bildirimler/takipler': () => Bildirimler,
};
