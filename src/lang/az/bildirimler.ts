/*
 * Holds the Azerbaijani texts for notifications: page titles, a message per empty list and one
 * counted button, typed against the Turkish table.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/bildirimler';

const tablo: CeviriTablosu<typeof tr> = {
  sayfa: 'Bildirişlər',
  sayfaTakipIstekleri: 'İzləmə İstəkləri',
  sayfaYeniTakipciler: 'Yeni İzləyicilər',
  // The noun stays singular after a number, so no plural case is needed: 1 and 5 give "1 yeni
  // bildiriş" and "5 yeni bildiriş".
  butonYeniBildirim: (sayi: Deger) => `${sayi} yeni bildiriş`,
  bosTakipIstekleriGizli: 'Yeni izləmə istəyiniz yoxdur.',
  bosTakipIstekleri: 'Yeni izləyiciniz yoxdur.',
  bosBahsetmeler: 'Yeni qeyd bildirişiniz yoxdur.',
  bosTakipEttiklerinizden: 'İzlədiklərinizdən yeni bildirişiniz yoxdur.',
  bosYorumlar: 'Yeni şərh bildirişiniz yoxdur.',
  bosGenel: 'Yeni bildirişiniz yoxdur.',
  aciklama:
    'Bildirişlər, Lirevo-da oxucular paylaşımınızı bəyəndikdə, paylaşıb yaydıqda və ya şərh yazdıqda sizi xəbərdar edir.',
};

export default tablo;
