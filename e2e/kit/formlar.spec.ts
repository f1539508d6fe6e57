/*
 * Tests the kit's form pieces on their own gallery pages: tagging inside a text, a form with
 * required fields and a date, and a rich text editor. Each test opens one page of the kit as the
 * same member, works it with mouse and keyboard, then compares the text, the request that was sent
 * or the markup that stayed.
 */
import { expect, test } from '../temel';

const kit = (yaprak: string) => ({ sayfa: `kit/${yaprak}`, member: 'ayse' });

test('a reader and a book are named where the writer stands in the text', async ({ ac, page }) => {
  await ac(kit('etiketler'));
  const sec = async (soru: string, aranan: string, satirYazisi: string) => {
    await page.getByPlaceholder(soru).fill(aranan);
    // The gallery below the sheet shows the same names.
    const satir = page.getByText(satirYazisi, { exact: true }).last();
    await expect(satir).toBeInViewport();
    await satir.click();
  };
  const ileti = page.getByPlaceholder('Ne düşünüyorsunuz?');
  await ileti.fill('Okudum, sevdim');
  await ileti.press('Home');
  // Seven steps from the start put the caret right behind "Okudum,". The tag must land there with
  // a space before it, not at the end of the text.
  for (let i = 0; i < 7; i++) await ileti.press('ArrowRight');
  await page.getByText('+ kitap', { exact: true }).click();
  await sec('Hangi kitabı etiketlemek istersiniz?', 'falaka', 'Falaka');
  await expect(ileti).toHaveValue('Okudum, #k:4 sevdim');
  await page.getByText('+ okur', { exact: true }).click();
  await sec('Kimi etiketlemek istersiniz?', 'sude', '@sude');
  await expect(ileti).toHaveValue('Okudum, #k:4 @sude sevdim');
  await expect(ileti).toBeFocused();
  // These keys go to whatever has the focus, so the "!" shows that the caret stands directly
  // behind the inserted name.
  await page.keyboard.type('!');
  await expect(ileti).toHaveValue('Okudum, #k:4 @sude! sevdim');
});

test('a form says what is missing, then sends it all', async ({ ac, page, servis }) => {
  await ac(kit('formOzu'));
  // Climbs four levels from the heading to the block that holds the whole form, which keeps the
  // other examples of the gallery out of the search. A change in the nesting breaks it.
  const form = page.getByText('Form of fields', { exact: true }).locator('../../../..');
  const gonder = form.getByRole('button', { name: 'Gönder' });
  await gonder.click();
  await expect(page.getByLabel('Lütfen Grubun adı alanını doldurunuz.')).toBeVisible();
  await page.getByLabel('Grubun adı', { exact: true }).fill('Kitap dostları');
  await page.getByLabel('Üye sınırı').fill('25');
  await form.getByLabel(/^Dil:/).click();
  await page.getByText('İngilizce', { exact: true }).last().click();
  await form.getByText('Gün', { exact: true }).first().click();
  await page.getByText('29', { exact: true }).last().click();
  await form.getByText('Ay', { exact: true }).first().click();
  await page.getByText('Şubat', { exact: true }).last().click();
  // The 29th of February does not exist in 2023 and does in 2024, so changing the year alone must
  // turn a refused date into a good one.
  await form.getByPlaceholder('• • • •').fill('2023');
  await expect(form.getByText('Yanlış bir tarih seçtiniz.')).toBeVisible();
  await form.getByPlaceholder('• • • •').fill('2024');
  await gonder.click();
  await expect(page.getByLabel('Kaydedildi.')).toBeVisible();
  // Takes the first request recorded. Had the early press with empty fields sent anything, that
  // request would come first and the match would fail.
  const [istek] = await servis.istekler('ornekForm');
  expect(Object.fromEntries(istek?.body ?? [])).toMatchObject({
    adi: 'Kitap dostları',
    sinir: '25',
    dil: 'İngilizce',
    baslangic: '29.02.2024',
    acik: '1',
    kaynak: 'kit',
  });
});

test('pasted markup stays, without what runs in it', async ({ ac, page }) => {
  await ac(kit('zenginYazi'));
  const metin = page.frameLocator('iframe[title="Bölümünüzü yazın"]').locator('#metin');
  await metin.click();
  await metin.evaluate((alan) => {
    const tasinan = new DataTransfer();
    // The markup mixes what must stay, such as the class, the plain link and the image source,
    // with handlers, scripts and a frame. The line break inside the link's scheme matters because
    // browsers drop it when they read an address.
    tasinan.setData(
      'text/html',
      '<h2 class="bas" onclick="parent.postMessage(1)">Başlık</h2><p><a href=" java\nscript:alert(1)">a</a> ' +
        '<a href="https://example.com/">b</a> <img src="x" onerror="alert(1)"></p>' +
        '<script>document.title = "x"</script><svg><script>alert(1)</script></svg>' +
        '<iframe srcdoc="<script>alert(1)</script>"></iframe>',
    );
    // A paste event made by script inserts nothing by itself, so whatever appears was put there by
    // the editor's own handler.
    alan.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData: tasinan, bubbles: true, cancelable: true }),
    );
  });
  await expect(metin.locator('h2.bas')).toHaveText('Başlık');
  const html = await metin.innerHTML();
  expect(html).toContain('href="https://example.com/"');
  expect(html).toContain('<img src="x">');
  expect(html).not.toMatch(/script|onclick|onerror|srcdoc/i);
  // This text stands outside the editor's frame, so the cleaned markup has also reached the page
  // around it.
  await expect(page.getByText('<h2 class="bas">Başlık</h2>')).toBeVisible();
});
