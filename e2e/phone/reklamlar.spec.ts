import { test } from './telefon';

test('a member promotes a post', async ({ telefon }) => {
  await telefon.ac({ uye: 'ayse', link: '/gonderi/3013' });
  await telefon.bas(/^Gönderi İstatistikleri/);
  await telefon.bas('Reklam Oluştur');
  await telefon.gor('Reklam yapılacak gönderi:');
  await telefon.yaz('Toplam harcanacak tutar (₺)', '300');
  await telefon.gor(/tahmini 30bin gösterim/);
  await telefon.klavyeyiKapat();
  await telefon.kaydirarakBul('Kaydet', 100);
  await telefon.bas('Kaydet');
  await telefon.gor('Reklamınız başarıyla oluşturuldu.');
});
