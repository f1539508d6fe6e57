/*
 * Holds the Azerbaijani texts for quotes. The Turkish table is imported as a type only, so it sets
 * the keys without being loaded at run time.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/alintilar';

/**
 * Keys are case-sensitive: kaldir and KALDIR are two entries, one for normal and one for capital
 * lettering. The minimum of 10 characters in alintiEnAz is fixed in the text, so a change of that
 * limit has to be made here by hand as well.
 */
const tablo: CeviriTablosu<typeof tr> = {
  taslakKaldirildi: 'Qaralama silindi.',
  alintiyiYazin: 'Zəhmət olmasa sitatınızı yazın.',
  alintiEnAz: 'Sitatınız ən azı 10 simvol olmalıdır.',
  kimYorumYapabilir: 'Kimlər şərh yaza bilər?',
  sinirAsildi: 'Hədd aşıldı',
  alintiyDuzenle: 'Sitatı redaktə et',
  alintiEkle: 'Sitat Əlavə Et',
  sikiOkurOl: 'Sadiq Oxucu Ol',
  aliekGirYa: 'Sitat əlavə etmək üçün daxil olmalısınız.',
  alintiUrl:
    'Sitatınız, göründüyü qədər, bir bağlantı (URL) ehtiva edir. Sitatlara kitabda olmayan hər hansı bir ifadə əlavə etmək icma qaydalarımıza ziddir. Sitatı bu şəkildə əlavə etsəniz, sitatınız yayımdan çıxarıla bilər.',
  Kitap: 'Kitab',
  baslik: 'Başlıq',
  kitaptanCumleler: 'Kitabdan cümlələr',
  alinti: 'Sitat',
  alintiKacSayfa: 'Sitat neçənci səhifədədir?',
  sayfa: 'Səhifə',
  yayinEVKar: 'Nəşriyyat, personaj adı və s.',
  ekBilgi: 'Əlavə məlumat',
  oncekiEkBilgiKullan: 'Əvvəlki əlavə məlumatdan istifadə et',
  taslakGuncelle: 'QARALAMANI YENİLƏ',
  taslakKaydet: 'QARALAMANI YADDA SAXLA',
  tasSilOnay: 'Qaralamanı həmişəlik silmək istədiyinizə əminsiniz?',
  kaldir: 'Sil',
  KALDIR: 'SİL',
  GUNCELLE: 'YENİLƏ',
  PAYLAS: 'PAYLAŞ',
};

export default tablo;
