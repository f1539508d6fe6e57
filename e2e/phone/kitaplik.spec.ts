/*
 * Leaves a review half written, edits a list of the library and comes back for the text.
 */
import { test } from './telefon';

test('a review begun on the road is there again; a list of the library can be edited', async ({
  telefon,
}) => {
  // Used twice with the same book, so that the second time shows whether the draft was kept.
  const incelemeAc = async () => {
    await telefon.bas('Yeni gönderi');
    await telefon.bas('İnceleme Yaz');
    await telefon.yaz('Kitaplarda Ara', 'Falaka');
    await telefon.bas('Ömer Seyfettin');
  };
  await telefon.ac({ uye: 'ayse', link: '/ayse/kitaplari/okuduklari' });
  await incelemeAc();
  await telefon.yaz(/Kitabı beğendiniz mi/, 'Yarım kaldı');
  await telefon.geri();
  await telefon.bas('Düzenle');
  await telefon.bas('Bitti');
  await incelemeAc();
  await telefon.gor('Yarım kaldı');
});
