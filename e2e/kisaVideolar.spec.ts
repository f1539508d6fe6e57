/*
 * Drives the short video feed in a browser and checks that one video plays, the one in front,
 * through swipes, turns of the phone, archiving, dismissal and failed loads. The helpers lean on
 * one probe that lists the unpaused videos with their sound and top edge; the swipe moves the list
 * and a settling wait follows before the next press. Expected titles and names are mostly read
 * from the service by the test itself, so they follow its data. Replies that must fail are set
 * before the gesture that asks for them.
 */
import type { Locator, Page } from '@playwright/test';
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

/** Pulls the next page up, as a thumb does. On a busy machine it is slow: the list goes on only from half a page. */
async function parmakla(page: Page, yol = 400) {
  // With the default 400 the pointer goes from 420 to 220 to 20, in small steps that the list can
  // follow. A negative distance pulls down instead: -380 ends at 800.
  await page.mouse.move(150, 420);
  await page.mouse.down();
  await page.mouse.move(150, 420 - yol / 2, { steps: 4 });
  await page.mouse.move(150, 420 - yol, { steps: 4 });
  await page.mouse.up();
}

/** A page stands in front and plays; what is pressed or turned while the list still moves goes elsewhere. */
async function durulsun(page: Page) {
  // An array matches only at equal length, so a second playing video fails here as much as a wrong
  // place does. The sound is left out, so muted and unmuted both pass.
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ ustu: 28 }]);
  await page.waitForTimeout(300);
}

/** Where the like button of a video's own page begins. */
function begenininUstu(video?: Element) {
  // Climbs from the video to the nearest ancestor that holds a like button, so a neighbouring
  // page's button is not measured. It runs inside the browser and must use nothing from outside
  // its body. Without a video or a button it gives undefined, which fails the comparison with 0.
  let alan = video?.parentElement;
  while (alan && !alan.querySelector('[aria-label^="Beğen"]')) alan = alan.parentElement;
  return alan?.querySelector('[aria-label^="Beğen"]')?.getBoundingClientRect().top;
}

/** Turns the phone and turns it back; the same video plays on in front. */
async function cevir(page: Page, baslik: Locator) {
  await durulsun(page);
  // The handle keeps the element itself and not a selector. If a turn made the list build a new
  // video, the old one would no longer be connected and the check below would fail.
  const video = await page.evaluateHandle(() =>
    [...document.querySelectorAll('video')].find(({ paused }) => !paused),
  );
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ] as const) {
    await page.setViewportSize({ width, height });
    // A list that goes elsewhere does so when it has told its rows which of them are seen.
    await page.waitForTimeout(800);
    await expect(baslik).toBeInViewport();
    expect(await video.evaluate((onceki) => onceki?.isConnected && !onceki.paused)).toBe(true);
    expect(await video.evaluate(begenininUstu)).toBeGreaterThan(0);
  }
}

test('a tapped video opens full screen, the next ones follow it one by one, also on a turned phone, and the sound stays as chosen', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=9401`)).json();
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  // In the feed the video plays muted; opened full screen, the same video must play with sound.
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);
  await page.locator('video').click({ force: true });
  await sayfada('video/[id]');
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: false }]);
  const baslik = page.getByText('Yağmur, çay, bir bölüm daha').last();
  await expect(baslik).toBeInViewport();
  await cevir(page, baslik);

  await parmakla(page);
  await expect(baslik).not.toBeInViewport();
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: false }]);
  // A tap on the playing page mutes it. The swipe that follows must carry this choice to the next
  // video, as the earlier swipe carried the sound.
  await page.mouse.click(150, 300);
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);
  await parmakla(page);
  await expect.poll(() => oynayanlar(page)).toMatchObject([{ muted: true }]);
  await cevir(page, page.getByText('Elektrikler kesilince').last());

  await page
    .getByLabel(/^Yorum Yap/)
    .last()
    .click();
  await expect(page.getByText('Yorumlar', { exact: true })).toBeVisible();
});

test('an archived video leaves its place to the next one, which plays', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const headers = { 'Q-OTURUM-KODU': 'ornek-ayse' };
  // The test sends this request itself, outside the page, so it has to bring the member's session
  // header along.
  const { gonderi } = await (
    await fetch(`${servis.adres}/gonderi?islemid=9102`, { headers })
  ).json();
  await ac();
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  await expect.poll(() => oynayanlar(page)).toHaveLength(1);
  await page.locator('video').click({ force: true });
  await sayfada('video/[id]');
  const kendi = page.getByText('Rafların arasında').last();
  const sonraki = page.getByText('Yağmur, çay, bir bölüm daha').last();
  await expect(kendi).toBeInViewport();
  // The menu of the page in sight.
  await page.mouse.click(360, 711);
  await page.getByText('Arşivle', { exact: true }).click();
  // No swipe is made here: archiving alone must bring the next title up, and the wait below proves
  // that its video plays in place.
  await expect(sonraki).toBeInViewport();
  await durulsun(page);
});

test('a video is still there after a visit elsewhere; one of no interest gives way to the next', async ({
  ac,
  git,
  page,
  servis,
}) => {
  const headers = { 'Q-OTURUM-KODU': 'ornek-ayse' };
  const { gonderiler } = await (
    await fetch(`${servis.adres}/v2/videolar/kisalar`, { headers })
  ).json();
  await ac({ member: 'ayse', link: '/video' });
  await expect.poll(() => oynayanlar(page)).toHaveLength(1);
  // A swipe that falls short leaves the first video in front. The title then fails to show within
  // 3000 ms and the whole block, swipe included, runs again.
  await expect(async () => {
    await parmakla(page);
    await expect(page.getByText(gonderiler[1].baslikItem.adi)).toBeInViewport({ timeout: 3000 });
  }).toPass();
  await durulsun(page);
  await git('/mehmet');
  await expect(page.getByPlaceholder('profilde')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // Coming back must find the second video playing in its place, not the first one of a list begun
  // anew.
  await durulsun(page);
  await expect(page.getByText(gonderiler[1].baslikItem.adi)).toBeInViewport();
  await page.mouse.click(360, 711);
  await page.getByText('İlgilenmiyorum').click();
  await expect(page.getByText(gonderiler[2].uye.adi).last()).toBeInViewport();
  await durulsun(page);
});

test('pages keep their place while the list says that it waits, or has failed', async ({
  ac,
  page,
  servis,
}) => {
  const path = 'v2/videolar/kisalar';
  await ac({ member: 'ayse', link: '/video' });
  await durulsun(page);
  await servis.cevapla({ path, status: 500, text: 'Oops' });
  // The downward pull at the first page asks for the list again and meets the 500 set above. The
  // error must show without moving the page from its place.
  await parmakla(page, -380);
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await durulsun(page);

  const headers = { 'Q-OTURUM-KODU': 'ornek-ayse' };
  // Page two is read before the failing reply is set for the same path, so this request cannot be
  // the one that meets it.
  const { gonderiler } = await (await fetch(`${servis.adres}/${path}?sayfa=2`, { headers })).json();
  await servis.cevapla({ path, delay: 3000, status: 500, text: 'Oops' });
  // Five pauses of 600 ms last about as long as the reply is held back, so the swipes push against
  // the end of the list while it still waits.
  for (let sayfa = 1; sayfa <= 5; sayfa++) {
    await parmakla(page);
    await page.waitForTimeout(600);
  }
  await page.getByText('YENİDEN DENE').click();
  // After the retry, the first video of page two must stand where the failure was shown.
  await expect(page.getByText(gonderiler[0].baslikItem.adi)).toBeInViewport();
  await durulsun(page);
});
