/*
 * Holds the Turkish texts of the author pages: labels for facts and counts, and the description of
 * a profile.
 */
import type { Deger } from '../CeviriTablosu';

export default {
  yazar_bulunamadi: 'Yazar bulunamadı',
  okurlar: 'Okurlar',
  // The count is printed as given, without shortening.
  okurSayisi: (sayi: Deger) => `${sayi} okur`,
  okur_demografik: 'Okur demografisi',
  hakkinda: 'Hakkında',
  tam_adi: 'Tam adı',
  sifat: 'Ünvan',
  dogum: 'Doğum',
  olum: 'Ölüm',
  kisi: 'Kişi',
  okunma: 'Okunma',
  okunmaEtiketi: 'okunma',
  begeni: 'Beğeni',
  gosterim: 'Görüntülenme',
  yazar: 'Yazar',
  // The name is passed last yet printed four times, each time without an ending, so it needs no
  // inflected form.
  profilAciklama: (okunma: Deger, begeni: Deger, ad: Deger) =>
    `${okunma} okunma, ${begeni} beğeni - ${ad} kitapları, eserleri, ${ad} kimdir, öz geçmişi, ${ad} nereli gibi bilgiler, kitap incelemeleri ile yorumları, ${ad} sözleri ve alıntıları detaylı profili ile Lirevo'da.`,
};
