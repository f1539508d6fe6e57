import { expect, test } from './temel';

test('a book opens above the feed, and the way back leads to the same place', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse' });
  await page.getByText('Falaka').first().click();
  await expect(page.getByText('idSeo: falaka--4')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('idSeo: falaka--4')).toBeHidden();
  await expect(page.getByText('Falaka').first()).toBeVisible();
});

test('each tab keeps its own pages', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  await page.getByText('Falaka').first().click();
  await page.getByRole('button', { name: 'Konular' }).click();
  await expect(page.getByText('konular', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Akış' }).click();
  await expect(page.getByText('idSeo: falaka--4')).toBeVisible();
});

const gelenler = [
  ['/kitap/falaka--4', 'idSeo: falaka--4'],
  ['/konu/siir', 'seo_adi: siir'],
  ['/mehmet', 'mehmet'],
] as const;

for (const [yol, yazi] of gelenler) {
  test(`an incoming address ${yol} opens its page`, async ({ ac, page, servis }) => {
    await ac({ member: 'ayse' });
    await expect(page.getByText('Kaşağı').first()).toBeVisible();
    await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}${yol}`);
    await expect(page.getByText(yazi).last()).toBeVisible();
  });
}

test('the drawer opens, leads on and closes', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Daha Fazla' }).last().click();
  await expect(page.getByText('Keşfet')).toBeInViewport();
  await page.getByText('Alıntılar').click();
  await expect(page.getByText('s: en-yeniler').or(page.getByText('alintilar/[s]'))).toBeVisible();
  await expect(page.getByText('Keşfet')).not.toBeInViewport();
});
