/*
 * Checks that the review editor keeps what a member types, whatever happens to the sending. Drafts
 * go to the service without a button, and words that have not been accepted must survive leaving,
 * a reload or a change of member. The tests open the same book's review again and again, bend the
 * service's replies before typing, and compare the field with the list of draft texts that were
 * sent. Publishing is a separate request, after which the text no longer counts as a draft.
 */
import type { Page } from '@playwright/test';
import { expect, type Servis, test } from './temel';

const TASLAK = 'v2/uye/kitap/incelemeTaslakGuncelle';
const alan = (page: Page) => page.getByRole('textbox', { name: 'İncelemeniz' });
/**
 * Always picks the same book, so a second call comes back to the same review. The last button is
 * taken because pages underneath can hold one of the same name.
 */
const incelemeAc = async (page: Page) => {
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('İnceleme Yaz', { exact: true }).click();
  await page.getByPlaceholder('Kitaplarda Ara').fill('Falaka');
  await page.getByRole('button', { name: 'Falaka Ömer Seyfettin' }).click();
};
/**
 * Lists the texts in the order sent, refused and failed attempts included. A single 502 therefore
 * gives the same text twice, once for the attempt and once for the repeat.
 */
const gidenler = async (servis: Servis, yol: string) =>
  (await servis.istekler(yol)).map(({ body }) => Object.fromEntries(body).inceleme);

test('no word of a review is lost: typed during a save, just before leaving, or offline', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  // The first reading of the review fails, so the editor is reached through the retry button.
  await servis.cevapla({ path: 'v2/uye/kitap/inceleme', status: 500 });
  await incelemeAc(page);
  await page.getByText('YENİDEN DENE').click();
  // The first save stays unanswered until birak, which makes sure that "Bir iki" is typed while
  // "Bir" is still under way.
  await servis.cevapla({ path: TASLAK, hold: true, body: { bilgi: 1 } });
  await alan(page).fill('Bir');
  await expect(page.getByText('Kaydediliyor...')).toBeVisible();
  await alan(page).fill('Bir iki');
  await servis.birak();
  await expect(page.getByText('Taslak kaydedildi')).toBeVisible();
  // The second text must follow as a save of its own, or the words typed meanwhile would be lost
  // with the first reply.
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Bir', 'Bir iki']);

  // Here the page is left without waiting for the saved notice. The third request shows that
  // leaving does not drop the pending text.
  await alan(page).fill('Bir iki üç');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect.poll(() => gidenler(servis, TASLAK)).toHaveLength(3);
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('Bir iki üç');

  // This is a refusal and not a broken line: the message is shown, and going back asks first.
  await servis.cevapla({ path: TASLAK, body: { hata: 1, hataMesaji: 'Olmadı' } });
  await alan(page).fill('Bir iki üç dört');
  await expect(page.getByText('Olmadı')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeVisible();
  // This calls off the leaving, so the editor stays with its words.
  await page.getByText('Vazgeç', { exact: true }).click();
  await expect(alan(page)).toHaveValue('Bir iki üç dört');

  // Not even an app that ends before the service has the words.
  await page.reload();
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('Bir iki üç dört');
  // Nothing is typed after the reload, so this send comes from the words kept on the device.
  await expect.poll(async () => (await gidenler(servis, TASLAK)).at(-1)).toBe('Bir iki üç dört');
  await expect(page.getByText('Taslak kaydedildi')).toBeVisible();
});

test('without a line a review can be opened and written on, and is sent when the line is back', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  // Fails once only, and the app is expected to repeat the same text without help.
  await servis.cevapla({ path: TASLAK, status: 502 });
  await alan(page).fill('Tünelde');
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Tünelde', 'Tünelde']);
  await expect(page.getByText('Taslak kaydedildi')).toBeVisible();

  // Enough failures to outlast the repeats, so the reload happens while the text is still unsent.
  await servis.cevapla({ path: TASLAK, status: 502, times: 99 });
  await alan(page).fill('Tünelde yazdım');
  await expect(page.getByLabel('Bağlantıda bir hata oldu.')).toBeVisible();
  await page.reload();
  await servis.cevapla({ path: 'v2/uye/kitap/inceleme', status: 502 });
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('Tünelde yazdım');
  await alan(page).fill('Tünelde yazdım, bitti');
  const okumalar = () => servis.istekler('v2/uye/kitap/inceleme');
  // The three readings are the first opening, the one that failed after the reload and its repeat.
  await expect.poll(async () => (await okumalar()).length).toBe(3);
  await expect
    .poll(async () => (await gidenler(servis, TASLAK)).at(-1))
    .toBe('Tünelde yazdım, bitti');
  // The repeated reading must not put the service's older text over the newer words.
  await expect(alan(page)).toHaveValue('Tünelde yazdım, bitti');
});

test('a review is published once it is long enough, and updated from the same page', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  // The sentence has 53 characters with its closing space, so four make 212, well over the 150
  // that publishing asks for.
  const uzun = 'Çocukluğun küçük korkularını gülümseyerek anlatıyor. '.repeat(4);
  const kaydet = page.getByRole('button', { name: 'İNCELEMEYİ KAYDET' });
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  // Too short to publish, yet still saved as a draft.
  await alan(page).fill('Kısa');
  await expect(page.getByText('Taslak kaydedildi')).toBeVisible();
  await kaydet.click();
  await expect(page.getByText('en az 150 karakter')).toBeVisible();
  await alan(page).fill(uzun);
  await kaydet.click();
  await sayfada('gonderi/[id]');
  await expect(page.getByText(uzun.slice(0, 50)).last()).toBeVisible();

  await page.getByRole('button', { name: 'Geri' }).last().click();
  await incelemeAc(page);
  // Counted before the published review is edited, so that the last line can show that the edit
  // sent no draft.
  const taslaklar = (await servis.istekler(TASLAK)).length;
  await expect(alan(page)).toHaveValue(uzun);
  await expect(page.getByText('İncelemeye Git')).toBeVisible();
  const guncelle = page.getByRole('button', { name: 'İNCELEMEYİ GÜNCELLE' });
  // The button stays away while the text equals the published one, and appears after the change
  // below.
  await expect(guncelle).toBeHidden();
  await alan(page).fill(`${uzun}Bir daha okunur.`);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await page.getByText('Vazgeç', { exact: true }).click();
  await guncelle.click();
  await sayfada('gonderi/[id]');
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeHidden();
  expect(await servis.istekler(TASLAK)).toHaveLength(taslaklar);
});

test('a review that was published though its reply was lost is no draft', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  await page.getByText('Şiir', { exact: true }).click();
  // The service receives and keeps the review, but the page sees only a broken line. The next
  // pattern needs a question mark right after "inceleme", so it catches the reading and not the
  // draft path.
  await page.route(/kitapIncelemeKaydet/, (yol) => yol.fetch().then(() => yol.abort()));
  // The line is still away when the page asks what has become of it.
  await page.route(/kitap.inceleme\?/, (yol) => yol.abort(), { times: 1 });
  await alan(page).fill('Çocukluğun küçük korkularını gülümseyerek anlatıyor. '.repeat(4));
  await page.getByRole('button', { name: 'İNCELEMEYİ KAYDET' }).click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await expect(page.getByText('İncelemeyi henüz yayınlamadınız.')).toBeHidden();
  await expect(page.getByText('İncelemeye Git')).toBeVisible();
  await expect(page.getByRole('button', { name: 'İNCELEMEYİ GÜNCELLE' })).toBeHidden();
  // The text went straight to publishing, and a draft sent afterwards would contradict the
  // published review.
  expect(await servis.istekler(TASLAK)).toEqual([]);
});

test('a review is written on in peace when the sign-in has ended', async ({ ac, page, servis }) => {
  const bitti = { hata: 1, hataTuru: 'oturum', hataMesaji: 'Oturum süreniz doldu.' };
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  await servis.cevapla({ path: TASLAK, times: 9, body: bitti });
  await alan(page).fill('Bir');
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Bir']);
  await alan(page).fill('Bir iki');
  // Each text is sent once, without repeats, since trying again cannot help while the sign-in has
  // ended.
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Bir', 'Bir iki']);
  await expect(page.getByText(bitti.hataMesaji)).toHaveCount(0);
  await page.reload();
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('Bir iki');
});

test('the words of a review wait for the member who wrote them', async ({ ac, page, servis }) => {
  // The long press on the tab brings up the accounts. Waiting for the editor to vanish keeps the
  // next step from finding the previous member's field.
  const hesapDegistir = async (kadi: string) => {
    await page.getByRole('tab', { name: 'Profil' }).click({ delay: 800 });
    await page.getByText(kadi, { exact: true }).last().click();
    await expect(alan(page)).toHaveCount(0);
  };
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  await servis.cevapla({ path: TASLAK, body: { hata: 1, hataMesaji: 'Olmadı' } });
  await alan(page).fill('Ayşe yazdı');
  await expect(page.getByText('Olmadı')).toBeVisible();
  await hesapDegistir('emily');
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('');
  // Still one, so Ayşe's words were not sent under the other member's name.
  expect(await gidenler(servis, TASLAK)).toHaveLength(1);
  await hesapDegistir('ayse');
  await incelemeAc(page);
  await expect(alan(page)).toHaveValue('Ayşe yazdı');
});

test('two editors of one review are one', async ({ ac, page, servis }) => {
  // Each tab keeps its own editor on the page, so the plain locator would match two fields and
  // fail.
  const gorunen = alan(page).and(page.locator(':visible'));
  const sekme = (ad: string) => page.getByRole('tab', { name: ad }).last().click();
  await ac({ member: 'ayse' });
  await incelemeAc(page);
  await alan(page).fill('Bir');
  await expect(page.getByText('Taslak kaydedildi')).toBeVisible();
  await sekme('Kitaplığım');
  await incelemeAc(page);
  await expect(gorunen).toHaveValue('Bir');
  await gorunen.fill('Bir iki');
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Bir', 'Bir iki']);
  await sekme('Akış');
  // The editor left open in the first tab has taken over what was typed in the second.
  await expect(gorunen).toHaveValue('Bir iki');
  await gorunen.fill('Bir iki üç');
  // The full list shows that two open editors do not send the same text twice.
  await expect.poll(() => gidenler(servis, TASLAK)).toEqual(['Bir', 'Bir iki', 'Bir iki üç']);
});
