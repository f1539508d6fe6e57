/*
 * Holds the Turkish texts of the topic pages: descriptions of their lists, the form that creates a
 * topic, the follow messages and the line of counts.
 */
import type { Deger } from '../CeviriTablosu';

export default {
  kitaplar_aciklama: 'Konuyla ilgili kitaplar',
  hikayeler_aciklama: 'Konuyla ilgili hikayeler',
  okurlar_aciklama: 'Konuyla ilgili okurlar',
  yazarlar_aciklama: 'Konuyla ilgili yazarlar',
  son_30_gun: 'Son 30 Gün',
  olustur: {
    baslik: 'Konu Oluştur',
    konuBasligi: 'Başlık',
    konuPlaceHolder: 'Örneğin Ayşe Yıldız, Türkiye, Sosyoloji, Kütüphaneler',
    konuAciklama: 'Açıklama',
    aciklamaPlaceHolder: 'Konuyu birkaç kelime ile açıklar mısınız?',
    kategoriler: 'Kategoriler',
    kategoriBilgi: 'En az bir kategori seçmelisiniz.',
  },
  konu: 'Konu',
  konuEtiketi: 'Konu',
  takip: 'Takip',
  takipEt: 'Takip Et',
  takipMesaj: 'Konu takipten çıkarıldı.',
  takipEtMesaj: 'Konu takip ediliyor.',
  konuBilgi: {
    // These counts are printed unshortened. The separator below keeps a blank on both sides, which
    // the translations must keep too.
    uye: (sayi: Deger) => `${sayi} üye`,
    yeniGonderi: (sayi: Deger) => `${sayi} yeni gönderi`,
    ayirac: ' · ',
  },
};
