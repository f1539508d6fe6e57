/**
 * Fixed choices for forms and search, each a code followed by its name in Turkish, English and
 * Azerbaijani, in the order in which dilde takes them. Code that lists them numbers the rows from
 * 1 by position, so a new row belongs at the end: one put in earlier would change the ids after
 * it.
 */
type Satir = [kod: string, tr: string, en: string, az: string];

/**
 * The order also sets the made-up counts of the turler route, which halve from row to row.
 */
export const kitapTurleri: Satir[] = [
  ['roman', 'Roman', 'Novel', 'Roman'],
  ['oyku', 'Öykü', 'Short stories', 'Hekayə'],
  ['siir', 'Şiir', 'Poetry', 'Şeir'],
  ['bilim-kurgu', 'Bilim kurgu', 'Science fiction', 'Elmi fantastika'],
  ['polisiye', 'Polisiye', 'Crime', 'Detektiv'],
  ['tarih', 'Tarih', 'History', 'Tarix'],
  ['felsefe', 'Felsefe', 'Philosophy', 'Fəlsəfə'],
  ['deneme', 'Deneme', 'Essays', 'Esse'],
  ['cocuk', 'Çocuk', "Children's", 'Uşaq'],
];

export const diller: Satir[] = [
  ['tr', 'Türkçe', 'Turkish', 'Türk dili'],
  ['az', 'Azerbaycanca', 'Azerbaijani', 'Azərbaycan dili'],
  ['en', 'İngilizce', 'English', 'İngilis dili'],
  ['de', 'Almanca', 'German', 'Alman dili'],
  ['fr', 'Fransızca', 'French', 'Fransız dili'],
  ['ru', 'Rusça', 'Russian', 'Rus dili'],
  ['es', 'İspanyolca', 'Spanish', 'İspan dili'],
  ['ja', 'Japonca', 'Japanese', 'Yapon dili'],
];

export const ulkeler: Satir[] = [
  ['TR', 'Türkiye', 'Türkiye', 'Türkiyə'],
  ['AZ', 'Azerbaycan', 'Azerbaijan', 'Azərbaycan'],
  ['GB', 'Birleşik Krallık', 'United Kingdom', 'Böyük Britaniya'],
  ['US', 'Amerika Birleşik Devletleri', 'United States', 'Amerika Birləşmiş Ştatları'],
  ['DE', 'Almanya', 'Germany', 'Almaniya'],
  ['FR', 'Fransa', 'France', 'Fransa'],
  ['RU', 'Rusya', 'Russia', 'Rusiya'],
  ['JP', 'Japonya', 'Japan', 'Yaponiya'],
];
