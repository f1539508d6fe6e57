/*
 * Drives the desktop preview, which shows the app in a frame, with a mouse in a window lower than
 * the phone. The first test starts a server of its own that frames the sample service; the second
 * uses the app directly.
 */
import { sunucuBaslat } from '../service/sunucu';
import { expect, test } from './temel';

test.use({
  viewport: { width: 1200, height: 600 },
  isMobile: false,
  hasTouch: false,
  locale: 'tr-TR',
});

test('in the preview a whole phone shows in a low window; the mouse is a finger, Back a button', async ({
  page,
  servis,
}) => {
  await servis.sifirla();
  // Port 0 lets the system pick a free one, so parallel runs do not collide.
  const { port, kapat } = await sunucuBaslat({ port: 0, cerceve: servis.adres });
  try {
    await page.goto(`http://127.0.0.1:${port}`);
    await page.getByLabel('System').selectOption('Android');
    const telefon = page.frameLocator('iframe');
    const ilk = telefon.getByText('@mehmet', { exact: true }).first();
    await expect(ilk).toBeVisible({ timeout: 30_000 });
    const olcu = await telefon.locator('html').evaluate(() => [innerWidth, innerHeight]);
    // The app sees the full phone size although the window is only 600 high.
    expect(olcu).toEqual([390, 844]);

    const yer = await ilk.boundingBox();
    // Only the column comes from the measured row. Every drag starts at height 300: -250 ends at
    // 50 and 290 at 590, both inside the window.
    const surukle = async (yol: number) => {
      await page.mouse.move((yer?.x ?? 0) + 10, 300);
      await page.mouse.down();
      await page.mouse.move((yer?.x ?? 0) + 10, 300 + yol, { steps: 8 });
      await page.mouse.up();
    };
    await surukle(-250);
    await expect(ilk).not.toBeInViewport();
    // No row was pressed on the way.
    await expect(telefon.getByRole('button', { name: 'Geri' })).toBeHidden();
    // A quick pull throws the list far.
    await expect(async () => {
      await surukle(290);
      await expect(ilk).toBeInViewport({ timeout: 1000 });
    }).toPass();

    await telefon.getByRole('button', { name: 'Menü' }).click();
    await expect(telefon.getByText('Keşfet')).toBeInViewport();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(telefon.getByText('Keşfet')).not.toBeInViewport();
  } finally {
    await kapat();
  }
});

test('pulling a list down asks for its first page again', async ({ ac, page, git, servis }) => {
  await ac({ member: 'ayse' });
  await git('/okurlar');
  const istekler = async () => (await servis.istekler('v2/okurlar/genel-bakis')).length;
  await expect(page.getByText('@mehmet').last()).toBeVisible();
  // Taken once the list shows, so the first reading is already counted.
  const once = await istekler();
  await page.mouse.move(600, 200);
  await page.mouse.down();
  await page.mouse.move(600, 380, { steps: 8 });
  await expect(page.getByRole('progressbar').last()).toBeInViewport();
  await page.mouse.up();
  // Exactly one more: a pull must not ask twice.
  await expect.poll(istekler).toBe(once + 1);
});
