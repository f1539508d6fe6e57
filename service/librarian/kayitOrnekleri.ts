/**
 * Holds the sample entries of the change log, each saying who did what, to which content and how
 * long ago. A correction is a tuple of column name, label, old value and new value, in that order,
 * because degisiklikKaydi unpacks it by position. Entries run from the newest to the oldest, and
 * kayitKaydi gives them ids and timestamps.
 */
type Duzeltme = [alan: string, baslik: string, once: string, sonra: string];

export type OrnekKayit = {
  /**
   * The member who made the change, not the one it concerns; a changed reader is named by turu and
   * icerikId.
   */
  uyeId: number;
  /**
   * Age in hours, turned into a timestamp when the list is built.
   */
  saat: number;
  /** "moderatorluk" or "kutuphanecilik". */
  is: 'moderatorluk' | 'kutuphanecilik';
  /**
   * Says which list icerikId belongs to. It can be missing when an entry isn't tied to one item,
   * as with the merging of three duplicates.
   */
  turu?: 'kitaplar' | 'yazarlar' | 'uyeler';
  /**
   * Means nothing without turu.
   */
  icerikId?: number;
  /**
   * A finished phrase without a subject, such as "yeni baskı ekledi". It is sent as stored, in
   * whatever language it was written.
   */
  yazi: string;
  aciklama?: string;
  /**
   * An empty old value means the field had nothing in it before, as with the ISBN added to book
   * 26.
   */
  duzeltmeler?: Duzeltme[];
};

/**
 * Ids come from the position, 9040 for the first down to 9030 for the last, so add older entries
 * at the end to leave the others' ids alone.
 */
export const ornekKayitlar: OrnekKayit[] = [
  {
    uyeId: 5,
    saat: 1,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 19,
    yazi: 'kitap bilgilerini düzenledi',
    aciklama: 'İlk baskının künyesine göre düzelttim.',
    duzeltmeler: [
      ['sayfasayisi', 'Sayfa Sayısı', '176', '160'],
      ['yayinevi', 'Yayınevi', '', 'Remzi Kitabevi'],
    ],
  },
  {
    uyeId: 8,
    saat: 3,
    is: 'kutuphanecilik',
    turu: 'yazarlar',
    icerikId: 31,
    yazi: 'yazar bilgilerini düzenledi',
    duzeltmeler: [
      ['dogumyeri', 'Doğum yeri', '', 'Gəncə'],
      ['sifat', 'Ünvan', 'Şair', 'Fars ve Azerbaycan edebiyatının büyük şairi'],
      ['dogumYili', 'Doğum Yılı', '1140', '1141'],
      ['olumYili', 'Ölüm Yılı', '1203', '1209'],
      [
        'bilgi',
        'Biyografi',
        'Beş mesneviden oluşan Hamse’nin yazarı.',
        'Gence’de doğdu ve bütün ömrünü orada geçirdi. Beş mesneviden oluşan Hamse’si yüzyıllar boyunca şairlere örnek oldu.',
      ],
    ],
  },
  {
    uyeId: 17,
    saat: 6,
    is: 'moderatorluk',
    turu: 'uyeler',
    icerikId: 33,
    yazi: 'okura kütüphanecilik yetkisi verdi',
    aciklama: 'Başvurusu çok özenliydi, hoş geldin!',
  },
  {
    uyeId: 10,
    saat: 11,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 10,
    yazi: 'kapak resmini değiştirdi',
    duzeltmeler: [['resim', 'Kapak', '/resimler/kitaplar/8.svg', '/resimler/kitaplar/10.svg']],
  },
  {
    uyeId: 7,
    saat: 17,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 46,
    yazi: 'kitap bilgilerini düzenledi',
    aciklama: 'The year had two digits swapped.',
    duzeltmeler: [['ilkBaskiYili', 'İlk Yayın Yılı', '1859', '1895']],
  },
  { uyeId: 24, saat: 22, is: 'moderatorluk', yazi: 'üç yinelenen kaydı birleştirdi' },
  {
    uyeId: 13,
    saat: 30,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 26,
    yazi: 'kitap bilgilerini düzenledi',
    duzeltmeler: [
      ['altbaslik', 'Alt Başlık', '', 'On ciltlik gezi notlarından seçmeler'],
      ['orijinaladi', 'Orijinal Adı', 'Seyahatname', 'Târîh-i Seyyâh'],
      ['isbn', 'ISBN', '', '9786050001234'],
      ['yayinevi', 'Yayınevi', 'Kandil', 'Kandil Yayınları'],
    ],
  },
  {
    uyeId: 2,
    saat: 41,
    is: 'moderatorluk',
    turu: 'yazarlar',
    icerikId: 20,
    yazi: 'yazarı tekrar yayına aldı',
    aciklama: 'Yanlışlıkla kaldırılmış.',
  },
  {
    uyeId: 21,
    saat: 55,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 68,
    yazi: 'yeni baskı ekledi',
  },
  {
    uyeId: 16,
    saat: 70,
    is: 'kutuphanecilik',
    turu: 'yazarlar',
    icerikId: 5,
    yazi: 'yazar bilgilerini düzenledi',
    duzeltmeler: [['dogumYili', 'Doğum Yılı', '1860', '1859']],
  },
  {
    uyeId: 26,
    saat: 96,
    is: 'kutuphanecilik',
    turu: 'kitaplar',
    icerikId: 3,
    yazi: 'kitap bilgilerini düzenledi',
    duzeltmeler: [['kid', 'Kitabın Türleri', 'Roman', 'Öykü']],
  },
];
