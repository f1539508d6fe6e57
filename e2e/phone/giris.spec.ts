/*
 * Plays the sign-in page twice: once through a wrong password, a restart, and an account that is
 * closed and opened again, and once through the robot check. The user name is typed once for each
 * visit to the page, after which girisYap refills the password as often as needed.
 */
import type { Surucu } from './Surucu';
import { expect, test } from './telefon';

/**
 * Expects the sign-in page to be open with the user name already in it.
 */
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

  // No uye is given here, so the reader can be known only from the sign-in above.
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

test('a reader proves to be no robot on a page that stays where it is', async ({ telefon }) => {
  const onay = 'Lütfen robot olmadığınızı onaylayın';
  const durdurulan = () => telefon.cagrilar.filter(([ad]) => ad === 'stopLoading').length;
  await telefon.ac({ link: '/giris-yap' });
  await telefon.yaz('E-posta veya kullanıcı adı', 'ayse');
  // Three wrong passwords come first. The fourth is right, yet the feed is reached only after the
  // check and one more press of the button.
  for (const sifre of ['bir', 'iki', 'üç', 'lirevo']) await girisYap(telefon, sifre);
  await telefon.bas(onay);
  await telefon.webSayfasinda('loadingStart', { url: 'https://lirevo.test' });
  expect(durdurulan()).toBe(0);
  // Before this message a load is let through; after it, a move to another address is stopped,
  // which takes the count from 0 to 1.
  await telefon.webSayfasinda('message', { data: '{"load":[]}' });
  await telefon.webSayfasinda('loadingStart', { url: 'https://baska.test' });
  expect(durdurulan()).toBe(1);
  await telefon.webSayfasinda('message', { data: '{"verify":["jeton"]}' });
  await telefon.bas('GİRİŞ YAP');
  await telefon.sayfada('akis');
});
