/*
 * Builds the Azerbaijani page titles and descriptions, along with the labels of the sort orders.
 * Small helpers turn a title into a title and description pair, and bolumMetinleri uses them to
 * make the variants by subject and sort. Those calls run once, when the module is first loaded,
 * but the functions they return build their text on each call. The sort labels are shared objects
 * that several kinds of list point to.
 */
import { bolumMetinleri } from '../bolumMetinleri';
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/seo';

/**
 * The name is placed before 'üçün' without a case ending, so a whole title can be passed in as it
 * is.
 */
const aciklama = (ad: string) =>
  `${ad} üçün fərqli filtr seçimləri ilə hamısını Lirevo-da tapa bilərsiniz.`;
/**
 * The shorter description makes no mention of filters. It takes an unchanged title too, because
 * the ending falls on 'siyahısına'.
 */
const sadeAciklama = (ad: string) => `${ad} siyahısına baxa bilərsiniz.`;
/**
 * The title is used twice, as the title and inside its own description. 'Videolar' gives the title
 * 'Videolar' and a description that starts with 'Videolar üçün fərqli filtr seçimləri'.
 */
const sayfa = (title: string) => ({ title, aciklama: aciklama(title) });
/**
 * Same shape as sayfa, so it can take its place as siraliSayfa. kitaplar and hikayeler pass it
 * that way, which affects a sort without a subject: the label 'Ən Yaxşı' gives the title 'Ən Yaxşı
 * Kitablar' and the description 'Ən Yaxşı Kitablar siyahısına baxa bilərsiniz.' With a subject as
 * well, bolumMetinleri goes back to sayfa.
 */
const sadeSayfa = (title: string) => ({ title, aciklama: sadeAciklama(title) });

/**
 * One object serves both kitaplar and hikayeler, so an edit to a label shows in both. The keys
 * identify the sort orders and stay untranslated; the values are the labels. JavaScript lists an
 * integer-like key such as '2024' before the others, wherever it is written.
 */
const kitapSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Ən Çox Sitat Əlavə Edilən',
  'en-cok-incelenenler': 'Ən Çox Rəy Yazılan',
  'en-cok-okunacaklar': 'Ən Çox Oxunacaq',
  'en-cok-yarim-birakilanlar': 'Ən Çox Yarımçıq Qoyulan',
  'en-iyiler': 'Ən Yaxşı',
  'genel-bakis': 'Ümumi Baxış',
  'ilgi-gorenler': 'Maraq Görən',
  'one-cikanlar': 'Önə Çıxan',
  'yeni-ve-populer': 'Yeni və Populyar',
  yukselenler: 'Yüksələn',
  'yeni-cikanlar': 'Yeni Çıxan',
  'en-cok-okunanlar': 'Ən Çox Oxunan',
  'en-begenilenler': 'Ən Bəyənilən',
  'en-populerler': 'Ən Populyar',
};

/**
 * Shared by yazarlar, cevirmenler and dergiler. It is not a copy of the book labels: it adds
 * 'en-cok-kitabi-olanlar', has no entries for planned, abandoned or newly released books, and
 * words 'en-begenilenler' as 'Ən Çox Bəyənilən' instead of 'Ən Bəyənilən'.
 */
const yazarSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Ən Çox Sitat Əlavə Edilən',
  'en-cok-incelenenler': 'Ən Çox Rəy Yazılan',
  'en-iyiler': 'Ən Yaxşı',
  'genel-bakis': 'Ümumi Baxış',
  'ilgi-gorenler': 'Maraq Görən',
  'one-cikanlar': 'Önə Çıxan',
  'yeni-ve-populer': 'Yeni və Populyar',
  yukselenler: 'Yüksələn',
  'en-cok-okunanlar': 'Ən Çox Oxunan',
  'en-populerler': 'Ən Populyar',
  'en-begenilenler': 'Ən Çox Bəyənilən',
  'en-cok-kitabi-olanlar': 'Ən Çox Kitabı Olan',
};

/**
 * In seoMetinleri, ad is the bare plural and iyelikli the form that follows a subject: 'Kitablar'
 * alone, but 'Tarix Kitabları' after the subject 'Tarix'. Swapping them still compiles, since both
 * are strings, and gives wrong grammar.
 */
const tablo: CeviriTablosu<typeof tr> = {
  kod: 'az',
  locale: 'az_AZ',
  // The order of the arguments differs from the order in the sentence: the counts come first
  // there, and the author before the book. ('Kitab', 'Yazar', 10, 5, 2, 3) starts with '10 oxunma,
  // 5 bəyənmə, 2 rəy, 3 sitat - Yazar adlı müəllifin Kitab kitabını'. The six parameters share one
  // type, so the compiler does not notice a swap.
  kitapAciklama: (
    kitap: Deger,
    yazar: Deger,
    okunma: Deger,
    begeni: Deger,
    inceleme: Deger,
    alinti: Deger,
  ) =>
    `${okunma} oxunma, ${begeni} bəyənmə, ${inceleme} rəy, ${alinti} sitat - ${`${yazar} adlı müəllifin ${kitap} kitabını, rəylərini və sitatlarını görün.`}`,
  // The last argument is a number of books, not a title: ('Yazar', 10, 5, 2) gives 'Yazar - 10
  // oxuma, 5 bəyənmə, 2 kitab'.
  yazarProfilAciklama: (ad: Deger, okunma: Deger, begeni: Deger, kitap: Deger) =>
    `${ad} - ${okunma} oxuma, ${begeni} bəyənmə, ${kitap} kitab`,
  konuProfilAciklama: (konu: Deger) =>
    `${konu} mövzusu ilə bağlı paylaşımlara və başlıqlara baxın.`,
  gonderiTitle: { tr: 'Gönderi', en: 'Post' },
  siralamalar: {
    gonderiler: {
      'size-ozel': 'Sizin Üçün',
      yukselenler: 'Yüksələn',
      'en-begenilenler': 'Ən Bəyənilən',
      'en-eskiler': 'Ən Köhnə',
      'en-yeniler': 'Ən Yeni',
      'ilgi-gorenler': 'Maraq Görən',
      alintiSayfaSayisi: 'Səhifə Sayına Görə',
      incelemeDusukPuan: 'Aşağı Ballı',
      incelemeYuksekPuan: 'Yüksək Ballı',
      'one-cikanlar': 'Önə Çıxan',
      'sadece-takip-ettiklerim': 'Yalnız İzlədiklərim',
      benimkiler: 'Mənim',
    },
    okurlar: {
      populerler: 'Populyar',
      'en-cok-alinti-ekleyenler': 'Ən Çox Sitat Əlavə Edən',
      'en-cok-kitap-inceleyenler': 'Ən Çox Kitab Rəyi Yazan',
      'en-cok-okuyanlar': 'Ən Çox Oxuyan',
      yukselenler: 'Yüksələn',
    },
    kitaplar: kitapSiralamalari,
    hikayeler: kitapSiralamalari,
    yazarlar: yazarSiralamalari,
    cevirmenler: yazarSiralamalari,
    dergiler: yazarSiralamalari,
    konular: { yukselenler: 'Yüksələn' },
  },
  kitapSeo: {
    // These builders return the whole pair from sayfa, not just a title, so the book's name also
    // ends up in the description.
    fiyatVarsayilan: (kitap: Deger) => sayfa(`${kitap} Qiyməti`),
    // The shop's name goes between the book and the word for price: ('Kitab', 'Mağaza') gives the
    // title 'Kitab Mağaza Qiyməti'.
    fiyatMagaza: (kitap: Deger, magaza: Deger) => sayfa(`${kitap} ${magaza} Qiyməti`),
    benzerKitaplar: (kitap: Deger) => sayfa(`${kitap} Bənzəri Kitablar`),
    digerBaskilar: (kitap: Deger) => sayfa(`${kitap} Nəşrləri`),
    okurlar: {
      // The case ending is carried by 'Kitabını', so the book's name goes in unchanged whatever
      // its last letter is. The sibling titles below rely on the same word.
      okuyanlar: (kitap: Deger) => sayfa(`${kitap} Kitabını Oxuyanlar`),
      'su-anda-okuyanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını Hazırda Oxuyanlar`),
      'yarim-birakanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını Yarımçıq Qoyanlar`),
      begenenler: (kitap: Deger) => sayfa(`${kitap} Kitabını Bəyənənlər`),
      okuyacaklar: (kitap: Deger) => sayfa(`${kitap} Kitabını Oxuyacaqlar`),
    },
  },
  seoMetinleri: {
    alintilar: bolumMetinleri({
      sayfa,
      ad: 'Sözlər və Sitatlar',
      iyelikli: 'Sözləri və Sitatları',
    }),
    videolar: bolumMetinleri({ sayfa, ad: 'Videolar', iyelikli: 'Videoları' }),
    incelemeler: bolumMetinleri({
      sayfa,
      ad: 'Şərhlər və Rəylər',
      iyelikli: 'Şərhləri və Rəyləri',
    }),
    iletiler: bolumMetinleri({ sayfa, ad: 'Yazılar', iyelikli: 'Yazıları' }),
    gonderiler: bolumMetinleri({ sayfa, ad: 'Paylaşımlar', iyelikli: 'Paylaşımları' }),
    kitaplar: bolumMetinleri({
      sayfa,
      ad: 'Kitablar',
      iyelikli: 'Kitabları',
      siraliSayfa: sadeSayfa,
    }),
    yazarlar: bolumMetinleri({ sayfa, ad: 'Müəlliflər', iyelikli: 'Müəllifləri' }),
    cevirmenler: bolumMetinleri({ sayfa, ad: 'Tərcüməçilər', iyelikli: 'Tərcüməçiləri' }),
    dergiler: bolumMetinleri({ sayfa, ad: 'Jurnallar', iyelikli: 'Jurnalları' }),
    hikayeler: bolumMetinleri({
      sayfa,
      ad: 'Hekayələr',
      iyelikli: 'Hekayələri',
      siraliSayfa: sadeSayfa,
    }),
    konular: bolumMetinleri({ sayfa, ad: 'Mövzular', iyelikli: 'Mövzuları' }),
    okurlar: {
      // The subject is required here, unlike the default of bolumMetinleri, which takes no
      // argument and uses the bare name.
      default: (konu: Deger) => sayfa(`${konu} Oxucuları`),
      // The second argument is the subject, whereas withSort of bolumMetinleri takes a sentence in
      // that place. An empty or undefined subject takes the second branch, which keeps 'undefined'
      // or a double space out of the title: ('Yüksələn', undefined) gives 'Yüksələn Oxucuları'
      // with the short description, and ('Yüksələn', 'Tarix') gives 'Yüksələn Tarix Oxucuları'
      // with the longer one. The third argument is accepted but not used.
      withSort: (etiket: Deger, konu: Deger, _cumle: Deger) =>
        konu ? sayfa(`${etiket} ${konu} Oxucuları`) : sadeSayfa(`${etiket} Oxucuları`),
    },
    basliklar: { withSubject: (konu: Deger) => sadeSayfa(`${konu} Başlıqları`) },
  },
};

export default tablo;
