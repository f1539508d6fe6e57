/*
 * Covers photos from both ends: looking at them in rows and in the viewer, and choosing files to
 * upload. Several tests use the page `kit/medya`, where samples stand under captions such as
 * 'Nine' or 'Hidden'; others open real posts or fill the feed with copies of one. Files are made
 * in memory and handed to the browser's file chooser. The uploads are judged by what the page
 * reports and by the requests that reached the service.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const kit = { sayfa: 'kit/medya', member: 'ayse' };
const cizim = (ad: string) => ({
  name: `${ad}.svg`,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="30" height="40"/>'),
});

/**
 * The wait for the chooser and the press start together, since the event could be missed if the
 * wait came second. Each name becomes one file.
 */
async function dosyaSec(page: Page, ac: () => Promise<void>, ...adlar: string[]) {
  const [secici] = await Promise.all([page.waitForEvent('filechooser'), ac()]);
  await secici.setFiles(adlar.map(cizim));
}

test('a photo opens in the viewer, and the service learns the size that it lacks', async ({
  ac,
  page,
  servis,
}) => {
  await ac(kit);
  // Goes from the caption to its parent, so the photo belongs to that sample and not to another on
  // the page.
  const fotograf = (ad: string) =>
    page.getByText(ad, { exact: true }).locator('..').getByAltText('Gönderi Resmi').first();
  const gorucu = page.getByRole('dialog');
  await fotograf('Nine').click();
  await expect(gorucu.getByText('1/9')).toBeVisible();
  await gorucu.getByRole('button', { name: 'Kapat' }).click();
  await expect(gorucu).toHaveCount(0);
  // Viewing these photos reports no size. The sample opened next must lead to one report, with the
  // id and both sides as strings, as they stand in a query.
  expect(await servis.istekler('v2/gonderiler/diger/resimBoyutAyarla')).toEqual([]);

  await fotograf('Not measured').click();
  await expect(gorucu).toBeVisible();
  await expect
    .poll(async () =>
      (await servis.istekler('v2/gonderiler/diger/resimBoyutAyarla')).map(({ query }) => query),
    )
    .toMatchObject([{ id: '404', width: '900', height: '1900' }]);
});

test("the phone's back button closes the viewer, by its key and as it is drawn", async ({
  ac,
  page,
}) => {
  const gorucu = page.getByRole('dialog');
  await ac({ ...kit, os: 'android' });
  const dizi = page.getByText('Nine', { exact: true }).locator('..');
  // The first round closes the viewer with the Escape key, the second with the message for a drawn
  // button; the viewer is opened anew for each.
  for (const tus of [true, false]) {
    await dizi.getByAltText('Gönderi Resmi').first().click();
    // It takes the focus once it hears the button.
    await expect(gorucu.locator(':focus')).toHaveCount(1);
    if (tus) await page.keyboard.press('Escape');
    else await page.evaluate(() => window.postMessage({ geri: true }));
    await expect(gorucu).toHaveCount(0);
  }
});

test('two taps in the viewer come closer, and are not for the post behind it', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/3006' });
  await page.getByAltText('Gönderi Resmi').locator('visible=true').first().click();
  const gorucu = page.getByRole('dialog');
  await expect(gorucu.getByText('1/9')).toBeVisible();
  await page.mouse.dblclick(195, 430, { delay: 30 });
  await gorucu.getByRole('button', { name: 'Kapat' }).click();
  // The button still offers the like, so the two taps did not reach the post.
  await expect(page.getByRole('button', { name: /^Beğen \(/ }).first()).toBeVisible();
});

test('hidden photos show when asked for', async ({ ac, page }) => {
  await ac(kit);
  const gizli = page.getByText('Hidden', { exact: true }).locator('..');
  await expect(gizli.getByAltText('Gönderi Resmi').first()).not.toBeInViewport();
  await gizli.getByText('3 Fotoğrafı göster').click();
  await expect(gizli.getByAltText('Gönderi Resmi').first()).toBeInViewport();
});

test('photos are hidden from the next row on, once the member wants them so', async ({
  ac,
  page,
  servis,
  kaydirarakBul,
}) => {
  // One post of the service is the pattern for 15 rows. Each gets its own id, and a like count
  // from 500 to 514 by which it can be found: 505 is the sixth row.
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=3006`)).json();
  const satirlar = Array.from({ length: 15 }, (_, no) => ({
    ...gonderi,
    id: 70001 + no,
    begeniSayisi: 500 + no,
    arti1Sayisi: 0,
  }));
  await servis.ilkSatirlar(satirlar);
  await ac({ member: 'ayse', os: 'android' });
  // The rows that the list will hand to the next posts.
  await kaydirarakBul(page.getByRole('button', { name: /sayısı: 505/ }));
  await kaydirarakBul(page.getByRole('button', { name: 'Menü', exact: true }), -300);
  await page.getByRole('button', { name: 'Menü', exact: true }).click();
  await page.getByRole('button', { name: 'Ayarlar', exact: true }).click();
  await page.getByText('Fotoğraflar', { exact: true }).click();
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await page.getByRole('tab', { name: 'Akış' }).click();
  await kaydirarakBul(page.getByText('9 Fotoğrafı göster').first());
});

test('a chosen portrait is uploaded for the member', async ({ ac, page, servis }) => {
  await ac(kit);
  await page.getByText('Portrait', { exact: true }).click();
  await dosyaSec(page, () => page.getByText('Galeriden seç').click(), 'portre');
  await expect(page.getByLabel('Fotoğraf değişti')).toBeVisible();
  // The default makes a missing request fail in the comparison below instead of while it is being
  // unpacked.
  const [{ body } = { body: [] }] = await servis.istekler('resimYukle');
  expect(Object.fromEntries(body)).toEqual({ r_turu: 'uyeler', r_id: '1', r_sayi: '0' });
});

test('who may not upload is told why, in place of the choices', async ({ ac, page }) => {
  // The wait begins before the page opens. The answer about the member's rights must be there
  // before the press, as it decides what is offered.
  const izin = page.waitForResponse(/islemIzinKontrol/);
  await ac({ ...kit, member: 'mehmet' });
  await izin;
  await page.getByText('Portrait', { exact: true }).click();
  await expect(page.getByText('E-POSTA ONAYLA')).toBeVisible();
  await expect(page.getByText('Galeriden seç')).toHaveCount(0);
});

test('uploads go on by themselves and say how they ended', async ({ ac, page, servis }) => {
  await ac(kit);
  // Two files are sent and one of them gets this refusal, so one success and one failure must be
  // reported.
  await servis.cevapla({ path: 'v2/videolar/yukle', body: { hata: 1, hataMesaji: 'Yer kalmadı' } });
  await dosyaSec(page, () => page.getByText('Photos and videos').click(), 'bir', 'iki');
  await page.getByText('Upload', { exact: true }).click();
  await expect(page.getByText('Video yüklendi')).toBeVisible();
  await expect(page.getByText('Video yüklenirken hata oluştu')).toBeVisible();
  await expect(page.getByLabel('Yer kalmadı')).toBeVisible();
  // One request for each file: the refused upload is not tried again.
  expect(await servis.istekler('v2/videolar/yukle')).toHaveLength(2);
});
