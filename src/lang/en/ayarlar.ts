/*
 * Holds the English texts for account settings: privacy, interface language, account deletion,
 * email change and the notice about missing notification permission. The table is flat, and key
 * prefixes such as hesap_sil_ and yeni_eposta_ keep the texts of one form together. The entries
 * take no arguments, so a caller reads them as they are. Its keys are typed from the Turkish
 * settings table, so the two are changed together.
 */
import type { CeviriTablosu } from '../CeviriTablosu';
import type tr from '../tr/ayarlar';

/**
 * Several texts promise behaviour and must stay true when that behaviour changes: acik_yap_onay
 * says pending follow requests are accepted automatically, and the gizli_hesap_bilgi texts say
 * that comments on other people's posts stay visible to those who can see the posts and that
 * stories stay public. The email texts cover two steps: the first asks for the new address and
 * password, the second for the code that was sent, and each step has its own error and success
 * messages. Keys must be used exactly as spelled here, yeni_eposta_gonader included.
 */
const tablo: CeviriTablosu<typeof tr> = {
  geceModu: 'Dark Mode',
  eposta_onayi_mesaj: '⚠️ Please confirm your email address to use all the features of Lirevo.',
  eposta_onayla: 'CONFIRM',
  gizli_hesap: 'Private Account',
  gizli_hesap_bilgi:
    'When your account is private, only followers you have approved can see your profile and content.',
  gizli_hesap_bilgi2:
    "Even when your account is private, your comments on other people's posts can still be seen by everyone who can see those posts.",
  gizli_hesap_bilgi3: 'Your stories stay public.',
  hesabi_gizle: 'Make Account Private',
  profili_herkese_ac: 'Make My Profile Public',
  gizli_yap_onay:
    'When you make your profile private, only followers you have approved will be able to see it. Are you sure you want to continue?',
  acik_yap_onay:
    'When you make your profile public, everyone can see it and follow you. All your pending follow requests will be accepted automatically. Are you sure you want to continue?',
  arayuz_dili: 'Interface language',
  arayuz_dili_aciklama:
    "Changing this setting will change the language of Lirevo's buttons, menus, warnings, error messages, etc. This setting only affects the interface. The content you see will not change.",
  turkce: 'Turkish',
  ingilizce: 'English',
  sistem_varsayilan: 'System Default Language',
  ayar_secin: 'Choose a setting',
  seo_aciklama: 'You can edit your Lirevo account settings here.',
  hesap_sil_sifre: 'Your password',
  hesap_sil_mesaj: 'Message',
  hesap_sil_placeholder: 'Why are you deleting your account? (optional)',
  hesap_sil_bilgi:
    'Please tell us briefly, even in just a few sentences, why you want to delete your account.',
  hesap_sil_buton: 'DELETE MY ACCOUNT',
  yeni_eposta_baslik: 'New Email',
  yeni_eposta_bilgi:
    'Keeping your email address correct is very important for the security of your account. If you forget your password, you can reset it by email.',
  yeni_eposta_yeni_adres: 'Your new address',
  yeni_eposta_placeholder: 'Enter an email address',
  yeni_eposta_sifre: 'Your password',
  yeni_eposta_sifre_placeholder: 'Your Lirevo password',
  yeni_eposta_gonader: 'SEND',
  yeni_eposta_onay_kodu: 'Confirmation code',
  yeni_eposta_onay_bilgi: 'Please enter the code we sent you in the field above.',
  yeni_eposta_onayla: 'CONFIRM',
  yeni_eposta_hata_eposta: 'Please enter an email address',
  yeni_eposta_hata_yeni_eposta: 'Please enter your new email address.',
  yeni_eposta_hata_sifre: 'Please enter your password.',
  yeni_eposta_hata_bekleyin: 'Please wait.',
  yeni_eposta_hata_kod: 'Please enter the code.',
  yeni_eposta_basarili_kod: 'Please enter the code sent to your email address.',
  yeni_eposta_basarili: 'Your email address has been confirmed.',
  bildirim_izni_yok:
    'You are not currently receiving notifications because you have not granted notification permission. To receive notifications, you must grant notification permission to Lirevo from your device settings.',
};

export default tablo;
