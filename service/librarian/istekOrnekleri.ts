/**
 * Holds the sample requests from which istekKaydi builds its list, together with the states a
 * request can be in. Each sample gives its age in hours instead of a date, so the times stay
 * recent whenever the list is built. Entries run from the newest to the oldest, and their position
 * matters as much as their content.
 */
export type IstekDurumu = 'bekliyor' | 'ilgileniliyor' | 'moderatorde' | 'cozuldu' | 'geriAlindi';

type OrnekIstek = {
  /**
   * Id of the reader who sent it. If that reader is also in kutuphaneciler, the request is listed
   * among those of librarians.
   */
  okurId: number;
  /** 1: a missing book, 2: a missing edition, 4: wrong or missing information. */
  turId: 1 | 2 | 4;
  /**
   * The book concerned. The samples of kind 2 all have it, while those of kind 1 have neither this
   * nor yazarId, since the book isn't there yet.
   */
  kitapId?: number;
  /**
   * On kind 4 this decides the offered action: with it a librarian may edit the author, without it
   * the book. Each sample of kind 4 has exactly one of the two ids.
   */
  yazarId?: number;
  /**
   * Age in hours, counted back from the moment the list is built.
   */
  saat: number;
  /**
   * Left out, it means "bekliyor". Samples that set it also have a note, because the step that led
   * to the state is only created along with one.
   */
  durum?: IstekDurumu;
  /** A librarian's words, when one has taken it up. */
  not?: string;
  /**
   * The reader's own words, shown after the details below.
   */
  aciklama: string;
  /**
   * This and the next three are what the reader typed about the book, all optional. They are only
   * joined into text, so sayfa stays a string.
   */
  baslik?: string;
  yazar?: string;
  yayinevi?: string;
  sayfa?: string;
};

/**
 * Keep saat rising from entry to entry. The position gives the id, 4120 for the first down to 4103
 * for the last, so inserting an entry shifts the ids of all that follow.
 */
export const ornekIstekler: OrnekIstek[] = [
  {
    okurId: 1,
    turId: 4,
    kitapId: 19,
    saat: 1,
    aciklama: 'Sayfa sayısı elimdeki baskıda 160 görünüyor, burada 176 yazıyor.',
  },
  {
    okurId: 9,
    turId: 1,
    saat: 2,
    aciklama: 'Sahaftan aldım, burada bulamadım. Kapağında yalnız adı var.',
    baslik: 'Çamlıca’daki Eniştemiz',
    yazar: 'Abdülhak Şinasi Hisar',
  },
  {
    okurId: 11,
    turId: 2,
    kitapId: 32,
    saat: 4,
    aciklama: 'The illustrated edition of 1943 is missing.',
    baslik: 'Jane Eyre',
    yayinevi: 'Random House',
    sayfa: '344',
  },
  {
    okurId: 14,
    turId: 4,
    yazarId: 5,
    saat: 7,
    durum: 'ilgileniliyor',
    not: 'Kaynaklara bakıyorum, akşama düzeltirim.',
    aciklama: 'Doğum yılı 1859 değil, 1860 olmalı; ansiklopedide öyle geçiyor.',
  },
  {
    okurId: 12,
    turId: 1,
    saat: 9,
    aciklama: 'Bu kitabı siyahıda tapa bilmədim.',
    baslik: 'Bahadır və Sona (rus dilində)',
    yazar: 'Nəriman Nərimanov',
  },
  {
    okurId: 18,
    turId: 4,
    kitapId: 10,
    saat: 13,
    durum: 'moderatorde',
    not: 'Kapak başka bir kitaba ait. Resim yetkisi gerekiyor.',
    aciklama: 'Kapak resmi yanlış, başka bir kitabın kapağı görünüyor.',
  },
  {
    okurId: 5,
    turId: 2,
    kitapId: 12,
    saat: 20,
    aciklama: 'Günümüz Türkçesiyle hazırlanan baskısı eksik.',
    baslik: 'Aşk-ı Memnu',
    yayinevi: 'Kandil Yayınları',
    sayfa: '512',
  },
  {
    okurId: 22,
    turId: 4,
    kitapId: 26,
    saat: 26,
    aciklama: 'Tanıtım yazısı yarıda kesilmiş, son cümle yok.',
  },
  {
    okurId: 8,
    turId: 4,
    yazarId: 31,
    saat: 31,
    aciklama: 'Müəllifin doğum yeri yazılmayıb: Gəncə.',
  },
  {
    okurId: 2,
    turId: 4,
    kitapId: 41,
    saat: 36,
    aciklama: 'Aynı kitap iki ayrı kayıtta duruyor; birleştirme yetkim yok.',
  },
  {
    okurId: 30,
    turId: 1,
    saat: 40,
    aciklama: 'Kütüphanemde duruyor ama rafıma ekleyemiyorum. ISBN yok, 1968 baskısı.',
    baslik: 'Bir Şoförün Gizli Defteri',
    yazar: 'Aka Gündüz',
  },
  {
    okurId: 1,
    turId: 2,
    kitapId: 20,
    saat: 52,
    durum: 'cozuldu',
    not: 'Baskı eklendi, iyi okumalar.',
    aciklama: 'Cep boy baskısı eksik.',
    baslik: 'Kuyucaklı Yusuf',
    yayinevi: 'Mavi Kuş',
    sayfa: '288',
  },
  {
    okurId: 15,
    turId: 4,
    kitapId: 46,
    saat: 75,
    durum: 'cozuldu',
    not: 'Corrected, thank you.',
    aciklama: 'First published in 1895, not 1859.',
  },
  {
    okurId: 25,
    turId: 1,
    saat: 98,
    durum: 'cozuldu',
    not: 'Bu kitap zaten vardı, adıyla arayınca çıkıyor.',
    aciklama: 'Masal kitabını ekler misiniz?',
    baslik: 'Nasreddin Hoca Fıkraları',
  },
  {
    okurId: 10,
    turId: 4,
    kitapId: 3,
    saat: 120,
    aciklama: 'Türü “roman” görünüyor, aslında birbirine bağlı öyküler.',
  },
  {
    okurId: 13,
    turId: 2,
    kitapId: 40,
    saat: 150,
    aciklama: 'Çeviri baskısında çevirmenin adı yazmıyor.',
    baslik: 'Dracula',
    yayinevi: 'Gece Kitapları',
    sayfa: '430',
  },
  {
    okurId: 27,
    turId: 4,
    yazarId: 20,
    saat: 190,
    aciklama: 'His full name, Abraham Stoker, is missing.',
  },
  {
    okurId: 29,
    turId: 1,
    saat: 230,
    aciklama: 'Okul kitaplığında gördüm, çok güzeldi. Yazarını hatırlamıyorum.',
    baslik: 'Denizin Altındaki Fener',
  },
];
