/*
 * Opens a post's statistics as its writer and follows them from the summary to the raw counts and
 * the explanation of a single figure.
 */
import { expect, test } from './temel';

test('a writer reads how a post does, what a figure means, and how it is counted', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/3013' });
  await page
    .getByLabel(/^Gönderi İstatistikleri/)
    .filter({ visible: true })
    .click();
  await expect(page.getByText('İstatistikleri sadece siz görebilirsiniz.')).toBeVisible();
  await page.getByText('Bütün Sayılar').click();
  await expect(page.getByText('gosterim [1]')).toBeVisible();
  await page.getByLabel('Profil ziyareti').click();
  await expect(page.getByText('Bu gönderiden profilinize gelenler.')).toBeVisible();
  // The id comes from the post's address and is sent as text, so it is compared as '3013' and not
  // as a number.
  const [istek] = await servis.istekler('gonderiIstatistikleri');
  expect(istek?.query).toMatchObject({ id: '3013', turu: 'islemler' });
});
