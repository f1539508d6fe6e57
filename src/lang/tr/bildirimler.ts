/*
 * Holds the Turkish texts of the notifications page: its headings, a button with a count, and one
 * sentence for each kind of list that can be empty.
 */
import type { Deger } from '../CeviriTablosu';

export default {
  sayfa: 'Bildirimler',
  sayfaTakipIstekleri: 'Takip İstekleri',
  sayfaYeniTakipciler: 'Yeni Takipçiler',
  // The count is printed as given, without shortening: 12500 reads "12500 yeni bildirim".
  butonYeniBildirim: (sayi: Deger) => `${sayi} yeni bildirim`,
  bosTakipIstekleriGizli: 'Yeni takip isteğiniz yok.',
  bosTakipIstekleri: 'Yeni takipçiniz yok.',
  bosBahsetmeler: 'Yeni bahsetme bildiriminiz yok.',
  bosTakipEttiklerinizden: 'Takip ettiklerinizden yeni bildiriminiz yok.',
  bosYorumlar: 'Yeni yorum bildiriminiz yok.',
  bosGenel: 'Yeni bildiriminiz yok.',
  aciklama:
    "Bildirimler, Lirevo'da okurların bir gönderinizi beğenmesi, paylaşması veya gönderinize yorum yapması gibi etkileşimler sağlaması üzerine bunları size haber verir.",
};
