/*
 * Azerbaijani texts for topic pages and the form that creates a topic. The object is typed through
 * CeviriTablosu from the Turkish table, which is imported as a type and so is not loaded at run
 * time.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/konular';

/**
 * Two pairs are easy to swap: takip is the state and takipEt the action, while takipMesaj reports
 * that following has ended and takipEtMesaj that it has begun.
 */
const tablo: CeviriTablosu<typeof tr> = {
  kitaplar_aciklama: 'Mövzu ilə bağlı kitablar',
  hikayeler_aciklama: 'Mövzu ilə bağlı hekayələr',
  okurlar_aciklama: 'Mövzu ilə bağlı oxucular',
  yazarlar_aciklama: 'Mövzu ilə bağlı müəlliflər',
  son_30_gun: 'Son 30 Gün',
  olustur: {
    baslik: 'Mövzu Yarat',
    konuBasligi: 'Başlıq',
    konuPlaceHolder: 'Məsələn, Ayşə Yıldız, Türkiyə, Sosiologiya, Kitabxanalar',
    konuAciklama: 'Açıqlama',
    aciklamaPlaceHolder: 'Mövzunu bir neçə sözlə açıqlayarsınızmı?',
    kategoriler: 'Kateqoriyalar',
    kategoriBilgi: 'Ən azı bir kateqoriya seçməlisiniz.',
  },
  konu: 'Mövzu',
  konuEtiketi: 'Mövzu',
  takip: 'İzlənir',
  takipEt: 'İzlə',
  takipMesaj: 'Mövzu izlənilənlərdən çıxarıldı.',
  takipEtMesaj: 'Mövzu izlənilir.',
  konuBilgi: {
    // The noun keeps one form after a number, so 1 gives '1 üzv' and 3 gives '3 üzv'; no plural
    // branch is needed.
    uye: (sayi: Deger) => `${sayi} üzv`,
    yeniGonderi: (sayi: Deger) => `${sayi} yeni paylaşım`,
    ayirac: ' · ',
  },
};

/**
 * The loaders in ceviriler.ts read the default property of the module, so the table has to stay
 * the default export.
 */
export default tablo;
