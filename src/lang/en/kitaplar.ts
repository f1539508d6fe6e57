/*
 * Holds the English texts for book pages: search hints, rating, reading progress, editions, genres
 * and lists. Most entries are fixed strings; the functions build sentences from counts, titles or
 * a genre, and some choose a fallback word or a plural ending. number_to_words is the only import
 * with a run-time effect here, used by x_kitap. Texts for smaller areas of the page are grouped in
 * nested objects such as basimBilgileri.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import { number_to_words } from '../number_to_words';
import type tr from '../tr/kitaplar';

/**
 * Some rules are stated inside the texts: puanVerSorusu fixes the rating scale at 10, and
 * okudugunuzSayfaBuyukOlamaz says that the current page may not exceed the total. sayfaLabel ends
 * with a space so that a value can follow it directly.
 */
const tablo: CeviriTablosu<typeof tr> = {
  yayindaDegil: 'This book profile is not published',
  incelemeYaz: 'Write Review',
  alintiPaylas: 'Share Quote',
  ileti: 'Share Update',
  digerBaskilar: 'Search in Editions: publisher, translator, isbn',
  fiyatlar: 'Search in Prices: publisher, translator, isbn',
  incelemeler: 'Search in Reviews',
  duvar: 'Search in Posts',
  alintilar: 'Search in Quotes',
  iletiler: 'Search in Updates',
  kitapTuruAra: 'Search book genre...',
  puan: 'Rating',
  puanVer: 'Rate',
  puanimiKaldir: 'Remove My Rating',
  puanVerSorusu: 'How many points out of 10 do you give to this book?',
  okunmaEtiketi: 'read',
  sayfa: 'pages',
  satin_al: 'Buy',
  kitap_bulunamadi: 'Book not found',
  fiyatlarBilgi:
    "The prices feature lists a book's prices in different stores for you. This way you can save time when buying the book and find the best price. As a social network for readers, Lirevo does not sell books.",
  sayfayiAyarla: 'Set Page',
  sayfaLabel: 'Page: ',
  toplamKacSayfa: 'Total pages?',
  kacincisayfadasiniz: 'What page are you on?',
  guncelle: 'Update',
  kitapToplamKacSayfa: 'How many pages does the book have?',
  suAndaKacinciSayfa: 'What page are you currently on?',
  okudugunuzSayfaBuyukOlamaz:
    'The page you are currently on cannot be greater than the total number of pages.',
  baskiSec: 'Select Edition',
  baskiArayin: 'Search editions',
  eksikBaskiBildir: 'Report Missing Edition',
  eksikBaskiAciklama:
    "If the edition you're looking for is not registered, you can report it as a missing edition and our volunteer librarians will add it.",
  // Without a genre, or with an empty one, the general title is used: "History" gives "History
  // books", undefined gives "Book Genre".
  kitapTuruBaslik: (tur?: string) => (tur ? `${tur} books` : 'Book Genre'),
  // The || makes an empty string fall back to "this genre" just as undefined does, so the sentence
  // stays whole either way.
  kitapTuruAciklama: (tur?: string) =>
    `According to Lirevo readers, you can find the most read books of ${tur || 'this genre'}, new books and more.`,
  // The book count comes first and the view count second: (120, 4500) gives "Book genre · 120
  // books · 4500 views".
  kitapTuruMiniBaslik: (kitap: Deger, gosterim: Deger) =>
    `Book genre · ${kitap} books · ${gosterim} views`,
  // Only the displayed count goes through number_to_words. The plural is decided on the raw sayi,
  // so the form of the displayed count cannot affect the ending: 1 ends in "book", 12 in "books".
  x_kitap: (sayi: Deger) => `${number_to_words(sayi, 'en')} book${Number(sayi) > 1 ? 's' : ''}`,
  // The required minimum goes first and the current length second: (150, 90) asks for at least 150
  // characters and reports 90.
  incelemeMinimumKarakterUyarisi: (sinir: Deger, uzunluk: Deger) =>
    `Your review must be at least ${sinir} characters. (Your review: ${uzunluk} characters)`,
  // Builds the link text to the full list from a count and an optional section key: (12,
  // 'alintilar') gives "See all 12 quotes", and (12) alone gives "See all 12 posts".
  tekGonderiTumunuGor: (sayi: Deger, bolum?: string) => {
    // Holds singular nouns, because the return line adds the "s" itself. A new section needs an
    // entry here, otherwise it is called "post".
    const adlar: Record<string, string> = { alintilar: 'quote', incelemeler: 'review' };
    // A missing bolum becomes the empty key, which is not in adlar, so ?? supplies "post". The
    // ending is added only when the count is above 1.
    return `See all ${sayi} ${adlar[bolum ?? ''] ?? 'post'}${Number(sayi) > 1 ? 's' : ''}`;
  },
  kucukIcerikOzeti: {
    ortakBos: 'You have no books in common',
    // For exactly one shared book; the caller chooses between ortakBos, ortakBir, ortakIki and
    // ortakCok, since none of them checks a count.
    ortakBir: (kitap: Deger) => `You both read the book ${kitap}`,
    // Names both shared books, so it needs two titles and no number.
    ortakIki: (kitap: Deger, kitap2: Deger) => `You both read ${kitap} and ${kitap2}`,
    // diger counts the books besides the named one: with 5 shared books the caller passes 4,
    // giving "and 4 other books".
    ortakCok: (kitap: Deger, diger: Deger) => `You both read ${kitap} and ${diger} other books`,
  },
  populerBilgi: {
    baslik: 'Lists Created with Real Data',
    bilgi:
      'Our book database is updated as you read. These lists hold current suggestions based on the real data of you and other readers.',
  },
  neOkusamBilgi: {
    bilgi:
      'The more you share what you read with us, the better we can suggest books for you. We offer the suggestions closest to your taste, based on the books you liked, left unfinished or rated.',
  },
  basimBilgileri: {
    baslik: 'Edition Details',
    gpisteGoster: 'Show edition details',
    dahaAzGoster: 'Show less',
    siralamalar: 'Rankings',
    okunma: 'Read',
    inceleme: 'Review',
    alinti: 'Quote',
    yayinevi: 'Publisher',
    baski: 'Publication Date',
    sayfaSayisi: 'Page Count',
    tahminiOkumaSuresi: 'Estimated Reading Time',
    ilkBaski: 'First Publication Date',
    ulke: 'Country',
    dil: 'Language',
    isbn: 'ISBN',
    format: 'Format',
    orijinalAdi: 'Original Title',
    orijinalDil: 'Original Language',
    orijinalUlke: 'Original Country',
    digerBaskilar: 'Other Editions',
    digerBaski: 'other edition',
    sayfa: 'pages',
  },
};

export default tablo;
