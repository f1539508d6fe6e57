import { expect, test } from './temel';

test('a topic opens from the topics tab; its sections, orders and searches change the list', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ link: '/konular/kesfet' });
  await expect(page.getByText('Kategoriler', { exact: true })).toBeVisible();
  await page.getByText('Şiir', { exact: true }).first().click();
  await sayfada('konu/[seo_adi]');
  await expect(page.getByText(/üzerine okunanlar/)).toBeVisible();

  await page.getByText('Size Özel', { exact: true }).last().click();
  await page.getByText('En Eskiler', { exact: true }).last().click();
  await page.getByRole('tab', { name: 'Yazarlar' }).last().click();
  await expect(page.getByText('Konuyla ilgili yazarlar')).toBeVisible();
  await expect
    .poll(async () =>
      (await servis.istekler('konu')).map(({ query }) => `${query.bolum} ${query.s}`),
    )
    .toEqual(['gonderiler size-ozel', 'gonderiler en-eskiler', 'yazarlar size-ozel']);
});

test('an unknown topic says so', async ({ ac, page }) => {
  await ac({ link: '/konu/boyle-bir-konu-yok' });
  await expect(page.getByText('Konu bulunamadı')).toBeVisible();
});
