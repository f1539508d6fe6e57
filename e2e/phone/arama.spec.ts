/*
 * Takes a signed-in reader through three ways of finding something: a topic by typed words, a book
 * by the barcode in a chosen photo, and a genre by the first letters of its name.
 */
import { test } from './telefon';

test('a search finds a topic, which opens; a book opens by its photographed barcode; genres are found above the keyboard', async ({
  telefon,
}) => {
  const foto = { uri: 'file:///kapak.jpg', type: 'image', width: 3024, height: 4032 } as const;
  await telefon.ac({ uye: 'ayse', secilenler: [foto] });
  await telefon.bas('Ara');
  await telefon.yaz("Lirevo'da Ara", 'Şiir');
  await telefon.bas(/5 yeni gönderi/);
  await telefon.gor(/üzerine okunanlar/);
  await telefon.geri();
  await telefon.yaz("Lirevo'da Ara", '');
  await telefon.bas('Barkod tara');
  await telefon.gor('Barkod Tarayıcısı');
  await telefon.bas('Fotoğrafı Tara');
  // The page that reads pictures on iPhones is not played.
  if (telefon.os === 'ios') {
    // Handed over in the form in which that page posts its result, so the book must open from this
    // message alone.
    const data = JSON.stringify([{ type: 'ean13', text: '9789750719004' }]);
    await telefon.webSayfasinda('message', { data });
  }
  await telefon.sayfada('kitap/[idSeo]');
  await telefon.git('/kitaplar');
  await telefon.gor('Listeler');
  await telefon.kaydirarakBul('Kitap türü ara...', 60);
  await telefon.yaz('Kitap türü ara...', 'pol');
  await telefon.gor('Polisiye');
});
