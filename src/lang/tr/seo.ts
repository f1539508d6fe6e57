/*
 * Builds the Turkish titles and descriptions that pages give to search engines, together with the
 * labels of the sort orders. Small helpers turn a title into a title with its description, and
 * bolumMetinleri receives them with the word forms of a section to make that section's texts. Two
 * label tables are shared by several kinds of list. Because so much is derived, changing one
 * helper or label changes many pages at once.
 */
import { bolumMetinleri } from '../bolumMetinleri';
import type { Deger } from '../CeviriTablosu';

/**
 * The name opens the sentence and takes no ending, so a title can be put in as it is.
 */
const aciklama = (ad: string) =>
  `${ad} için farklı filtre seçenekleriyle Lirevo'da hepsini bulabilirsiniz.`;
const sadeAciklama = (ad: string) => `${ad} listesini inceleyebilirsiniz.`;
/**
 * The title is used twice: "Videolar" becomes the title and also the first word of the
 * description.
 */
const sayfa = (title: string) => ({ title, aciklama: aciklama(title) });
/**
 * The same pair with the shorter description, which promises no filters.
 */
const sadeSayfa = (title: string) => ({ title, aciklama: sadeAciklama(title) });

/**
 * Keys are the sort names that code uses and must not be translated. Labels drop the plural ending
 * of their key ('yukselenler' is 'Yükselen'), so that they can stand before a noun. Books and
 * stories share this very object, so a change reaches both.
 */
const kitapSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'En Çok Alıntı Eklenen',
  'en-cok-incelenenler': 'En Çok İncelenen',
  'en-cok-okunacaklar': 'En Çok Okunacak',
  'en-cok-yarim-birakilanlar': 'En Çok Yarım Bırakılan',
  'en-iyiler': 'En İyi',
  'genel-bakis': 'Genel Bakış',
  'ilgi-gorenler': 'İlgi Gören',
  'one-cikanlar': 'Öne Çıkan',
  'yeni-ve-populer': 'Yeni ve Popüler',
  yukselenler: 'Yükselen',
  'yeni-cikanlar': 'Yeni Çıkan',
  'en-cok-okunanlar': 'En Çok Okunan',
  'en-begenilenler': 'En Beğenilen',
  'en-populerler': 'En Popüler',
};

/**
 * Shared by authors, translators and magazines. It can't be merged with the book labels:
 * 'en-begenilenler' is worded differently here, and each table has sort orders that the other
 * lacks.
 */
const yazarSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'En Çok Alıntı Eklenen',
  'en-cok-incelenenler': 'En Çok İncelenen',
  'en-iyiler': 'En İyi',
  'genel-bakis': 'Genel Bakış',
  'ilgi-gorenler': 'İlgi Gören',
  'one-cikanlar': 'Öne Çıkan',
  'yeni-ve-populer': 'Yeni ve Popüler',
  yukselenler: 'Yükselen',
  'en-cok-okunanlar': 'En Çok Okunan',
  'en-populerler': 'En Popüler',
  'en-begenilenler': 'En Çok Beğenilen',
  'en-cok-kitabi-olanlar': 'En Çok Kitabı Olan',
};

/**
 * The table test counts 176 entries here, including those that bolumMetinleri returns, so a change
 * in that helper can alter the number.
 */
export default {
  kod: 'tr',
  locale: 'tr_TR',
  // The book and author are passed first but printed last, after the four counts. All six
  // parameters have one type, so a wrong order compiles without complaint.
  kitapAciklama: (
    kitap: Deger,
    yazar: Deger,
    okunma: Deger,
    begeni: Deger,
    inceleme: Deger,
    alinti: Deger,
  ) =>
    `${okunma} okunma, ${begeni} beğeni, ${inceleme} inceleme, ${alinti} alıntı - ${`${yazar} adlı yazarın ${kitap} kitabını, incelemelerini ve alıntılarını görün.`}`,
  // Here the arguments are printed in the order in which they are passed.
  yazarProfilAciklama: (ad: Deger, okunma: Deger, begeni: Deger, kitap: Deger) =>
    `${ad} - ${okunma} okuma, ${begeni} beğeni, ${kitap} kitap`,
  konuProfilAciklama: (konu: Deger) =>
    `${konu} konusu ile ilgili gönderileri ve başlıkları inceleyin.`,
  gonderiTitle: { tr: 'Gönderi', en: 'Post' },
  siralamalar: {
    gonderiler: {
      'size-ozel': 'Size Özel',
      yukselenler: 'Yükselen',
      'en-begenilenler': 'En Beğenilen',
      'en-eskiler': 'En Eski',
      'en-yeniler': 'En Yeni',
      'ilgi-gorenler': 'İlgi Gören',
      alintiSayfaSayisi: 'Sayfa Sayısına Göre',
      incelemeDusukPuan: 'Düşük Puanlı',
      incelemeYuksekPuan: 'Yüksek Puanlı',
      'one-cikanlar': 'Öne Çıkan',
      'sadece-takip-ettiklerim': 'Sadece Takip Ettiklerim',
      benimkiler: 'Benim',
    },
    okurlar: {
      populerler: 'Popüler',
      'en-cok-alinti-ekleyenler': 'En Çok Alıntı Ekleyen',
      'en-cok-kitap-inceleyenler': 'En Çok Kitap İnceleyen',
      'en-cok-okuyanlar': 'En Çok Okuyan',
      yukselenler: 'Yükselen',
    },
    kitaplar: kitapSiralamalari,
    hikayeler: kitapSiralamalari,
    yazarlar: yazarSiralamalari,
    cevirmenler: yazarSiralamalari,
    dergiler: yazarSiralamalari,
    konular: { yukselenler: 'Yükselen' },
  },
  kitapSeo: {
    // The title stays bare and the word after it takes the ending, so no vowel rule has to be
    // applied to the book's name.
    fiyatVarsayilan: (kitap: Deger) => sayfa(`${kitap} Fiyatı`),
    // Gives the book, then the shop, then "Fiyatı", again with no ending on either name.
    fiyatMagaza: (kitap: Deger, magaza: Deger) => sayfa(`${kitap} ${magaza} Fiyatı`),
    benzerKitaplar: (kitap: Deger) => sayfa(`${kitap} Benzeri Kitaplar`),
    digerBaskilar: (kitap: Deger) => sayfa(`${kitap} Baskıları`),
    okurlar: {
      // The keys name the groups of readers, and each has its own wording because the verb form
      // differs.
      okuyanlar: (kitap: Deger) => sayfa(`${kitap} Kitabını Okuyanlar`),
      'su-anda-okuyanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını Şu Anda Okuyanlar`),
      'yarim-birakanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını Yarım Bırakanlar`),
      begenenler: (kitap: Deger) => sayfa(`${kitap} Kitabını Beğenenler`),
      okuyacaklar: (kitap: Deger) => sayfa(`${kitap} Kitabını Okuyacaklar`),
    },
  },
  seoMetinleri: {
    alintilar: bolumMetinleri({
      sayfa,
      ad: 'Sözler ve Alıntılar',
      iyelikli: 'Sözleri ve Alıntıları',
    }),
    videolar: bolumMetinleri({
      sayfa,
      ad: 'Videolar',
      iyelikli: 'Videoları',
      siraliAd: 'Videoları',
    }),
    incelemeler: bolumMetinleri({
      sayfa,
      ad: 'Yorumlar ve İncelemeler',
      iyelikli: 'Yorumları ve İncelemeleri',
    }),
    iletiler: bolumMetinleri({ sayfa, ad: 'İletiler', iyelikli: 'İletileri' }),
    gonderiler: bolumMetinleri({
      sayfa,
      ad: 'Gönderiler',
      iyelikli: 'Gönderileri',
      siraliAd: 'Gönderileri',
    }),
    kitaplar: bolumMetinleri({
      sayfa,
      ad: 'Kitaplar',
      iyelikli: 'Kitapları',
      siraliSayfa: sadeSayfa,
    }),
    yazarlar: bolumMetinleri({ sayfa, ad: 'Yazarlar', iyelikli: 'Yazarları' }),
    cevirmenler: bolumMetinleri({ sayfa, ad: 'Çevirmenler', iyelikli: 'Çevirmenleri' }),
    dergiler: bolumMetinleri({ sayfa, ad: 'Dergiler', iyelikli: 'Dergileri' }),
    hikayeler: bolumMetinleri({
      sayfa,
      ad: 'Hikayeler',
      iyelikli: 'Hikayeleri',
      siraliSayfa: sadeSayfa,
    }),
    konular: bolumMetinleri({ sayfa, ad: 'Konular', iyelikli: 'Konuları', konuluAd: 'Konular' }),
    okurlar: {
      // Used without a sort order; the topic is expected to be filled, as there is no branch for
      // an empty one.
      default: (konu: Deger) => sayfa(`${konu} Okurları`),
      // Without a topic the title is built without its place, which avoids a double blank, and
      // gets the short description. The third argument isn't printed, but it counts in the number
      // of parameters that the languages must share.
      withSort: (etiket: Deger, konu: Deger, _cumle: Deger) =>
        konu ? sayfa(`${etiket} ${konu} Okurları`) : sadeSayfa(`${etiket} Okurları`),
    },
    basliklar: { withSubject: (konu: Deger) => sadeSayfa(`${konu} Başlıkları`) },
  },
};
