import { expect, test } from './temel';

test('a double tap on a book opens it once, and the way back leads to the same place', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse' });
  await page.getByText('Falaka').first().dblclick();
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

test('a long press on the topics searches among them', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Konular' }).click({ delay: 900 });
  await expect(page.getByText('arama', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('konular', { exact: true })).toBeVisible();
});

test('a second press on the tab goes back to the top', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  const ilk = page.getByText('Kaşağı').first();
  await expect(ilk).toBeVisible();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 1500);
  await expect(ilk).not.toBeInViewport();
  await page.getByRole('button', { name: 'Akış' }).click();
  await expect(ilk).toBeInViewport();
});

test("Android's back button closes what lies on top, then leads to the feed", async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  await page.getByRole('button', { name: 'Konular' }).click();
  await expect(page.getByText('konular', { exact: true })).toBeVisible();
  const git = (yol: string) =>
    page.evaluate((adres) => window.__device?.link?.(adres), servis.adres + yol);
  await git('/kitap/falaka--4');
  await git('/kitap/falaka--4/hakkinda');
  await expect(page.getByText('kitap/[idSeo]/hakkinda')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('kitap/[idSeo]', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('konular', { exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
});

test('the header over tabs leaves room for the list, and is back after a visit elsewhere', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  await page.evaluate(
    (adres) => window.__device?.link?.(adres),
    `${servis.adres}/ayse/takipcileri`,
  );
  const baslik = page.getByText('[id]/takip', { exact: true });
  await expect(page.getByText('_nativeTabSeo: takipcileri')).toBeInViewport();
  // The header starts to move a second after the page has opened.
  await page.waitForTimeout(1000);
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(baslik).not.toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.getByText('@thomas').last().click();
  await expect(page.getByText('id: thomas')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(baslik).toBeInViewport();
});

const gelenler = [
  ['/kitap/falaka--4', 'idSeo: falaka--4'],
  ['/konu/siir', 'seo_adi: siir'],
  ['/mehmet', 'mehmet'],
  ['/mehmet?id=emily&id=can&modal=1', 'id: can'],
] as const;

for (const [yol, yazi] of gelenler) {
  test(`an incoming address ${yol} opens its page`, async ({ ac, page, servis }) => {
    await ac({ member: 'ayse' });
    await expect(page.getByText('Kaşağı').first()).toBeVisible();
    await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}${yol}`);
    await expect(page.getByText(yazi).last()).toBeVisible();
  });
}

test('a page that comes from outside lies over an open menu', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse' });
  const dahaFazla = page.getByRole('button', { name: 'Daha Fazla', exact: true });
  await dahaFazla.last().click();
  await dahaFazla.first().click();
  await expect(page.getByText('Taslaklar')).toBeInViewport();
  await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}/kitap/falaka--4`);
  await expect(page.getByText('Taslaklar')).toBeHidden();
  await expect(page.getByText('idSeo: falaka--4')).toBeInViewport();
});

test('an Android that hands over a page of the site alone sees it in the browser', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ os: 'android' });
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  const site = page.waitForEvent('popup');
  await page.evaluate(
    (adres) => window.__device?.link?.(adres),
    `${servis.adres}/hakkinda/iletisim`,
  );
  await expect((await site).getByText('Hakkında')).toBeVisible();
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
});

test('an address that starts the app opens its page above the feed', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: `${servis.adres}/kitap/falaka--4` });
  await expect(page.getByText('idSeo: falaka--4')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
});

test('a second feed that closes leaves incoming addresses to the first, and usage is told once', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  const git = (yol: string) =>
    page.evaluate((adres) => window.__device?.link?.(adres), servis.adres + yol);
  await git('/kitap/falaka--4');
  await expect(page.getByText('idSeo: falaka--4')).toBeVisible();
  await git('/akis');
  await expect(page.getByText('idSeo: falaka--4')).toBeHidden();
  // Usage is told when the app leaves the foreground, from its first second on.
  await page.waitForTimeout(1100);
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  const bildirimler = () => servis.istekler('v2/uyeler/diger/gunlukKullanimEkle');
  await expect.poll(bildirimler).toHaveLength(1);

  await page.keyboard.press('Escape');
  await expect(page.getByText('idSeo: falaka--4')).toBeVisible();
  await git('/konu/siir');
  await expect(page.getByText('seo_adi: siir')).toBeVisible();
  expect(await bildirimler()).toHaveLength(1);
});
