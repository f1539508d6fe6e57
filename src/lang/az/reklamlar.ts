/*
 * Azerbaijani texts for the advertising pages: navigation, payments, frequent questions and
 * contact. Everything is a fixed string except the question count, which is a function because the
 * number is put in at call time.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/reklamlar';

/**
 * odeme_ekle_aciklama tells the reader to sign in before adding a payment, while odemeEkleBilgi
 * describes the top-up itself; they are not interchangeable.
 */
const tablo: CeviriTablosu<typeof tr> = {
  reklamlarHakkinda: 'Reklamlar Haqqında',
  giris_yap: 'Daxil Ol',
  odeme_ekle_aciklama: 'Ödəniş əlavə etməzdən əvvəl Lirevo hesabınıza giriş etməlisiniz.',
  reklamOlustur: 'Reklam Yarat',
  anaSayfa: 'Ana Səhifə',
  reklamlar: 'Reklamlar',
  odemelerim: 'Ödənişlərim',
  odemeEkle: 'Ödəniş Əlavə Et',
  sikSorulanSorular: 'Tez-tez Verilən Suallar',
  iletisim: 'Əlaqə',
  anaSayfaBaslik: 'Lirevo Reklamlar',
  anaSayfaAciklama: 'Lirevo Reklamlar ilə istədiyiniz büdcə ilə reklam verə bilərsiniz.',
  reklamOlusturYeni: 'Yeni reklam',
  reklamOlusturBilgi: 'İstədiyiniz büdcə ilə istədiyiniz paylaşımı önə çıxarın',
  odemeEkleAltBaslik: 'Balans yüklə',
  odemeEkleBilgi: 'Bir neçə addımda tez balans yükləyə bilərsiniz',
  // The word after the number does not change: 1 gives '1 sual' and 12 gives '12 sual'.
  sssAltBaslik: (sayi: Deger) => `${sayi} sual`,
  sssBilgi: 'İndiyə qədər ən çox verdiyiniz sualları sizin üçün cavablandırdıq',
  iletisimBaslik: 'Əlaqə Saxlayın',
  iletisimAltBaslik: 'Sualınız var?',
  iletisimBilgi: 'Sizi düşündürən sualları verə, xüsusi təklif istəyə bilərsiniz.',
};

export default tablo;
