import type { Page } from '@playwright/test';
import { expect, test } from './temel';

/** The videos that play, by what their page says, with the place of the page on the screen. */
const oynayanlar = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')]
      .filter((video) => !video.paused)
      .map((video) => ({
        muted: video.muted,
        ustu: Math.round(video.getBoundingClientRect().top),
      })),
  );

/** Flicks to the next page, as a thumb does; `yol` is how far it goes up. */
async function parmakla(page: Page, yol: number) {
  await page.mouse.move(150, 420);
  await page.mouse.down();
  await page.mouse.move(150, 420 - yol / 2, { steps: 4 });
  await page.mouse.move(150, 420 - yol, { steps: 4 });
  await page.mouse.up();
}

test('a tapped video opens full screen, the next ones follow it one by one, and the sound stays as chosen', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=9401`)).json();
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);
  await page.locator('video').click({ force: true });
  await sayfada('video/[id]');
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: false }]);
  const baslik = page.getByText('Yağmur, çay, bir bölüm daha').last();
  await expect(baslik).toBeInViewport();

  await parmakla(page, 250);
  await expect(baslik).not.toBeInViewport();
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: false }]);
  await page.mouse.click(150, 300);
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);
  await parmakla(page, 250);
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);

  await page
    .getByLabel(/^Yorum Yap/)
    .last()
    .click();
  await expect(page.getByText('Yorumlar', { exact: true })).toBeVisible();
});
