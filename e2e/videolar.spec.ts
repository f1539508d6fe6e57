/*
 * Follows videos through playing, uploading, editing and deleting. `videoDurumu` asks the
 * browser's own video elements what is running, and `formuDoldur` fills the form the same way for
 * the sending tests. Replies set with `cevapla` make the service refuse, and its request log shows
 * what was sent. Pages stay open below one another, so many locators take the last or the visible
 * match.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const KLIP = 'service/media/ornekVideolar/gece.mp4';

/**
 * Paused players are left out, so the length of the result is the number of videos running now.
 * Seconds are cut to whole ones: 3.9 counts as 3.
 */
const videoDurumu = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')]
      .filter((video) => !video.paused)
      .map(({ src, muted, currentTime }) => ({ src, muted, saniye: Math.floor(currentTime) })),
  );

async function formuDoldur(page: Page) {
  // The wait for the file chooser has to start with the click; begun afterwards, it could miss the
  // event.
  const [secici] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Video Seç').click(),
  ]);
  await secici.setFiles(KLIP);
  await page.getByPlaceholder('Başlık').fill('Gece okuması');
  await page.getByPlaceholder(/birkaç cümle/).fill('Bir bölüm daha.');
}

test('a video plays muted while it is seen, and its post goes on where the feed left it', async ({
  ac,
  git,
  page,
  servis,
  sayfada,
}) => {
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=9103`)).json();
  // This may come before `ac` is called: the service is reset while the `ac` fixture is set up,
  // before the test's body runs, and not by the call itself.
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  const saniye = async () => (await videoDurumu(page))[0]?.saniye ?? 0;
  await expect.poll(saniye).toBeGreaterThan(3);
  expect(await videoDurumu(page)).toMatchObject([{ muted: true }]);
  await git('/gonderi/9103');
  await sayfada('gonderi/[id]');
  await expect.poll(saniye).toBeGreaterThan(1);
  // The feed still lies below the post, so its player must have stopped when this one took over.
  expect(await videoDurumu(page)).toHaveLength(1);
  await git('/okurlar');
  await expect.poll(() => videoDurumu(page)).toEqual([]);
});

test('a new video gives the form’s place to its post, and is uploaded meanwhile', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/videolarim' });
  await page.getByText('Yeni', { exact: true }).click();
  // Sent empty first, to see the form ask for a title before anything is uploaded.
  await page.getByText('GÖNDER', { exact: true }).click();
  await expect(page.getByLabel('Lütfen video başlığını giriniz')).toBeVisible();
  await formuDoldur(page);
  await page.getByText('GÖNDER', { exact: true }).click();
  await sayfada('gonderi/[id]');
  await expect(page.getByText('Bir bölüm daha.').last()).toBeVisible();
  // The whole list is compared, so there must be exactly one upload, with these four fields in
  // this order.
  await expect
    .poll(async () => (await servis.istekler('v2/videolar/yukle')).map(({ body }) => body))
    .toEqual([
      [
        ['id', '5'],
        ['saniye', '8'],
        ['genislik', '540'],
        ['yukseklik', '960'],
      ],
    ]);
  // The open post has it as soon as it has arrived.
  await expect.poll(() => videoDurumu(page)).toHaveLength(1);
  await page.getByLabel('Geri').last().click();
  // One step back reaches the list and not the form, which shows that the post took the form's
  // place instead of lying on it.
  await sayfada('videolarim');
});

test('a refused video leaves all that was typed, and the way back asks first', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/videolar/ekle' });
  await servis.cevapla({ path: 'v2/videolar/ekle', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await formuDoldur(page);
  await page.getByText('GÖNDER', { exact: true }).click();
  await expect(page.getByLabel('Olmadı')).toBeVisible();
  await expect(page.getByPlaceholder('Başlık')).toHaveValue('Gece okuması');
  // After a reload nothing is left in memory, so the title can only come from what was stored.
  await page.reload();
  await expect(page.getByPlaceholder('Başlık')).toHaveValue('Gece okuması');
  await page.getByLabel('Geri').last().click();
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeVisible();
});

test('a video that was edited on its post’s page has its new title there, and then in the list', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/videolarim' });
  await page.getByText('Gönderiye Git').first().click();
  // A page lying underneath may hold a button with the same label; only the visible one belongs to
  // the post on top.
  await page.getByLabel('Gönderi seçenekleri').and(page.locator(':visible')).click();
  await page.getByText('Düzenle', { exact: true }).click();
  await page.getByPlaceholder('Başlık').fill('Raflar');
  await page.getByText('GÜNCELLE', { exact: true }).click();
  await sayfada('gonderi/[id]');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await sayfada('videolarim');
  await expect(page.getByText('Raflar', { exact: true })).toBeVisible();
});

test('the form of one video is never that of another', async ({ ac, git, page, servis }) => {
  // A locator is looked up anew at each use, so this one moves on to the title field of whichever
  // form was opened last.
  const baslik = page.getByPlaceholder('Başlık').last();
  await ac({ member: 'ayse', link: '/videolar/ekle?id=2' });
  await expect(baslik).toHaveValue('Rafların arasında');
  // Left unsent on purpose: this title must neither appear in the form of video 1 nor be lost when
  // that one is sent.
  await baslik.fill('Raflar');
  await git('/videolar/ekle?id=1');
  await expect(baslik).toHaveValue('Kitaplığımdan bir tur');
  await page.getByText('GÜNCELLE', { exact: true }).last().click();
  await expect.poll(() => servis.istekler('v2/videolar/ekle')).toHaveLength(1);
  const [giden] = await servis.istekler('v2/videolar/ekle');
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({
    id: '1',
    baslik: 'Kitaplığımdan bir tur',
  });
  // Sending video 1 must have cleared its own form only.
  await git('/videolar/ekle?id=2');
  await expect(baslik).toHaveValue('Raflar');
});

test('a deleted video leaves the list; a refused one can be tried again', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/videolarim' });
  const sil = async () => {
    // The menu is reached from the parent of the title, so it is the one of this video and not of
    // its neighbour.
    await page.getByText('Rafların arasında').locator('..').getByLabel('Seçenekler').click();
    await page.getByText('Sil', { exact: true }).click();
    // The word stands in the menu and again on the button that confirms; the last button is the
    // confirming one.
    await page.getByRole('button', { name: 'Sil', exact: true }).last().click();
  };
  await servis.cevapla({ path: 'v2/videolar/sil', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await sil();
  await expect(page.getByLabel('Olmadı')).toBeVisible();
  await expect(page.getByText('Rafların arasında')).toBeVisible();
  // The row must still be usable after the refusal, with its menu and its question opening as
  // before.
  await sil();
  await expect(page.getByText('Rafların arasında')).toHaveCount(0);
  await expect(page.getByText('Kitaplığımdan bir tur')).toBeVisible();
});
