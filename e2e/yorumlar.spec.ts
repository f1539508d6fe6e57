/*
 * Drives the app in a browser page as a reader who writes, edits and removes comments and replies,
 * and checks the screen after refusals, lost connections, late answers and changes of page. A test
 * opens an address with ac, sets answers with servis.cevapla before the step that asks for them,
 * and lets held ones go with servis.birak. Where the screen can't tell enough, the requests listed
 * by servis.istekler show which order or page was asked for.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const yorumAlani = (page: Page) => page.getByPlaceholder('Bir yorum yazın...');
const yanitAlani = (page: Page) => page.getByPlaceholder('Bir yanıt yazın...');
/**
 * Without exact, a name also matches as part of a longer one, and a locator that finds several
 * buttons makes the click fail.
 */
const dugme = (page: Page, ad: string) => page.getByRole('button', { name: ad, exact: true });
const reddet = { hata: 1, hataMesaji: 'Olmadı' };

test('a comment that was refused outlives the app, and once sent stands first', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/1' });
  await yorumAlani(page).fill('Ne güzel yazmışsın');
  // This answer serves one request: later presses in this test are no longer refused.
  await servis.cevapla({ path: 'gonderi_yorum_kaydet', body: reddet });
  await dugme(page, 'Paylaş').click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(yorumAlani(page)).toHaveValue('Ne güzel yazmışsın');

  // A reload drops what the page held in memory, so text that is back in the field must have been
  // stored.
  await page.reload();
  await expect(yorumAlani(page)).toHaveValue('Ne güzel yazmışsın');
  // An aborted request brings no answer at all, unlike the refusal above, so the app can only say
  // that the comment may have been sent. With times: 1 the next press gets through.
  await page.route(/gonderi_yorum_kaydet/, (yol) => yol.abort(), { times: 1 });
  await dugme(page, 'Paylaş').click();
  const belki = page.getByText(/Yorumunuz gönderilmiş olabilir/);
  await expect(belki).toBeVisible();
  await dugme(page, 'Paylaş').click();
  await expect(belki).toBeHidden();
  await expect(yorumAlani(page)).toHaveValue('');
  await expect(page.getByText('Ne güzel yazmışsın')).toBeInViewport();
  await expect(page.getByText('En yeni')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Öne çıkanlar')).toBeVisible();
  await expect(yorumAlani(page)).toHaveValue('');
});

test('in another order the page stays where it is, and a sent comment comes into sight', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/2' });
  // The anchors keep out longer texts that merely contain a count: "14 Yorum" fits, "Yorum Yap
  // (Sayı: 14)" does not.
  const sayi = page.getByText(/^\d+ Yorum$/).last();
  const siraSec = async (eski: string, yeni: string) => {
    await page.getByText(eski, { exact: true }).click();
    await page.getByText(yeni, { exact: true }).click();
  };
  await siraSec('Öne çıkanlar', 'En eski');
  // One request comes from opening the page and one from the new order. It is polled because the
  // click returns before the request need have been recorded.
  await expect.poll(async () => (await servis.istekler('gonderi')).length).toBe(2);
  // The check below passes as soon as it is true once, so an unwanted scroll must first get the
  // time to happen.
  await page.waitForTimeout(600);
  await expect(sayi).toBeInViewport();

  // Long after the press, from far down, and with the order changed meanwhile.
  await servis.cevapla({ path: 'gonderi_yorum_kaydet', hold: true });
  await yorumAlani(page).fill('Ben de geldim');
  await dugme(page, 'Paylaş').click();
  await siraSec('En eski', 'En yeni');
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the page first.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 900);
  await servis.birak();
  await expect(yorumAlani(page)).toHaveValue('');
  // A ratio of 1 asks for the whole comment on screen, not just an edge of it.
  await expect(page.getByText('Ben de geldim')).toBeInViewport({ ratio: 1 });
});

test('the sheet of an edit stays open while the comments are read anew', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/3' });
  await yorumAlani(page).fill('Birinci');
  await dugme(page, 'Paylaş').click();
  // The first comment left the order at "En yeni". Going back to "Öne çıkanlar" lets the second
  // one change it again, this time under the open sheet.
  await page.getByText('En yeni', { exact: true }).click();
  await page.getByText('Öne çıkanlar', { exact: true }).click();
  await servis.cevapla({ path: 'gonderi_yorum_kaydet', hold: true });
  await yorumAlani(page).fill('İkinci');
  await dugme(page, 'Paylaş').click();
  await dugme(page, 'Seçenekler').last().click();
  await page.getByText('Yorumu Düzenle').click();
  await page.getByPlaceholder('Yorumunuz').fill('Değişti');
  await servis.birak();
  // The count shows that the second comment has been taken in while the sheet is still open; only
  // then is the edit sent.
  await expect(page.getByText('2 Yorum').last()).toBeVisible();
  await page.getByText('GÜNCELLE').click();
  await expect(page.getByText('Değişti')).toBeVisible();
  await expect(page.getByText('İkinci')).toBeVisible();
});

test('in a long thread the sent reply is in sight, however long its pages take', async ({
  ac,
  page,
  servis,
}) => {
  // The list gives a slow phone half a second to draw a page. Here it is longer, so that the next one comes meanwhile.
  const CIZIM_SURESI = 3000;
  // Runs before the page's own scripts, as a later replacement could miss timers already set. Only
  // a delay of exactly 500 is changed: 500 becomes 3000, while 300 stays 300.
  await page.addInitScript((sure) => {
    const asil = window.setTimeout;
    window.setTimeout = ((is: TimerHandler, ms?: number) =>
      asil(is, ms === 500 ? sure : ms)) as typeof setTimeout;
  }, CIZIM_SURESI);
  await ac({ member: 'ayse', link: '/yorum/42' });
  const path = 'v2/gonderiler/yorumlar/yanitlar/butunListe';
  await yanitAlani(page).fill('Sona geldim');
  // 1200 ms is well below the 3000 of the stretched timer, so a page can arrive while the one
  // before it is still being drawn.
  await servis.cevapla({ path, delay: 1200, times: 2 });
  await dugme(page, 'Yanıtla').last().click();
  await expect(page.getByText('Sona geldim').last()).toBeInViewport({ ratio: 1 });

  // Also when the replies can't be read anew.
  await expect(yanitAlani(page)).toHaveValue('');
  await servis.cevapla({ path, status: 500, text: 'Oops' });
  await yanitAlani(page).fill('Yine ben');
  await dugme(page, 'Yanıtla').last().click();
  await expect(yanitAlani(page)).toHaveValue('');
  await expect(page.getByText('Yine ben').last()).toBeInViewport({ ratio: 1 });

  // Who scrolls up before the last page is here stays there.
  await servis.cevapla({ path, delay: 1 });
  // The answer set just before goes to the first page of replies; this one holds back the second,
  // which the poll below waits for by its number.
  await servis.cevapla({ path, hold: true });
  await yanitAlani(page).fill('Bir de yukarısı');
  await dugme(page, 'Yanıtla').last().click();
  // Gives undefined while nothing has been asked, which the poll takes as not yet.
  const sonIstek = async () => (await servis.istekler(path)).at(-1)?.query.sayfa;
  await expect(yanitAlani(page)).toHaveValue('');
  await expect.poll(sonIstek).toBe('2');
  const enUst = page.getByText(/asıl gönderisini gör$/);
  await page.mouse.move(195, 400);
  // One turn of the wheel may not reach the top while the list is still growing, so turning and
  // looking are repeated together until the top is seen.
  await expect(async () => {
    await page.mouse.wheel(0, -20_000);
    await expect(enUst).toBeInViewport({ timeout: 1000 });
  }).toPass();
  await servis.birak();
  // Lets the stretched timers run out after the release; a late jump to the end would show by
  // then.
  await page.waitForTimeout(CIZIM_SURESI);
  await expect(enUst).toBeInViewport();
});

test('a comment on its way brings nobody back to its post', async ({
  ac,
  page,
  servis,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/1' });
  await yorumAlani(page).fill('Giderayak');
  // The delay keeps the comment on its way while the reader moves on to another page.
  await servis.cevapla({ path: 'gonderi_yorum_kaydet', delay: 1500 });
  await dugme(page, 'Paylaş').click();
  await git('/okurlar');
  await sayfada('okurlar');
  // The second reading, in order 1, tells that the comment has arrived. Only after it does the
  // next check of the page prove anything.
  await expect
    .poll(async () => (await servis.istekler('gonderi')).map(({ query }) => query.sirala))
    .toEqual(['0', '1']);
  await sayfada('okurlar');
  await dugme(page, 'Geri').last().click();
  await expect(page.getByText('Giderayak')).toBeInViewport();
  await expect(yorumAlani(page)).toHaveValue('');
});

test('a reply is counted under its comment, also when its page was left before it had arrived', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/1' });
  await dugme(page, 'Yanıtla').first().click();
  await yanitAlani(page).fill('Ben de');
  // The reply stays unanswered until the reader is back at the post, so the count has to reach a
  // page that did not send it.
  await servis.cevapla({ path: 'v2/gonderiler/yorumlar/yanitlar/kaydet', hold: true });
  await dugme(page, 'Yanıtla').last().click();
  await dugme(page, 'Geri').last().click();
  await servis.birak();
  await expect(page.getByText('1 sonraki yanıtı göster')).toBeVisible();
});

test('a comment is counted on its card, also when its page was left before it had arrived', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=1`)).json();
  await servis.ilkSatirlar([{ ...gonderi, yorumSayisi: 0 }]);
  await ac({ member: 'ayse' });
  // Only the start of the name is fixed, since the count in it changes during the test.
  const kart = page.getByRole('button', { name: /^Yorum Yap/ });
  await kart.click();
  await yorumAlani(page).fill('Giderayak');
  await servis.cevapla({ path: 'gonderi_yorum_kaydet', hold: true });
  await dugme(page, 'Paylaş').last().click();
  await dugme(page, 'Geri').last().click();
  // Number turns the match into its digits, so ["3"] gives 3. Without digits exec gives null, and
  // Number(null) is 0, which suits a label without a count.
  const sayi = async () => Number(/\d+/.exec((await kart.getAttribute('aria-label')) ?? ''));
  // Read while the answer is held, so that the step to one more can only come after the release.
  const onceki = await sayi();
  await servis.birak();
  await expect.poll(sayi).toBe(onceki + 1);
});

test('replies are written to one reader after the other without losing a word', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/2?sirala=2' });
  // The third is the reply that is shown under the second comment.
  await dugme(page, 'Yanıtla').nth(2).click();
  await expect(yanitAlani(page)).toBeFocused();
  await expect(yanitAlani(page)).toHaveValue(/^@[\w.]+ $/);
  const ilk = await yanitAlani(page).inputValue();
  // Typing adds at the caret, where fill would replace the mention.
  await page.keyboard.type('Katılıyorum');
  await expect(page.getByText('Bitirince mutlaka yaz, merak ediyorum.').first()).toBeVisible();
  // Buttons of a page left behind can still be in the document, so only visible ones are counted.
  await dugme(page, 'Yanıtla').and(page.locator(':visible')).nth(1).click();
  await expect(yanitAlani(page)).toHaveValue(/^@[\w.]+ Katılıyorum$/);
  // The words stayed, but the first mention must have given way to another.
  expect(await yanitAlani(page).inputValue()).not.toContain(ilk);
});

test('an edit that is refused stays open with its text; the comment changes and goes', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/3' });
  await yorumAlani(page).fill('İlk hali');
  await dugme(page, 'Paylaş').click();
  await expect(yorumAlani(page)).toHaveValue('');
  // No first or last here: the click would fail if more than one comment offered options.
  await dugme(page, 'Seçenekler').click();
  await page.getByText('Yorumu Düzenle').click();
  const duzenleme = page.getByPlaceholder('Yorumunuz');
  await expect(duzenleme).toHaveValue('İlk hali');
  await duzenleme.fill('Son hali');
  await servis.cevapla({ path: 'gonderi_yorum_duzenle', body: reddet });
  await page.getByText('GÜNCELLE').click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(duzenleme).toHaveValue('Son hali');
  await page.getByText('GÜNCELLE').click();
  await expect(duzenleme).toBeHidden();
  await expect(page.getByText('Son hali')).toBeVisible();

  await dugme(page, 'Seçenekler').click();
  await page.getByText('Yorumu Kaldır').click();
  await page.getByRole('button', { name: 'Evet' }).click();
  await expect(page.getByText('Son hali')).toBeHidden();
});

test('on its own page a post leaves the chosen order alone and leads to the field', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/1?sirala=2' });
  await dugme(page, 'Yorum Yap (Sayı: 14)').click();
  await expect(yorumAlani(page)).toBeFocused();
  await page
    .getByText(/^ · \d/)
    .first()
    .click();
  // The list of requests is compared once, without polling, so a stray reading needs time to show
  // up.
  await page.waitForTimeout(300);
  expect((await servis.istekler('gonderi')).map(({ query }) => query.sirala)).toEqual(['2']);
});

test('opened from its card, a post shows before its comments are here', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=1`)).json();
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  // Set after the start page is open, so that the post is asked for only by the press on its card
  // and then waits.
  await servis.cevapla({ path: 'gonderi', hold: true });
  await dugme(page, 'Yorum Yap (Sayı: 14)').click();
  await sayfada('gonderi/[id]');
  // The same text may stand on the card too, hence the last one. It has to appear while the answer
  // is still held.
  await expect(page.getByText(/^Uçakta okunacak/).last()).toBeInViewport({ timeout: 3000 });
  await expect(page.getByText('Öne çıkanlar')).toBeHidden();
  await servis.birak();
  await expect(page.getByText('Öne çıkanlar')).toBeVisible();
});

test('comments that did not come can be asked for again', async ({ ac, page, servis }) => {
  // Has to be set before the page opens, because opening it sends the request. The retry then gets
  // a normal answer.
  await servis.cevapla({ path: 'gonderi', status: 500, text: 'Oops' });
  await ac({ link: '/gonderi/1' });
  await page.getByText('YENİDEN DENE').click();
  await expect(page.getByText('Öne çıkanlar')).toBeVisible();
});
