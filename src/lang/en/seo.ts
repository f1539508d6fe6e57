/*
 * Builds the English titles and descriptions for search engines, and the names of the sort orders.
 * Small helpers turn a title into a pair of title and description; the table uses them directly
 * for book and reader pages and hands them to bolumMetinleri for the other sections. Those
 * bolumMetinleri calls run while the module loads, so the helpers and ranking maps must be defined
 * above the table. The functions inside the table run only when a caller passes in names or
 * counts.
 */
import { bolumMetinleri } from '../bolumMetinleri';
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/seo';

/**
 * The sentence for pages built with sayfa; the name is inserted unchanged, so its capitals stay as
 * in the title.
 */
const aciklama = (ad: string) => `Find ${ad} on Lirevo with different filter options.`;
/**
 * The shorter sentence, which promises no filter options; sadeSayfa uses it.
 */
const sadeAciklama = (ad: string) => `Browse the list of ${ad}.`;
/**
 * Uses the title twice, so both texts always name the same thing: "Dune Editions" becomes the
 * title and also gives "Find Dune Editions on Lirevo with different filter options."
 */
const sayfa = (title: string) => ({ title, aciklama: aciklama(title) });
/**
 * Returns the same shape as sayfa, so either can be used where a page text is expected. "Popular
 * Readers" gives the description "Browse the list of Popular Readers."
 */
const sadeSayfa = (title: string) => ({ title, aciklama: sadeAciklama(title) });

/**
 * Shared by kitaplar and hikayeler as one object, so an edit here changes both sections. '2024' is
 * an integer-like key, which JavaScript lists first when enumerating, wherever it is written.
 */
const kitapSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Most Quoted',
  'en-cok-incelenenler': 'Most Reviewed',
  'en-cok-okunacaklar': 'Most Anticipated',
  'en-cok-yarim-birakilanlar': 'Most Abandoned',
  'en-iyiler': 'Best',
  'genel-bakis': 'Overview',
  'ilgi-gorenler': 'Popular',
  'one-cikanlar': 'Featured',
  'yeni-ve-populer': 'New & Popular',
  yukselenler: 'Trending',
  'yeni-cikanlar': 'Newly Released',
  'en-cok-okunanlar': 'Most Read',
  'en-begenilenler': 'Most Liked',
  'en-populerler': 'Most Popular',
};

/**
 * Shared by authors, translators and magazines. Compared with the book map it leaves out the most
 * anticipated, most abandoned and newly released orders, and adds en-cok-kitabi-olanlar.
 */
const yazarSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Most Quoted',
  'en-cok-incelenenler': 'Most Reviewed',
  'en-iyiler': 'Best',
  'genel-bakis': 'Overview',
  'ilgi-gorenler': 'Popular',
  'one-cikanlar': 'Featured',
  'yeni-ve-populer': 'New & Popular',
  yukselenler: 'Trending',
  'en-cok-okunanlar': 'Most Read',
  'en-populerler': 'Most Popular',
  'en-begenilenler': 'Most Liked',
  'en-cok-kitabi-olanlar': 'Most Prolific',
};

/**
 * The sort names under siralamalar are looked up by section and then by sort key, and the keys
 * must keep their exact spelling, hyphens included. gonderiTitle carries both the Turkish and the
 * English word, unlike its neighbours.
 */
const tablo: CeviriTablosu<typeof tr> = {
  kod: 'en',
  locale: 'en_US',
  // The arguments start with book and author, but the text starts with the counts: ('Dune', 'Frank
  // Herbert', 10, 4, 3, 2) gives "10 reads, 4 likes, 3 reviews, 2 quotes - See the book Dune by
  // Frank Herbert, its reviews and quotes."
  kitapAciklama: (
    kitap: Deger,
    yazar: Deger,
    okunma: Deger,
    begeni: Deger,
    inceleme: Deger,
    alinti: Deger,
  ) =>
    `${okunma} reads, ${begeni} likes, ${inceleme} reviews, ${alinti} quotes - ${`See the book ${kitap} by ${yazar}, its reviews and quotes.`}`,
  // The name goes first here, whereas profilAciklama in the author texts takes it last.
  yazarProfilAciklama: (ad: Deger, okunma: Deger, begeni: Deger, kitap: Deger) =>
    `${ad} - ${okunma} reads, ${begeni} likes, ${kitap} books`,
  konuProfilAciklama: (konu: Deger) => `Browse posts and titles about ${konu}.`,
  gonderiTitle: { tr: 'Gönderi', en: 'Post' },
  siralamalar: {
    gonderiler: {
      'size-ozel': 'For You',
      yukselenler: 'Trending',
      'en-begenilenler': 'Most Liked',
      'en-eskiler': 'Oldest',
      'en-yeniler': 'Newest',
      'ilgi-gorenler': 'Popular',
      alintiSayfaSayisi: 'By Page Count',
      incelemeDusukPuan: 'Lowest Rated',
      incelemeYuksekPuan: 'Highest Rated',
      'one-cikanlar': 'Featured',
      'sadece-takip-ettiklerim': 'Followed',
      benimkiler: 'My',
    },
    okurlar: {
      populerler: 'Popular',
      'en-cok-alinti-ekleyenler': 'Most Quoting',
      'en-cok-kitap-inceleyenler': 'Most Reviewing',
      'en-cok-okuyanlar': 'Most Reading',
      yukselenler: 'Trending',
    },
    kitaplar: kitapSiralamalari,
    hikayeler: kitapSiralamalari,
    yazarlar: yazarSiralamalari,
    cevirmenler: yazarSiralamalari,
    dergiler: yazarSiralamalari,
    konular: { yukselenler: 'Trending' },
  },
  kitapSeo: {
    // Used when no store is named; fiyatMagaza puts the store between the book and "Price".
    fiyatVarsayilan: (kitap: Deger) => sayfa(`${kitap} Price`),
    fiyatMagaza: (kitap: Deger, magaza: Deger) => sayfa(`${kitap} ${magaza} Price`),
    benzerKitaplar: (kitap: Deger) => sayfa(`${kitap} Similar Books`),
    digerBaskilar: (kitap: Deger) => sayfa(`${kitap} Editions`),
    okurlar: {
      // This group needs the book title in each call, and the key selects which readers the page
      // title describes.
      okuyanlar: (kitap: Deger) => sayfa(`${kitap} Readers`),
      'su-anda-okuyanlar': (kitap: Deger) => sayfa(`${kitap} Current Readers`),
      'yarim-birakanlar': (kitap: Deger) => sayfa(`${kitap} Readers Who Abandoned It`),
      begenenler: (kitap: Deger) => sayfa(`${kitap} Readers Who Liked It`),
      okuyacaklar: (kitap: Deger) => sayfa(`${kitap} Readers Who Will Read It`),
    },
  },
  seoMetinleri: {
    alintilar: bolumMetinleri({ sayfa, ad: 'Quotes', iyelikli: 'Quotes' }),
    videolar: bolumMetinleri({ sayfa, ad: 'Videos', iyelikli: 'Videos' }),
    incelemeler: bolumMetinleri({ sayfa, ad: 'Reviews', iyelikli: 'Reviews' }),
    iletiler: bolumMetinleri({ sayfa, ad: 'Updates', iyelikli: 'Updates' }),
    gonderiler: bolumMetinleri({ sayfa, ad: 'Posts', iyelikli: 'Posts' }),
    kitaplar: bolumMetinleri({ sayfa, ad: 'Books', iyelikli: 'Books', siraliSayfa: sadeSayfa }),
    yazarlar: bolumMetinleri({ sayfa, ad: 'Authors', iyelikli: 'Authors' }),
    cevirmenler: bolumMetinleri({ sayfa, ad: 'Translators', iyelikli: 'Translators' }),
    dergiler: bolumMetinleri({ sayfa, ad: 'Magazines', iyelikli: 'Magazines' }),
    hikayeler: bolumMetinleri({
      sayfa,
      ad: 'Stories',
      iyelikli: 'Stories',
      siraliSayfa: sadeSayfa,
    }),
    konular: bolumMetinleri({ sayfa, ad: 'Topics', iyelikli: 'Topics' }),
    okurlar: {
      // The unsorted form has no branch for an empty topic, so it expects one: "History" gives
      // "History Readers".
      default: (konu: Deger) => sayfa(`${konu} Readers`),
      // With a topic, ("Popular", "History") gives "Popular History Readers" and the filter
      // description. An empty topic would leave a double space in that title, so the other branch
      // drops it and gives "Popular Readers" with the plain description.
      withSort: (etiket: Deger, konu: Deger, _cumle: Deger) =>
        konu ? sayfa(`${etiket} ${konu} Readers`) : sadeSayfa(`${etiket} Readers`),
    },
    basliklar: { withSubject: (konu: Deger) => sadeSayfa(`${konu} Titles`) },
  },
};

export default tablo;
