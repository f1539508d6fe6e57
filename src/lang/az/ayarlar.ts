/*
 * Holds the Azerbaijani texts for the settings: privacy, interface language, deleting the account
 * and changing the e-mail address. The entries are plain strings without parameters, so nothing is
 * computed here. The compiler compares the keys with the Turkish table, whose import is a type and
 * vanishes at run time.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/ayarlar';

const tablo: CeviriTablosu<typeof tr> = {
  geceModu: 'Gecə Rejimi',
  eposta_onayi_mesaj:
    '⚠️ Lirevo-nun bütün xüsusiyyətlərindən istifadə etmək üçün zəhmət olmasa e-poçtunuzu təsdiqləyin.',
  eposta_onayla: 'TƏSDİQLƏ',
  gizli_hesap: 'Gizli Hesab',
  gizli_hesap_bilgi:
    'Hesabınızı gizlətdikdə profilinizi və paylaşdıqlarınızı yalnız təsdiqlədiyiniz izləyiciləriniz görə bilər.',
  gizli_hesap_bilgi2:
    'Hesabınızı gizlətdikdə başqalarının paylaşımlarına yazdığınız şərhləri o paylaşımı görə bilən hər kəs yenə də görə biləcək.',
  gizli_hesap_bilgi3: 'Hekayələriniz hamıya açıq qalır.',
  hesabi_gizle: 'Hesabı Gizlət',
  profili_herkese_ac: 'Profilimi Hamıya Aç',
  gizli_yap_onay:
    'Profilinizi gizlətdikdə onu yalnız təsdiqlədiyiniz izləyiciləriniz görə biləcək. Davam etmək istədiyinizə əminsiniz?',
  acik_yap_onay:
    'Profili hamıya açdıqda hər kəs profilinizi görə və izləyə bilər. Mövcud bütün izləmə istəkləriniz avtomatik qəbul ediləcək. Davam etmək istədiyinizə əminsiniz?',
  arayuz_dili: 'İnterfeys dili',
  arayuz_dili_aciklama:
    'Bu ayarı dəyişdirdikdə Lirevo-nun düymələrinin, menyularının, xəbərdarlıqlarının, səhv mesajlarının və s. dili dəyişəcək. Bu ayar yalnız interfeysi təsir edir. Gördüyünüz məzmun dəyişməyəcək.',
  turkce: 'Türkcə',
  ingilizce: 'İngiliscə',
  sistem_varsayilan: 'Sistemin Standart Dili',
  ayar_secin: 'Bir ayar seçin',
  seo_aciklama: 'Lirevo hesab ayarlarınızı buradan redaktə edə bilərsiniz.',
  hesap_sil_sifre: 'Şifrəniz',
  hesap_sil_mesaj: 'Mesaj',
  hesap_sil_placeholder: 'Hesabınızı niyə silirsiniz? (istəyə bağlı)',
  hesap_sil_bilgi:
    'Zəhmət olmasa hesabınızı niyə silmək istədiyinizi qısaca bir neçə cümlə ilə bizə yazın.',
  hesap_sil_buton: 'HESABIMI HƏMİŞƏLİK SİL',
  yeni_eposta_baslik: 'Yeni E-poçt',
  yeni_eposta_bilgi:
    'E-poçt ayarlarınızın düzgün olması hesabınızın təhlükəsizliyi üçün çox vacibdir. Şifrənizi unutduqda e-poçtunuz vasitəsilə şifrənizi sıfırlaya bilərsiniz.',
  yeni_eposta_yeni_adres: 'Yeni ünvanınız',
  yeni_eposta_placeholder: 'Bir e-poçt ünvanı daxil edin',
  yeni_eposta_sifre: 'Şifrəniz',
  yeni_eposta_sifre_placeholder: 'Lirevo şifrəniz',
  yeni_eposta_gonader: 'GÖNDƏR',
  yeni_eposta_onay_kodu: 'Təsdiq kodu',
  yeni_eposta_onay_bilgi: 'Zəhmət olmasa sizə göndərdiyimiz kodu yuxarıya daxil edin.',
  yeni_eposta_onayla: 'TƏSDİQLƏ',
  yeni_eposta_hata_eposta: 'Zəhmət olmasa bir e-poçt yazın',
  yeni_eposta_hata_yeni_eposta: 'Zəhmət olmasa yeni e-poçt ünvanınızı yazın.',
  yeni_eposta_hata_sifre: 'Zəhmət olmasa şifrənizi yazın.',
  yeni_eposta_hata_bekleyin: 'Zəhmət olmasa gözləyin.',
  yeni_eposta_hata_kod: 'Zəhmət olmasa kodu yazın.',
  yeni_eposta_basarili_kod: 'Zəhmət olmasa e-poçt ünvanınıza gələn kodu daxil edin.',
  yeni_eposta_basarili: 'E-poçtunuz uğurla təsdiqləndi.',
  bildirim_izni_yok:
    'Bildiriş icazəsi vermədiyiniz üçün hazırda bildiriş almırsınız. Bildirişləri ala bilmək üçün cihazınızın ayarlarından Lirevo-ya bildiriş icazəsi verməlisiniz.',
};

export default tablo;
