import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { AkisPages } from './home/AkisPages';
import { Bildirimler } from './notifications/Bildirimler';

export const ekranlar: EkranTablosu = {
  akis: () => AkisPages,
  bildirimler: () => Bildirimler,
  'bildirimler/takipler': () => Bildirimler,
};
