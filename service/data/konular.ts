/**
 * Lists sample topic names in Turkish, English and Azerbaijani as plain strings.
 */
export const konuAdlari = [
  'Kitap Önerileri',
  'Şiir',
  'Klasikler',
  'Bilim Kurgu',
  'Book Club',
  'Short Stories',
  'Poetry Corner',
  'Müasir ədəbiyyat',
  'Şərq klassikləri',
  'Okuma Alışkanlığı',
  'Çeviri Üzerine',
  'Edebiyat ve Sinema',
];
