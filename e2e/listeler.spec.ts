/*
 * Exercises the shared behaviour of long lists: paging, keeping their place, recovering from
 * failures, and drawing rows that are incomplete or malformed. Most of it runs on the readers'
 * list, whose path `okurListesi` serves both to set replies and to count reads. Rows of other
 * kinds are put into that list's reply, so one screen is enough to try them all. The last test
 * uses the app's own first list and takes its address from the source, so the two cannot drift
 * apart.
 */
import { ilkListe } from '../src/features/feed/ilkListe';
import { expect, test } from './temel';

const okurListesi = 'v2/okurlar/genel-bakis';

test('a list goes on to its end, a page at a time', async ({ ac, page, servis, kaydirarakBul }) => {
  await ac({ link: '/okurlar' });
  await kaydirarakBul(page.getByText('@sessiz').last(), 1500);
  const sayfalar = (await servis.istekler(okurListesi)).map(({ query }) => query.sayfa);
  expect(sayfalar.slice(0, 3)).toEqual(['1', '2', '3']);
  // A set drops repeats, so the comparison fails if a page was read twice: 1, 2, 2 would become 1,
  // 2.
  expect(sayfalar).toEqual([...new Set(sayfalar)]);
});

test('a list under another screen reads nothing and keeps its place', async ({
  ac,
  page,
  servis,
  sayfada,
  kaydirarakBul,
}) => {
  await ac({ link: '/okurlar' });
  const satir = page.getByText('@rauf').last();
  await kaydirarakBul(satir);
  const okunan = async () => (await servis.istekler(okurListesi)).length;
  // Lets reads that the scrolling started come to an end before the count is taken. The same pause
  // after the press gives the covered list time to read, if it wrongly did.
  await page.waitForTimeout(500);
  const once = await okunan();
  await satir.click();
  await sayfada('rauf');
  await page.waitForTimeout(500);
  expect(await okunan()).toBe(once);
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await sayfada('okurlar');
  // Being in the viewport, and not merely visible, is what proves that the scroll position was
  // kept.
  await expect(satir).toBeInViewport();
});

test('a page that fails leaves the rows and can be asked for again', async ({
  ac,
  page,
  servis,
  kaydirarakBul,
}) => {
  await ac({ link: '/okurlar' });
  await expect(page.getByText('@mehmet').last()).toBeVisible();
  // Set after the first page is drawn, so the failure hits the second.
  await servis.cevapla({ path: okurListesi, status: 500, text: 'Oops' });
  const yeniden = page.getByText('YENİDEN DENE');
  await kaydirarakBul(yeniden, 1000);
  // Just attached, since the row may have been scrolled out of sight by now.
  await expect(page.getByText('@rauf').last()).toBeAttached();
  await yeniden.click();
  await expect(yeniden).toBeHidden();
  // Cut to three, because the list may go on to further pages after the retry. The second "2"
  // shows that the retry asks for the failed page and does not start over.
  const sayfalar = async () =>
    (await servis.istekler(okurListesi)).map(({ query }) => query.sayfa).slice(0, 3);
  await expect.poll(sayfalar).toEqual(['1', '2', '2']);
});

test('readers count as seen after three seconds on the screen', async ({ ac, page, servis }) => {
  // Real readers are fetched from the service and wrapped in a horizontal strip, which then is the
  // only row of the list.
  const { gonderiler: liste } = await (await fetch(`${servis.adres}/${okurListesi}`)).json();
  const baslik = 'Yeni gelenler';
  const serit = { renderTuru: 'icerikWidgetV2', turu: 'okurlar', baslik, liste, isYatay: true };
  await servis.cevapla({ path: okurListesi, body: { bilgi: 1, gonderiler: [serit] } });
  await ac({ member: 'ayse', link: '/okurlar' });
  await expect(page.getByText(baslik)).toBeInViewport();
  const gorulenler = () => servis.istekler('v2/uyeler/diger/okurGordum');
  await page.waitForTimeout(1000);
  // After one second nothing may have been reported, so merely being drawn does not count.
  expect(await gorulenler()).toEqual([]);
  await expect.poll(gorulenler).toHaveLength(3);
  // Longer than the three seconds needed, so a reader who is counted again while staying on the
  // screen would raise the number.
  await page.waitForTimeout(3500);
  expect(await gorulenler()).toHaveLength(3);
});

test('a follow shows at once, and is taken back when the service refuses', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/okurlar' });
  const ilk = page.getByRole('button', { name: 'Takip Et' }).first();
  await expect(ilk).toBeVisible();
  // The name of the button changes with its state: hold on to the button itself.
  const dugme = await ilk.elementHandle();
  const yazisi = () => dugme?.textContent();
  // Held and refused: the wait shows the button changing at once, and the release shows it going
  // back.
  await servis.cevapla({
    path: 'okurTakipEt',
    body: { hata: 1, hataMesaji: 'Olmadı' },
    hold: true,
  });
  await ilk.click();
  await expect.poll(yazisi).toBe('Takiptesin');
  await servis.birak();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect.poll(yazisi).toBe('Takip Et');
});

/** The value once for each field at any depth, without that field. */
function eksikler(deger: unknown): object[] {
  // The first element stands for the whole array, and each variant is wrapped in an array of its
  // own. An empty array gives no variants, because its first element is undefined.
  if (Array.isArray(deger)) return eksikler(deger[0]).map((oge) => [oge]);
  if (!deger || typeof deger !== 'object') return [];
  // For `{a: 1, b: {c: 2}}` this gives three objects: one without `a`, one without `b`, and one
  // whose `b` lacks `c`. The fields are set to undefined, and JSON leaves such keys out.
  return Object.entries(deger).flatMap(([ad, ic]) => [
    { ...deger, [ad]: undefined },
    ...eksikler(ic).map((eksik) => ({ ...deger, [ad]: eksik })),
  ]);
}

test('a row that lacks any of its fields leaves the others as they are', async ({
  ac,
  page,
  servis,
  kaydirarakBul,
}) => {
  // Keyed by both type fields, so one row of each kind is kept: a later row replaces an earlier
  // one with the same key.
  const turler = new Map<string, object>();
  for (const sayfa of [1, 2, 3, 4]) {
    const { gonderiler } = await (
      await fetch(`${servis.adres}/v2/kitaplar/genel-bakis?sayfa=${sayfa}`)
    ).json();
    for (const satir of gonderiler) turler.set(`${satir.renderTuru} ${satir.turu}`, satir);
  }
  const gonderiler = [...turler.values()].flatMap(eksikler);
  // A complete row at the very end. Reaching it shows that the list was drawn past all the
  // incomplete ones.
  gonderiler.push({ id: 1, adi: 'Son', resim: '' });
  await servis.cevapla({
    path: okurListesi,
    body: { bilgi: 1, sayfa: 1, toplamSayfa: 1, gonderiler },
  });
  // A tall screen draws many rows at a time.
  await page.setViewportSize({ width: 390, height: 4000 });
  await ac({ link: '/okurlar' });
  await kaydirarakBul(page.getByText('Son', { exact: true }), 3800);
  // If the record of device calls is absent, the result is undefined and the check fails instead
  // of passing for nothing.
  const cokmeler = await page.evaluate(() =>
    window.__device?.cagrilar.filter((cagri) => cagri.servis === 'cokmeBildirici'),
  );
  expect(cokmeler).toEqual([]);
});

test('a follow shows in every open list', async ({ ac, page, servis, git, sayfada }) => {
  await ac({ member: 'ayse', link: '/okurlar' });
  const istek = page.getByRole('button', { name: 'İstek gönderildi' });
  const takipEt = page.getByRole('button', { name: 'Takip Et' });
  await expect(takipEt.first()).toBeVisible();
  // The other tab opens a second list of its own.
  await page.getByRole('tab', { name: 'Konular' }).click();
  await sayfada('konular');
  await git('/okurlar');
  await sayfada('okurlar');
  await expect(takipEt.first()).toBeVisible();
  // Both lists are loaded by now. The count must stay the same to the end, so the first list
  // learns of the follow without being read again.
  const okunan = (await servis.istekler(okurListesi)).length;
  // The second reader that can be followed has a private account.
  await takipEt.nth(1).click();
  await expect(istek).toBeInViewport();
  await page.getByRole('tab', { name: 'Akış' }).click();
  await sayfada('okurlar');
  await expect(istek).toBeInViewport();
  expect(await servis.istekler(okurListesi)).toHaveLength(okunan);
});

test('fields of the wrong type take no other row away', async ({ ac, page, servis }) => {
  const kitap = { renderTuru: 'kitap', id: 1, adi: 'İlk', seo_adi: 'ilk', resim: null };
  const blok = { renderTuru: 'icerikWidgetV2', turu: 'kitaplar', baslik: 'Blok' };
  const bozuk = { ...kitap, id: 2, adi: { tr: 'Bozuk' }, yazarlar: 5 };
  const son = { ...kitap, id: 3, adi: 'Son' };
  // Good rows stand at both ends, with broken ones between. "constructor" is a name that every
  // plain object inherits, so looking up a renderer by it can find something that is no renderer.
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
  await servis.cevapla({ path: okurListesi, body: { bilgi: 1, gonderiler } });
  await ac({ link: '/okurlar' });
  // One good row before the broken ones, one card inside a block next to broken entries, and one
  // row after them all.
  for (const yazi of ['İlk', 'Kart', 'Son']) {
    await expect(page.getByText(yazi, { exact: true })).toBeVisible();
  }
});

test('a menu stays with its post when a refresh puts others above it', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  const oku = async (id: number) =>
    (await (await fetch(`${servis.adres}/gonderi?islemid=${id}`)).json()).gonderi;
  // Post 2 becomes the new one, and 4 and 7 the old ones. The list first shows 4 and 7, and the
  // refresh brings 2, 4, 7.
  const [yeni, ...eskiler] = await Promise.all([2, 4, 7].map(oku));
  const cevap = (...gonderiler: object[]) => ({
    path: ilkListe.url,
    body: { bilgi: 1, gonderiler, sayfa: 1, toplamSayfa: 1 },
  });
  await servis.cevapla(cevap(...eskiler));
  await ac({ member: 'ayse' });
  await expect(page.getByText(/^Telefonu mutfakta/)).toBeVisible();
  await servis.cevapla({ ...cevap(yeni, ...eskiler), hold: true });
  // Drags the list down by 400 pixels to pull for a refresh, whose reply is held back.
  await page.mouse.move(150, 200);
  await page.mouse.down();
  await page.mouse.move(150, 600, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(600);
  await page.getByRole('button', { name: 'Gönderi Seçenekleri' }).first().click();
  // `trial` waits until the entry could be clicked but does not click it, so the menu of post 4 is
  // surely open before the new rows arrive.
  await page.getByText('Yorum bildirimlerini aç').click({ trial: true });
  await servis.birak();
  await expect(page.getByText('Deniz Şahin')).toBeInViewport();
  await page.getByText('Yorum bildirimlerini aç').click();
  // Post 4 was first when its menu opened and is second now. An id of 2 would mean that the menu
  // had gone over to whichever post took its place.
  await expect.poll(async () => (await servis.istekler('gonderi_takipet'))[0]?.query.id).toBe('4');
});
