import { test } from './telefon';

test('a reader signs in, is known after a restart, and leaves', async ({ telefon }) => {
  await telefon.ac({ link: '/giris-yap' });
  await telefon.yaz('E-posta veya kullanıcı adı', 'ayse');
  await telefon.yaz('Lirevo şifreniz', 'yanlis');
  await telefon.klavyeyiKapat();
  await telefon.bas('GİRİŞ YAP');
  await telefon.gor('Kullanıcı adı veya şifre yanlış.');
  await telefon.yaz('Lirevo şifreniz', 'lirevo');
  await telefon.klavyeyiKapat();
  await telefon.bas('GİRİŞ YAP');
  await telefon.sayfada('akis');

  await telefon.ac();
  await telefon.bas('Profil');
  await telefon.gor('@ayse');
  await telefon.bas('Menü');
  await telefon.bas('Daha Fazla');
  await telefon.kaydirarakBul('Çıkış Yap');
  await telefon.bas('Çıkış Yap');
  await telefon.sayfada('akis');
  await telefon.ac();
  await telefon.bas('Profil');
  await telefon.gor('Lirevo şifreniz');
});
