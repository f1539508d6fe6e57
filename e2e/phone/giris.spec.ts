import type { Surucu } from './Surucu';
import { test } from './telefon';

async function girisYap(telefon: Surucu, sifre: string) {
  await telefon.yaz('Lirevo şifreniz', sifre);
  await telefon.klavyeyiKapat();
  await telefon.bas('GİRİŞ YAP');
}

test('a reader signs in, is known after a restart, closes the account and opens it again', async ({
  telefon,
}) => {
  await telefon.ac({ link: '/giris-yap' });
  await telefon.yaz('E-posta veya kullanıcı adı', 'ayse');
  await girisYap(telefon, 'yanlis');
  await telefon.gor('Kullanıcı adı veya şifre yanlış.');
  await girisYap(telefon, 'lirevo');
  await telefon.sayfada('akis');

  await telefon.ac();
  await telefon.bas('Menü');
  await telefon.bas('Ayarlar');
  await telefon.bas('Hesap');
  await telefon.bas('Hesabımı dondur');
  await telefon.yaz('Şifreniz', 'lirevo');
  await telefon.klavyeyiKapat();
  await telefon.bas('HESABIMI KAPAT');
  await telefon.sayfada('akis');

  await telefon.ac();
  await telefon.bas('Profil');
  await telefon.yaz('E-posta veya kullanıcı adı', 'ayse');
  await girisYap(telefon, 'lirevo');
  await telefon.gor('Hesabınız kapalı');
  await telefon.bas('Tamam');
  await telefon.gor('Hesabınız açıldı. Giriş yapabilirsiniz.');
  await girisYap(telefon, 'lirevo');
  await telefon.sayfada('akis');
});
