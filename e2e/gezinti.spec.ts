/*
 * Moves through the app by tabs, links, buttons and Android's back button, and checks which page
 * is on top after a move. A test opens the app with `ac`, as a member, at a link or both, then
 * goes on by pressing or by `git`, which hands the running app an address. `sayfada` waits for a
 * page's name, so it also keeps the next press from landing on the page before. Android's back
 * button is sent as the Escape key. Pages below stay in the document, which is why many locators
 * take `.last()`.
 */
import { expect, gorunurluk, test } from './temel';

test('a double tap on a reader opens the profile once, and the way back leads to the same place', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/okurlar' });
  const okur = page.getByText('@thomas').last();
  // If both taps opened a profile, two would lie on each other, and the single press on 'Geri'
  // below would end on the second profile instead of 'okurlar'.
  await okur.dblclick();
  await sayfada('thomas');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await sayfada('okurlar');
  await expect(okur).toBeInViewport();
});

test('each tab keeps its own pages', async ({ ac, page, sayfada }) => {
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await sayfada('kitap/falaka--4');
  await page.getByRole('tab', { name: 'Konular' }).click();
  await sayfada('konular');
  // The link opened the book inside the feed's tab, so coming back to that tab must show the book
  // again and not the feed.
  await page.getByRole('tab', { name: 'Akış' }).click();
  await sayfada('kitap/falaka--4');
});

test('a long press on the topics searches among them', async ({ ac, page, sayfada }) => {
  await ac({ member: 'ayse' });
  // The delay holds the button down for 900 ms between press and release, which the app takes for
  // a long press. Going back then ends on the topics, so the press has chosen the tab as well as
  // opened the search.
  await page.getByRole('tab', { name: 'Konular' }).click({ delay: 900 });
  await sayfada('arama');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await sayfada('konular');
});

test('a second press on the tab goes back to the top', async ({
  ac,
  page,
  servis,
  kaydirarakBul,
}) => {
  const satirlar = Array.from({ length: 60 }, (_, no) => ({
    renderTuru: 'metin',
    metin: `Satır ${no}.`,
  }));
  // The rows are laid ready before the app opens, because opening is what reads them. They run
  // from 0 to 59, so row 50 is far enough down to push row 0 out of view.
  await servis.ilkSatirlar(satirlar);
  await ac({ member: 'ayse' });
  const ilk = page.getByText('Satır 0.');
  await expect(ilk).toBeVisible();
  await kaydirarakBul(page.getByText('Satır 50.'));
  await expect(ilk).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Akış' }).click();
  await expect(ilk).toBeInViewport();
});

test("Android's back button closes what lies on top, then leads to the feed", async ({
  ac,
  page,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  await page.getByRole('tab', { name: 'Konular' }).click();
  await sayfada('konular');
  await git('/kitap/falaka--4');
  await git('/kitap/falaka--4/hakkinda');
  // Each round names the page on top and then closes it: the book's details, the book, the topics.
  // The third press finds nothing above the tab's first page, and so leads to the feed.
  for (const sayfa of ['kitap/falaka--4/hakkinda', 'kitap/falaka--4', 'konular']) {
    await sayfada(sayfa);
    await page.keyboard.press('Escape');
  }
  await sayfada('akis');

  // A form that has lain over the tabs leaves them the button.
  const oge = page.getByText('İleti Paylaş', { exact: true });
  await page.getByRole('button', { name: 'Yeni gönderi' }).click();
  await oge.click();
  await page.getByPlaceholder('Ne düşünüyorsunuz?').click();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Yeni gönderi' }).click();
  // A trial click waits until the entry stands still and can be pressed, but doesn't press it.
  // Escape then meets a menu that is fully open; had the closed form kept the back button, the
  // menu would stay.
  await oge.click({ trial: true });
  await page.keyboard.press('Escape');
  await expect(oge).toBeHidden();
});

test("the phone's back button, pressed twice, closes a sheet and leaves its page", async ({
  ac,
  page,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  await git('/kitap/falaka--4');
  await page.getByRole('button', { name: 'Ekle', exact: true }).last().click();
  await page.getByRole('button', { name: 'Okuyacağım', exact: true }).click({ trial: true });
  await page.keyboard.press('Escape');
  // The sheet still slides away.
  await page.waitForTimeout(100);
  // The first press closed the sheet. This one comes while it is still moving and must already
  // count for the page: if the sheet took it too, the book would stay on top.
  await page.keyboard.press('Escape');
  await sayfada('akis');
});

test('the header over tabs leaves room for the list, and is back after a visit elsewhere', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/mehmet/takipcileri' });
  await sayfada('mehmet/takip');
  const baslik = page.getByRole('button', { name: 'Geri' }).last();
  // Without the member's own name, which the closed drawer holds.
  const okurlar = page.getByText(/^@(?!ayse)/).filter({ visible: true });
  await expect(okurlar.first()).toBeInViewport();
  await expect(baslik).toBeInViewport();
  // The header starts to move a second after the page has opened.
  await page.waitForTimeout(1000);
  // The wheel turns whatever lies under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(200, 500);
  // One turn of the wheel may not be enough to move the header away, so turning and checking are
  // repeated together. The short timeout keeps a failed round from waiting long before the next
  // turn.
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(baslik).not.toBeInViewport({ timeout: 100 });
  }).toPass();
  await okurlar.last().click();
  await sayfada('[id]');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await sayfada('mehmet/takip');
  await expect(baslik).toBeInViewport();
});

/**
 * Pairs of an incoming address and the page it must open. The last one gives `id` twice besides
 * the name in its path: of 'mehmet', 'emily' and 'can', the last `id` wins, so 'can' opens.
 */
const gelenler = [
  ['/kitap/falaka--4', 'kitap/falaka--4'],
  ['/konu/siir', 'konu/siir'],
  ['/mehmet', 'mehmet'],
  ['/mehmet?id=emily&id=can&modal=1', 'can'],
] as const;

for (const [yol, sayfa] of gelenler) {
  test(`an incoming address ${yol} opens its page`, async ({ ac, git, sayfada }) => {
    await ac({ member: 'ayse' });
    await git(yol);
    await sayfada(sayfa);
  });
}

test('a page that comes from outside lies over an open menu', async ({
  ac,
  page,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Daha Fazla' }).click();
  // The menu must be seen open first, or the check that it is hidden would also pass for a menu
  // that never opened.
  await expect(page.getByText('Taslaklar')).toBeInViewport();
  await git('/kitap/falaka--4');
  await expect(page.getByText('Taslaklar')).toBeHidden();
  await sayfada('kitap/falaka--4');
  await expect(page.getByRole('button', { name: 'Geri' }).last()).toBeInViewport();
});

test('an Android that hands over a page of the site alone sees it in the browser', async ({
  ac,
  page,
  git,
  sayfada,
}) => {
  await ac({ os: 'android' });
  // Waiting begins before the address is handed over, since a window that opened earlier would be
  // missed. The promise is awaited only afterwards; the app itself stays on the feed.
  const site = page.waitForEvent('popup');
  await git('/hakkinda/iletisim');
  await expect((await site).getByText('Hakkında')).toBeVisible();
  await sayfada('akis');
});

test('an address that starts the app opens its page above the feed', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await sayfada('kitap/falaka--4');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await sayfada('akis');
});

test('a second feed that closes leaves incoming addresses to the first, and usage is told once', async ({
  ac,
  page,
  servis,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  await git('/kitap/falaka--4');
  await sayfada('kitap/falaka--4');
  // This lays a second feed over the book. Once Escape has closed it, the next address must still
  // open its page, which shows that the closing feed did not take the first one's listening with
  // it.
  await git('/akis');
  await sayfada('akis');
  // Usage is told when the app leaves the foreground, from its first second on.
  await page.waitForTimeout(1100);
  await gorunurluk(page, 'hidden');
  const bildirimler = () => servis.istekler('v2/uyeler/diger/gunlukKullanimEkle');
  // The report goes out some time after the app is hidden, so it is polled for. The count is read
  // once more at the end, when the second feed is long gone, and must still be one.
  await expect.poll(bildirimler).toHaveLength(1);

  await page.keyboard.press('Escape');
  await sayfada('kitap/falaka--4');
  await git('/konu/siir');
  await sayfada('konu/siir');
  expect(await bildirimler()).toHaveLength(1);
});

test("a press right below Android's top bar means what lies there", async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', os: 'android', insets: '47,0', link: '/gonderi/1' });
  await sayfada('gonderi/1');
  const yazan = page.getByText('Mehmet Kaya', { exact: true }).last();
  // Until the post is here, the last one stands in the feed below.
  await expect(yazan).toBeVisible();
  // The position is counted from the name's own top left corner, so the press lands two pixels
  // below its upper edge, as near to the top bar as the name reaches.
  await yazan.click({ position: { x: 5, y: 2 } });
  await sayfada('mehmet');
});
