/*
 * Follows the yearly reading report from the menu through an error, a turn of the phone and a
 * swipe to the post made from it. The service first fails and then answers with a shortened
 * report, so the number of slides is known and the images can be counted at the end.
 */
import { expect, test } from './temel';

test('the report of the year opens from the menu, and all of its slides become a post', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  // The real report is fetched first and cut down to seven of its fields, so the values stay
  // genuine while slides that need others drop out.
  const { hedef } = await (
    await fetch(`${servis.adres}/okumaHedefiDetay?uyeId=1&sene=2026`)
  ).json();
  const { sene, seneRw, uye, konu, okudu, enBegendigiKitaplar } = hedef;
  await servis.cevapla({ path: 'okumaHedefiDetay', status: 500 });
  await servis.cevapla({
    path: 'okumaHedefiDetay',
    body: { bilgi: 1, hedef: { sene, seneRw, uye, konu, okudu, enBegendigiKitaplar } },
  });

  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Menü', exact: true }).last().click();
  const yenidenDene = page.getByText('Yeniden Dene');
  await expect(async () => {
    // It never stands still, and the menu takes no press while it comes in.
    await page
      .getByRole('button', { name: /OKUMA RAPORUM/ })
      .last()
      .click({ force: true });
    await expect(yenidenDene).toBeVisible({ timeout: 2000 });
  }).toPass();
  await sayfada('okuma-raporu/[uyeId]/[sene]');
  await yenidenDene.click();
  const okunan = page.getByText('kitap okudu').first();
  // A trial press does everything but press. It waits until the text stands still, so the width is
  // not measured during an animation.
  await okunan.click({ trial: true });

  // The phone is laid on its side, where there is less room, and taken up again.
  const genislik = async () => (await okunan.boundingBox())?.width ?? 0;
  const once = await genislik();
  await page.setViewportSize({ width: 844, height: 300 });
  await expect(page.getByText('İleti paylaş')).toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  // With 0 digits the widths may differ by less than half a point.
  await expect.poll(genislik).toBeCloseTo(once, 0);

  // The next slide comes in when it is swiped to.
  await expect(page.getByText('1.', { exact: true })).toHaveCount(0);
  // The finger travels 270 points to the left in six steps.
  await page.mouse.move(330, 420);
  await page.mouse.down();
  await page.mouse.move(60, 420, { steps: 6 });
  await page.mouse.up();
  await expect(page.getByText('1.', { exact: true })).toBeInViewport();

  await page.getByRole('button', { name: 'İleti paylaş' }).click();
  await sayfada('ileti-paylas');
  const goruntuler = () =>
    page.evaluate(
      () => window.__device?.cagrilar.filter(({ servis }) => servis === 'goruntu').length,
    );
  // Read once, without waiting: both images must exist by the time the post page opens.
  expect(await goruntuler()).toBe(2);
  await page.getByPlaceholder('Ne düşünüyorsunuz?').last().fill('Yılım böyle geçti.');
  await page.getByRole('button', { name: 'PAYLAŞ' }).click();
  await expect
    .poll(() => servis.istekler())
    .toContainEqual(
      expect.objectContaining({
        method: 'POST',
        body: expect.arrayContaining([['ileti', 'Yılım böyle geçti.']]),
      }),
    );
});
