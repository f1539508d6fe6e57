/*
 * Holds the English shelf and list names for a reader's library, all as fixed strings.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/okurKitaplik';

/**
 * The same key can read differently in another table: Kitap is "Books" here but "Book" among the
 * quote texts. puan and inceleme are lowercase units, unlike the headings puanlamalari and
 * incelemeleri.
 */
const tablo: CeviriTablosu<typeof tr> = {
  ozelRaflar: 'Special shelves',
  okuduguKitaplar: 'Books read',
  suAndaOkuduguKitaplar: 'Currently reading',
  yazarlarinaGoreOkuduklari: 'According to the authors they read',
  turlerineGoreOkuduklari: 'According to the genres they read',
  okuyacagiKitaplar: 'Books to read',
  kutuphanesindekiler: 'In the library',
  begendigiKitaplar: 'Liked books',
  begendigiYazarlar: 'Liked authors',
  yillaraGoreOkuduklari: 'According to the years they read',
  puanlamalari: 'Ratings',
  incelemeleri: 'Reviews',
  puan: 'points',
  inceleme: 'reviews',
  yarimBiraktigiKitaplar: 'Left unfinished',
  Kitap: 'Books',
  Yazar: 'Authors',
};

export default tablo;
