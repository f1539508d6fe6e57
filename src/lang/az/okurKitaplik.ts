/*
 * Azerbaijani headings for a reader's library: shelves, books read or planned, ratings and
 * reviews. It holds plain strings without functions, so a caller adds counts or names itself.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/okurKitaplik';

/**
 * Keys are case-sensitive: Kitap and Yazar begin with a capital, unlike the others. puan and
 * inceleme are the lower-case singular words, while puanlamalari and incelemeleri are headings
 * about the reader's own.
 */
const tablo: CeviriTablosu<typeof tr> = {
  ozelRaflar: 'Xüsusi rəflər',
  okuduguKitaplar: 'Oxuduğu kitablar',
  suAndaOkuduguKitaplar: 'Hazırda oxuduğu kitablar',
  yazarlarinaGoreOkuduklari: 'Müəlliflərinə görə oxuduqları',
  turlerineGoreOkuduklari: 'Növlərinə görə oxuduqları',
  okuyacagiKitaplar: 'Oxuyacağı kitablar',
  kutuphanesindekiler: 'Kitabxanasındakılar',
  begendigiKitaplar: 'Bəyəndiyi kitablar',
  begendigiYazarlar: 'Bəyəndiyi müəlliflər',
  yillaraGoreOkuduklari: 'İllərə görə oxuduqları',
  puanlamalari: 'Balları',
  incelemeleri: 'Rəyləri',
  puan: 'bal',
  inceleme: 'rəy',
  yarimBiraktigiKitaplar: 'Yarımçıq qoyduğu kitablar',
  Kitap: 'Kitab',
  Yazar: 'Müəllif',
};

export default tablo;
