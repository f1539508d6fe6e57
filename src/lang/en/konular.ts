/*
 * Holds the English texts for topics: section descriptions, the form that creates a topic, follow
 * messages and the member and post counts. The form and count texts are nested under olustur and
 * konuBilgi.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/konular';

/**
 * The message keys are easy to mix up: takipMesaj reports that the topic was unfollowed,
 * takipEtMesaj that it is now followed. ayirac already includes its surrounding spaces, so texts
 * joined with it need none of their own.
 */
const tablo: CeviriTablosu<typeof tr> = {
  kitaplar_aciklama: 'Books about the topic',
  hikayeler_aciklama: 'Stories about the topic',
  okurlar_aciklama: 'Readers interested in the topic',
  yazarlar_aciklama: 'Authors connected with the topic',
  son_30_gun: 'Last 30 Days',
  olustur: {
    baslik: 'Create Topic',
    konuBasligi: 'Title',
    konuPlaceHolder: 'For example, Ayşe Yıldız, Türkiye, Sociology, Libraries',
    konuAciklama: 'Description',
    aciklamaPlaceHolder: 'Can you describe the topic in a few words?',
    kategoriler: 'Categories',
    kategoriBilgi: 'You must select at least one category.',
  },
  konu: 'Topic',
  konuEtiketi: 'Topic',
  takip: 'Following',
  takipEt: 'Follow',
  takipMesaj: 'You unfollowed the topic.',
  takipEtMesaj: 'You are following the topic.',
  konuBilgi: {
    uye: (sayi: Deger) => `${sayi} member`,
    yeniGonderi: (sayi: Deger) => `${sayi} new post`,
    ayirac: ' · ',
  },
};

export default tablo;
