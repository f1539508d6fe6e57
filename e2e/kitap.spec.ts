import { expect, test } from './temel';

test('a book opens with what is known of it; its sections, filters and search ask for their rows', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/kitap/kurk-mantolu-madonna--19' });
  await sayfada('kitap/[idSeo]');
  await expect(page.getByText('Öne Çıkan İncelemeler')).toBeVisible();
  const son = async () => (await servis.istekler('kitapCek')).at(-1)?.query;
  expect(await son()).toMatchObject({ id: '19', bolum: 'genel-bakis', q: '' });

  await page.getByRole('tab', { name: 'Alıntılar' }).click();
  await expect.poll(son).toMatchObject({ bolum: 'alintilar', s: 'one-cikanlar' });
  await page.getByPlaceholder('Alıntılarda Ara').fill('dünyanın');
  await expect.poll(son).toMatchObject({ bolum: 'alintilar', q: 'dünyanın' });
  // A search stays behind with its section.
  await page.getByRole('tab', { name: 'İncelemeler' }).click();
  await expect.poll(son).toMatchObject({ bolum: 'incelemeler', q: '' });
  await page.getByText('En Yeniler', { exact: true }).click();
  await expect.poll(son).toMatchObject({ bolum: 'incelemeler', s: 'en-yeniler' });
});

test('the menu of a book saves it once its state is known, and takes a refusal back', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/kitap/kurk-mantolu-madonna--19' });
  const menu = page.getByRole('button', { name: 'Sayfa seçenekleri' });
  await menu.click();
  await servis.cevapla({ path: 'kaydet', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText('Kitabı kaydet').click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await menu.click();
  await page.getByText('Kitabı kaydet').click();
  await expect(page.getByText('Kitap kaydedildi.')).toBeVisible();
  await menu.click();
  await expect(page.getByText('Kitap kaydedildi.')).toHaveCount(2);
  expect(await servis.istekler('kutuphanecilik/kitaplar/menuYetkiler')).toHaveLength(1);
});
