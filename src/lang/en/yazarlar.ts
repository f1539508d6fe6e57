/*
 * Holds the English labels for author pages, plus two functions that fill in reader counts and the
 * profile description.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/yazarlar';

const tablo: CeviriTablosu<typeof tr> = {
  yazar_bulunamadi: 'Author not found',
  okurlar: 'Readers',
  okurSayisi: (sayi: Deger) => `${sayi} readers`,
  okur_demografik: 'Reader demographics',
  hakkinda: 'About',
  tam_adi: 'Full name',
  sifat: 'Title',
  dogum: 'Birth',
  olum: 'Death',
  kisi: 'People',
  okunma: 'Reads',
  okunmaEtiketi: 'reads',
  begeni: 'Likes',
  gosterim: 'Views',
  yazar: 'Author',
  // The name comes last in the arguments but appears four times in the text, so it should be the
  // plain display name without added punctuation.
  profilAciklama: (okunma: Deger, begeni: Deger, ad: Deger) =>
    `${okunma} reads, ${begeni} likes - ${ad} books, works, who is ${ad}, biography, information such as where ${ad} is from, book reviews and comments, ${ad} quotes with a detailed profile on Lirevo.`,
};

export default tablo;
