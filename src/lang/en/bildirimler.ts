/*
 * Holds the English texts for the notification pages: their titles, a message for each kind of
 * empty list and a short description. butonYeniBildirim is the one entry that is a function,
 * called with a count.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/bildirimler';

/**
 * bosTakipIstekleriGizli speaks of follow requests and bosTakipIstekleri of followers, so the two
 * cannot be swapped.
 */
const tablo: CeviriTablosu<typeof tr> = {
  sayfa: 'Notifications',
  sayfaTakipIstekleri: 'Follow Requests',
  sayfaYeniTakipciler: 'New Followers',
  butonYeniBildirim: (sayi: Deger) => `${sayi} new notification`,
  bosTakipIstekleriGizli: 'You have no new follow requests.',
  bosTakipIstekleri: 'You have no new followers.',
  bosBahsetmeler: 'You have no new mention notifications.',
  bosTakipEttiklerinizden: 'You have no new notifications from people you follow.',
  bosYorumlar: 'You have no new comment notifications.',
  bosGenel: 'You have no new notifications.',
  aciklama:
    'Notifications let you know about interactions on Lirevo, such as readers liking or sharing one of your posts or commenting on it.',
};

export default tablo;
