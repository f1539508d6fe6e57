import { test } from './telefon';

test('from the feed to a book, another tab, a link from outside and back', async ({ telefon }) => {
  await telefon.ac({ uye: 'ayse' });
  await telefon.bas('Falaka');
  await telefon.gor('idSeo: falaka--4');
  await telefon.geri();
  await telefon.bas('Konular');
  await telefon.gor('konular');
  await telefon.git('/mehmet');
  await telefon.gor('id: mehmet');
  await telefon.geri();
  await telefon.gor('konular');
});
