/*
 * Checks how questions and sheets of the kit open, close and follow one another. The tests press
 * an example in the gallery, answer it or put it away, and look at which texts and messages are
 * then present. Counts of exactly one or zero show that nothing ran twice or stayed behind.
 */
import { expect, menuDisinaBas, test } from '../temel';

const kit = { sayfa: 'kit/pencereler', member: 'ayse' };

test.describe('a question', () => {
  for (const [cevap, mesaj] of [
    ['Sil', 'Silindi'],
    ['Vazgeç', 'Vazgeçildi'],
  ] as const) {
    test(`answered with "${cevap}" runs that action and no other`, async ({ ac, page }) => {
      await ac(kit);
      await page.getByText('Question', { exact: true }).click();
      await page.getByRole('button', { name: cevap, exact: true }).click();
      await expect(page.getByLabel(mesaj)).toBeVisible();
      await expect(page.getByText('Emin misiniz?')).toHaveCount(0);
      // The pattern fits both messages, so a count of one shows that the action of the other
      // button did not run as well.
      await expect(page.getByLabel(/^(Silindi|Vazgeçildi)$/)).toHaveCount(1);
    });
  }

  test('asked by the button that ends another shows', async ({ ac, page }) => {
    await ac(kit);
    await page.getByText('Question after question').click();
    await expect(page.getByText('İlk soru')).toBeInViewport();
    // The answer closes the first question and asks the second in the same press, so the second
    // must survive the closing of the first.
    await page.getByText('Tamam', { exact: true }).last().click();
    await expect(page.getByText('İkinci soru')).toBeInViewport();
  });

  test('asked because another was put away shows, and so do later ones', async ({ ac, page }) => {
    await ac(kit);
    // The order matters: the first round puts a question away, which brings up another, and the
    // second round asks a plain one to see that questions still work afterwards.
    for (const ad of ['Question after question', 'Question']) {
      await page.getByText(ad, { exact: true }).click();
      await menuDisinaBas(page, page.getByText(ad === 'Question' ? 'Emin misiniz?' : 'İlk soru'));
      if (ad !== 'Question') {
        await expect(page.getByText('İkinci soru')).toBeInViewport();
        await page.getByText('Tamam', { exact: true }).last().click();
      }
    }
  });

  test('longer than the screen scrolls to its buttons', async ({ ac, page }) => {
    await ac(kit);
    await page.getByText('Long note').click();
    // The wheel turns whatever lies under the pointer, so the pointer has to be over the note
    // first.
    await page.getByText('Kurallar').hover();
    const tamam = page.getByText('Tamam', { exact: true }).last();
    // Without this check the scroll would prove nothing, as the button might have been in sight
    // from the start.
    await expect(tamam).not.toBeInViewport();
    await page.mouse.wheel(0, 2000);
    await expect(tamam).toBeInViewport();
  });

  test('asked while another slides away shows, and that one is cancelled', async ({ ac, page }) => {
    await ac(kit);
    await page.getByText('Question while closing').click();
    // One message for the first question shows that it was settled once, as cancelled, although
    // nobody answered it.
    await expect(page.getByLabel('İlk', { exact: true })).toHaveCount(1);
    await expect(page.getByText('İkinci soru')).toBeInViewport();
    await page.getByText('Tamam', { exact: true }).last().click();
    await expect(page.getByLabel('İkinci', { exact: true })).toHaveCount(1);
  });
});

test("the phone's back button closes the sheet on top, one at a time", async ({ ac, page }) => {
  await ac({ ...kit, os: 'android' });
  await page.getByText('Sheet in a sheet').click();
  // Two quick presses must open one sheet. A second copy would still be there after the single
  // Escape below, which plays the back button.
  await page.getByText('Open another').dblclick();
  await expect(page.getByText('Üstteki')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Üstteki')).toHaveCount(0);
  await expect(page.getByText('Open another')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Open another')).toHaveCount(0);
});

test('a field in a sheet keeps every key, however fast they come', async ({ ac, page }) => {
  const yayinevi = 'Can Yayınları, İstanbul';
  await ac({ ...kit, sayfa: 'kit/filtreler' });
  await page.getByText('Yayınevi', { exact: true }).click();
  await page.getByPlaceholder('Adı', { exact: true }).click();
  // The keys come without a pause, so a field that writes an older value back while it redraws
  // would lose letters.
  await page.keyboard.type(yayinevi);
  await page.keyboard.press('Enter');
  await expect(page.getByText(yayinevi, { exact: true })).toBeVisible();
});
