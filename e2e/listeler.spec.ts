import { expect, test } from './temel';

const kaydir = async (page: import('@playwright/test').Page, yol: number) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, yol);
};

test('a list goes on to its end, a page at a time', async ({ ac, page, servis }) => {
  await ac();
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  await expect(async () => {
    await kaydir(page, 3000);
    await expect(page.getByText('Beowulf').first()).toBeVisible({ timeout: 300 });
  }).toPass();
  const sayfalar = (await servis.istekler('v2/kitaplar/genel-bakis')).map(
    ({ query }) => query.sayfa,
  );
  expect(sayfalar).toEqual([...new Set(sayfalar)]);
});

test('a list under another screen reads nothing and keeps its place', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  await kaydir(page, 900);
  const satir = page.getByText('Aşk-ı Memnu').first();
  await expect(satir).toBeInViewport();
  const okunan = async () => (await servis.istekler('v2/kitaplar/genel-bakis')).length;
  const once = await okunan();
  await satir.click();
  await expect(satir).toBeHidden();
  await page.waitForTimeout(500);
  expect(await okunan()).toBe(once);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(satir).toBeVisible();
  await expect(satir).toBeInViewport();
});

test('a page that fails leaves the rows and can be asked for again', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  await servis.cevapla({ path: 'v2/kitaplar/genel-bakis', status: 500, text: 'Oops' });
  await kaydir(page, 4000);
  const yeniden = page.getByText('YENİDEN DENE');
  await expect(yeniden).toBeVisible();
  await expect(page.getByText('Sergüzeşt').first()).toBeVisible();
  await yeniden.click();
  await expect(yeniden).toBeHidden();
  const sayfalar = (await servis.istekler('v2/kitaplar/genel-bakis')).map(
    ({ query }) => query.sayfa,
  );
  expect(sayfalar.slice(0, 3)).toEqual(['1', '2', '2']);
});

test('readers count as seen after three seconds on the screen', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse' });
  const serit = page.getByText('Takip edebileceğiniz okurlar');
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  await expect(async () => {
    await kaydir(page, 300);
    await expect(serit).toBeInViewport({ ratio: 1, timeout: 100 });
  }).toPass();
  await kaydir(page, 300);
  const gorulenler = () => servis.istekler('v2/uyeler/diger/okurGordum');
  await page.waitForTimeout(1000);
  expect(await gorulenler()).toEqual([]);
  await expect.poll(gorulenler).toHaveLength(3);
  await page.waitForTimeout(3500);
  expect(await gorulenler()).toHaveLength(3);
});

test('a follow shows at once, and is taken back when the service refuses', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}/okurlar`);
  const ilk = page.getByRole('button', { name: 'Takip Et' }).first();
  await expect(ilk).toBeVisible();
  // The name of the button changes with its state: hold on to the button itself.
  const dugme = await ilk.elementHandle();
  const yazisi = () => dugme?.textContent();
  await servis.cevapla({
    path: 'okurTakipEt',
    body: { hata: 1, hataMesaji: 'Olmadı' },
    delay: 600,
  });
  await ilk.click();
  await expect.poll(yazisi).toBe('Takiptesin');
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect.poll(yazisi).toBe('Takip Et');
});

/** The value once for each field at any depth, without that field. */
function eksikler(deger: unknown): object[] {
  if (Array.isArray(deger)) return eksikler(deger[0]).map((oge) => [oge]);
  if (!deger || typeof deger !== 'object') return [];
  return Object.entries(deger).flatMap(([ad, ic]) => [
    { ...deger, [ad]: undefined },
    ...eksikler(ic).map((eksik) => ({ ...deger, [ad]: eksik })),
  ]);
}

test('a row that lacks any of its fields leaves the others as they are', async ({
  ac,
  page,
  servis,
}) => {
  const path = 'v2/kitaplar/genel-bakis';
  const turler = new Map<string, object>();
  for (const sayfa of [1, 2, 3, 4]) {
    const { gonderiler } = await (await fetch(`${servis.adres}/${path}?sayfa=${sayfa}`)).json();
    for (const satir of gonderiler) turler.set(`${satir.renderTuru} ${satir.turu}`, satir);
  }
  const gonderiler = [...turler.values()].flatMap(eksikler);
  gonderiler.push({ id: 1, adi: 'Son', resim: '' });
  await servis.cevapla({ path, body: { bilgi: 1, sayfa: 1, toplamSayfa: 1, gonderiler } });
  // A tall screen draws many rows at a time.
  await page.setViewportSize({ width: 390, height: 4000 });
  await ac();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 3800);
    await expect(page.getByText('Son', { exact: true })).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [0], timeout: 20_000 });
  const cokmeler = await page.evaluate(() =>
    window.__device?.cagrilar.filter((cagri) => cagri.servis === 'cokmeBildirici'),
  );
  expect(cokmeler).toEqual([]);
});

test('a follow shows in every open list', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse' });
  await expect(page.getByText('Kaşağı').first()).toBeVisible();
  const kart = page.getByText('@zeynep_okur').first();
  await expect(async () => {
    await kaydir(page, 300);
    await expect(kart).toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}/okurlar`);
  await page.getByText('@can.aksoy').last().waitFor();
  const okunan = (await servis.istekler('v2/kitaplar/genel-bakis')).length;
  await page.getByRole('button', { name: 'Takip Et' }).nth(1).click();
  await expect(page.getByText('İstek gönderildi').last()).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(kart).toBeInViewport();
  await expect(page.getByText('İstek gönderildi').first()).toBeInViewport();
  expect(await servis.istekler('v2/kitaplar/genel-bakis')).toHaveLength(okunan);
});

test('fields of the wrong type take no other row away', async ({ ac, page, servis }) => {
  const kitap = { renderTuru: 'kitap', id: 1, adi: 'İlk', seo_adi: 'ilk', resim: null };
  const blok = { renderTuru: 'icerikWidgetV2', turu: 'kitaplar', baslik: 'Blok' };
  const bozuk = { ...kitap, id: 2, adi: { tr: 'Bozuk' }, yazarlar: 5 };
  const son = { ...kitap, id: 3, adi: 'Son' };
  const gonderiler = [
    kitap,
    null,
    'yazı',
    {},
    { renderTuru: 'constructor' },
    { renderTuru: 'banner' },
    { renderTuru: 'okur', resim: [{}], adi: [{}] },
    bozuk,
    { ...blok, isYatay: 1, liste: [bozuk, null, { ...kitap, adi: 'Kart' }] },
    { ...blok, liste: { a: 1 } },
    son,
  ];
  await servis.cevapla({ path: 'v2/kitaplar/genel-bakis', body: { bilgi: 1, gonderiler } });
  await ac();
  for (const yazi of ['İlk', 'Kart', 'Son']) {
    await expect(page.getByText(yazi, { exact: true })).toBeVisible();
  }
});
