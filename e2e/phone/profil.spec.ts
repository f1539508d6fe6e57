/*
 * Walks through a stranger's profile, then the member's own, then a long one, in a single session.
 */
import { test } from './telefon';

test('a reader is looked at, followed and blocked; the member adds a link to their own profile', async ({
  telefon,
}) => {
  await telefon.ac({ uye: 'ayse' });
  await telefon.git('/can.aksoy');
  await telefon.bas('Takip Et');
  await telefon.gor('Takiptesin');
  await telefon.bas('Profil seçenekleri');
  await telefon.bas('Okuru engelle');
  // Blocking takes a second press to confirm; the next line waits for its effect.
  await telefon.bas('Evet');
  await telefon.gor('Engelledin');
  // The shelf still has to open after the reader is blocked.
  await telefon.bas('Kitaplık');
  await telefon.gor(/^Okuduğu kitaplar/);

  // The same path form, but with the signed-in member's name, where editing is offered.
  await telefon.git('/ayse');
  await telefon.bas('Düzenle');
  await telefon.bas('Bağlantıları Düzenle');
  await telefon.bas('Ekle');
  await telefon.bas('Harici bağlantı');
  await telefon.yaz('Harici bağlantı', 'https://okuma.example');
  await telefon.bas('Gönder');
  await telefon.gor('Bağlantı eklendi.');

  // The keyboard leaves room for what is searched for on a long profile, and for what is found.
  await telefon.git('/mehmet');
  await telefon.yaz('profilde', 'şeytan');
  await telefon.gor('Gönderi Seçenekleri');
});
