/**
 * Holds the Turkish texts of the settings pages: night mode, private account, interface language,
 * account deletion, change of e-mail address and notification permission. Everything is a plain
 * string in one flat level, and the prefix of a key (gizli_hesap, hesap_sil, yeni_eposta) groups
 * the texts of one task. The English and Azerbaijani tables must carry the same 41 keys, so
 * renaming one, even an oddly spelt one, means renaming it in three tables and at its users. The
 * form is checked as well: a text in capitals, a leading warning sign or a closing full stop must
 * be matched by the translations.
 */
export default {
  geceModu: 'Gece Modu',
  eposta_onayi_mesaj:
    "⚠️ Lirevo'nun bütün özelliklerini kullanabilmek için lütfen e-posta adresinizi onaylayınız.",
  eposta_onayla: 'ONAYLA',
  gizli_hesap: 'Gizli Hesap',
  gizli_hesap_bilgi:
    'Hesabınızı gizlediğinizde profiliniz ve içerikleriniz sadece onayladığınız takipçileriniz tarafından görüntülenebilir.',
  gizli_hesap_bilgi2:
    'Hesabınızı gizlediğinizde başkalarının gönderilerine yaptığınız yorumlar, o gönderiyi görebilen herkes tarafından hala görüntülenebilecektir.',
  gizli_hesap_bilgi3: 'Hikayeleriniz herkese açık olmaya devam eder.',
  hesabi_gizle: 'Hesabı Gizle',
  profili_herkese_ac: 'Profilimi Herkese Aç',
  gizli_yap_onay:
    'Profilinizi gizlediğinizde sadece onayladığınız takipçileriniz tarafından görüntülenebilir olacaktır. Devam etmek istediğinize emin misiniz?',
  acik_yap_onay:
    'Profili herkese açtığınızda herkes profilinizi görebilir ve takip edebilir. Mevcut bütün takip istekleriniz otomatik olarak kabul edilecektir. Devam etmek istediğinize emin misiniz?',
  arayuz_dili: 'Arayüz dili',
  arayuz_dili_aciklama:
    "Bu ayarı değiştirdiğiniz zaman Lirevo'nun düğmeleri, menüleri, uyarıları, hata mesajları, vb.'nin dili değişecektir. Bu ayar sadece arayüzü etkiler. Gördüğünüz içerikler değişmeyecektir.",
  turkce: 'Türkçe',
  ingilizce: 'İngilizce',
  sistem_varsayilan: 'Sistem Varsayılan Dili',
  ayar_secin: 'Bir ayar seçin',
  seo_aciklama: 'Lirevo hesap ayarlarınızı buradan düzenleyebilirsiniz.',
  hesap_sil_sifre: 'Şifreniz',
  hesap_sil_mesaj: 'Mesaj',
  hesap_sil_placeholder: 'Hesabınızı neden siliyorsunuz? (isteğe bağlı)',
  hesap_sil_bilgi:
    'Lütfen hesabınızı neden silmek istediğinizi kısaca birkaç cümle ile de olsa bize anlatın.',
  hesap_sil_buton: 'HESABIMI KALICI OLARAK SİL',
  yeni_eposta_baslik: 'Yeni E-posta',
  yeni_eposta_bilgi:
    'E-posta ayarlarınızın doğru olması hesap güvenliğiniz için çok önemlidir. Şifrenizi unuttuğunuzda e-postanız üzerinden şifrenizi sıfırlayabilirsiniz.',
  yeni_eposta_yeni_adres: 'Yeni adresiniz',
  yeni_eposta_placeholder: 'Bir e-posta adresi girin',
  yeni_eposta_sifre: 'Şifreniz',
  yeni_eposta_sifre_placeholder: 'Lirevo şifreniz',
  yeni_eposta_gonader: 'GÖNDER',
  yeni_eposta_onay_kodu: 'Onay kodu',
  yeni_eposta_onay_bilgi: 'Lütfen size gönderdiğimiz kodu yukarıya giriniz.',
  yeni_eposta_onayla: 'ONAYLA',
  yeni_eposta_hata_eposta: 'Lütfen bir e-posta yazın',
  yeni_eposta_hata_yeni_eposta: 'Lütfen yeni e-posta adresinizi yazın.',
  yeni_eposta_hata_sifre: 'Lütfen şifrenizi yazın.',
  yeni_eposta_hata_bekleyin: 'Lütfen bekleyiniz.',
  yeni_eposta_hata_kod: 'Lütfen kodu yazın.',
  yeni_eposta_basarili_kod: 'Lütfen e-posta adresinize gelen kodu girin.',
  yeni_eposta_basarili: 'E-postanız başarıyla onaylandı.',
  bildirim_izni_yok:
    "Bildirim izni vermediğiniz için şu anda bildirim almıyorsunuz. Bildirimleri alabilmek için cihazınızın ayarlarından Lirevo'ya bildirim izni vermelisiniz.",
};
