/*
 * Follows a writer from a new story to its publishing, and through the ways a text could be lost:
 * a slow, refused or lost answer, a reload, a second editor or another device. Drafts are saved
 * while they are written, published chapters only on request, and the tests check both. They set
 * what the editor shows beside what the service has recorded; the helpers at the top read these
 * two sides. Since pages can lie over one another, the helpers for buttons and for the text take
 * the last match, which belongs to the page on top.
 */
import type { Page } from '@playwright/test';
import { expect, gorunurluk, type Servis, test } from './temel';

const KAYIT = 'v2/hikayeler/bolumler/ekle';
/**
 * The text is edited inside an iframe. With two editors open, the last frame is the one in front.
 */
const metin = (page: Page) => page.frameLocator('iframe').last().locator('#metin');
const baslik = (page: Page) => page.getByRole('textbox', { name: 'Bölüm Başlığı' });
const dugme = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const secimleriYap = async (page: Page) => {
  for (const [alan, secim] of [
    ['Kategori', 'Macera'],
    ['Telif Hakkı', 'Kamu malı'],
    ['Hedef Kitle', 'Herkes'],
    ['Dil', 'Türkçe'],
  ] as const) {
    // The name is matched in part, so `Kategori: ` finds the button whatever is chosen in it.
    await page.getByRole('button', { name: `${alan}: ` }).click();
    await page.getByText(secim, { exact: true }).last().click();
    // Waits until the button carries the choice, for instance `Dil: Türkçe`, before the next field
    // is opened.
    await expect(page.getByRole('button', { name: `${alan}: ${secim}` })).toBeVisible();
  }
};
const kaydedildi = (page: Page) => page.getByText('Kaydedildi', { exact: true });
/**
 * Turns each recorded save from a list of pairs into an object, oldest first.
 */
const kayitlar = async (servis: Servis) =>
  (await servis.istekler(KAYIT)).map(({ body }) => Object.fromEntries(body));
/**
 * Gives an empty text as long as nothing has been saved, so a poll with `toContain` simply goes
 * on.
 */
const sonMetin = async (servis: Servis) => (await kayitlar(servis)).at(-1)?.metinHtml ?? '';

test('a member begins a story, writes its first chapter and publishes it', async ({
  ac,
  page,
  servis,
  sayfada,
  git,
}) => {
  await ac({ member: 'ayse', link: '/hikayeler/ekle' });
  const ad = page.getByRole('textbox', { name: 'Başlık' });
  await expect(ad).toHaveValue('');
  await git('/hikayeler/ekle?id=2');
  await expect(ad).toHaveValue('Son Vapurun Yolcuları');
  // Nothing of the one story gets into the other.
  await git('/hikayeler/ekle');
  await expect(ad).toHaveValue('');
  await dugme(page, 'PAYLAŞ').click();
  await expect(page.getByText('Lütfen hikaye başlığınızı yazın')).toBeVisible();
  await ad.fill('Kuzey Rüzgârı');
  await page.getByRole('textbox', { name: 'Açıklama' }).fill('Bir ada, bir mektup.');
  // A phone may end the app while its writer looks something up.
  await page.reload();
  await expect(page.getByRole('textbox', { name: 'Açıklama' })).toHaveValue('Bir ada, bir mektup.');
  await secimleriYap(page);
  // The story arrives, its answer does not: the next press makes no second one, not even after a new start.
  await page.route(/hikayeler\/ekle\?/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await dugme(page, 'PAYLAŞ').click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Dil: Türkçe' })).toBeVisible();
  await dugme(page, 'PAYLAŞ').click();
  await sayfada('hikayelerim/[id]');
  await expect(page.getByText('Henüz bir bölüm yazmadınız.')).toBeVisible();

  await dugme(page, 'İlk bölümü yaz').click();
  await baslik(page).fill('İskele');
  // The title alone is enough for a first save, before any text is written.
  await expect(kaydedildi(page)).toBeVisible();
  // The same page goes on with the new chapter: nothing takes the cursor away.
  await expect(baslik(page)).toBeFocused();
  await baslik(page).press('Enter');
  await metin(page).click();
  await page.keyboard.type('Mektup ıslaktı.');
  await dugme(page, 'Yayınla').click();
  // The second click of the pair must not publish again; one request is counted below.
  await dugme(page, 'Evet').dblclick();
  await sayfada('hikayelerim/[id]');
  expect(await servis.istekler('v2/hikayeler/bolumler/yayinla')).toHaveLength(1);
  await expect(page.getByText('1 bölüm')).toBeVisible();
  await expect(page.getByText('Mektup ıslaktı.')).toBeVisible();
  // Nobody has seen, read, rated or talked about it.
  await expect(page.getByText('0', { exact: true }).locator('visible=true')).toHaveCount(4);
  // The first save is left out, since the chapter has no number before it. All later ones must
  // name the same chapter: a second chapter would make the size 2, and no later save at all would
  // make it 0.
  expect(new Set((await kayitlar(servis)).slice(1).map(({ id }) => id)).size).toBe(1);

  await dugme(page, 'Hikayeyi Yayınla').click();
  await dugme(page, 'Evet').click();
  await expect(page.getByText('Yayında', { exact: true })).toHaveCount(2);
  // The page took the place of the one that the editor was opened from.
  await dugme(page, 'Geri').click();
  await sayfada('akis');
  await git('/hikayelerim');
  await expect(page.getByText('Son Vapurun Yolcuları')).toBeVisible();
  // On the cover, and beside it.
  await expect(page.getByText('Kuzey Rüzgârı')).toHaveCount(2);
});

test("the list of one's stories goes on with what is new, and with what is changed on their pages", async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/hikayelerim' });
  // Counts the covers by the start of their name, which still fits when the story is renamed to
  // `Son Vapur` further down.
  const kapaklar = page.getByRole('img', { name: /^Son Vapur/ });
  await expect(kapaklar).toHaveCount(1);
  await page.getByText('Son Vapurun Yolcuları').click();
  const secenekler = page.getByRole('button', { name: 'Seçenekler', exact: true }).first();
  // What is done arrives, its answer does not: the page looks what has become of it.
  const cevabiKaybet = (yol: RegExp) =>
    page.route(yol, (istek) => istek.fetch().then(() => istek.abort()), { times: 1 });
  await cevabiKaybet(/resimKaldir/);
  await secenekler.click();
  await page.getByText('Resmi kaldır').click();
  await dugme(page, 'KALDIR').click();
  await expect(kapaklar).toHaveCount(0);
  await cevabiKaybet(/bolumler.sil/);
  // The first button of this name belongs to the story, the next one to a chapter.
  await page.getByRole('button', { name: 'Seçenekler', exact: true }).nth(1).click();
  await page.getByText('Bölümü Sil').click();
  await dugme(page, 'Evet').click();
  // This text goes with the deleted chapter. It has to disappear although the page never got the
  // answer to the deletion.
  await expect(page.getByText('23.40', { exact: true })).toHaveCount(0);
  await secenekler.click();
  await page.getByText('Hikayeyi Düzenle').click();
  await page.getByRole('textbox', { name: 'Başlık' }).fill('Son Vapur');
  await dugme(page, 'Geri').click();
  // Going back with a changed title asks first. `Vazgeç` stays on the page, where the change can
  // still be saved.
  await dugme(page, 'Vazgeç').click();
  await dugme(page, 'GÜNCELLE').click();
  await sayfada('hikayelerim/[id]');
  await dugme(page, 'Geri').click();
  await sayfada('hikayeler');
  await expect(page.getByText('Son Vapur', { exact: true }).last()).toBeVisible();
  await expect(kapaklar).toHaveCount(0);

  await dugme(page, 'Yaz').click();
  await page.getByRole('textbox', { name: 'Başlık' }).fill('Kuzey Rüzgârı');
  await page.getByRole('textbox', { name: 'Açıklama' }).fill('Bir ada, bir mektup.');
  await secimleriYap(page);
  await dugme(page, 'PAYLAŞ').click();
  await sayfada('hikayelerim/[id]');
  await dugme(page, 'Geri').click();
  await sayfada('hikayeler');
  const yeni = page.getByText('Kuzey Rüzgârı');
  await yeni.last().click();
  await sayfada('hikayelerim/[id]');
  await secenekler.click();
  await page.getByText('Hikayeyi Sil').click();
  // Holding the deletion keeps the page in the state between request and answer, which the next
  // check needs.
  await servis.cevapla({ path: 'v2/hikayeler/sil', hold: true });
  await dugme(page, 'Evet').click();
  // Nothing is written into a story that is about to go.
  await expect(dugme(page, 'İlk bölümü yaz')).toBeDisabled();
  await servis.birak();
  await sayfada('hikayeler');
  await expect(yeni).toHaveCount(0);

  // Here the story is deleted but the answer is lost. The list must find out for itself that the
  // story is gone.
  await cevabiKaybet(/hikayeler.sil/);
  await secenekler.click();
  await page.getByText('Hikayeyi Sil').click();
  await dugme(page, 'Evet').click();
  await expect(page.getByText('Son Vapur', { exact: true })).toHaveCount(0);
});

test('no word of a chapter is lost: slow, refused, left in the middle, or after a restart', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikayelerim/2' });
  const yaz = async (yazi: string) => {
    await metin(page).click();
    // The click may set the cursor anywhere in the text. `Control+End` brings it to the end, so
    // the words come in the order in which they are typed.
    await page.keyboard.press('Control+End');
    await page.keyboard.type(yazi);
  };
  const taslakAc = () => page.getByText('Sabah (taslak)').last().click();
  await taslakAc();
  // The first save is held while more is typed. Its answer speaks for ` Bir` only and must not
  // pass ` iki` off as saved: a further save has to bring both.
  await servis.cevapla({ path: KAYIT, hold: true, body: { bilgi: 1 } });
  await yaz(' Bir');
  await expect(page.getByText('Kaydediliyor...')).toBeVisible();
  await yaz(' iki');
  await servis.birak();
  await expect.poll(() => sonMetin(servis)).toContain('Bir iki');

  await expect(kaydedildi(page)).toBeVisible();
  await yaz(' üç');
  // Closed right after typing, without waiting for a save. The last words must still reach the
  // service.
  await dugme(page, 'Kapat').click();
  await expect.poll(() => sonMetin(servis)).toContain('Bir iki üç');
  await taslakAc();
  await expect(metin(page)).toContainText('Bir iki üç');

  // Saves fail from here until `unroute`, so the service knows the text only up to `üç`.
  await page.route(`**/${KAYIT}?*`, (istek) => istek.abort());
  const kaydedilmedi = page.getByText('Kaydedilmemiş değişiklikler', { exact: true });
  await yaz(' dört');
  await expect(kaydedilmedi).toBeVisible();
  await expect(kaydedildi(page)).toBeHidden();
  // Nobody has asked for that save.
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeHidden();
  // Readers would see the old text.
  await dugme(page, 'Önizle').click();
  // Now the writer has asked for something that needs the save, so the failure is told, and the
  // editor stays open with its words.
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await expect(metin(page)).toContainText('Bir iki üç dört');
  await dugme(page, 'Kapat').click();
  // Twice: the state shown in the editor, and the question that comes up on closing.
  await expect(kaydedilmedi).toHaveCount(2);
  await dugme(page, 'Vazgeç').click();
  await expect(metin(page)).toContainText('Bir iki üç dört');

  await page.reload();
  await taslakAc();
  // The service does not have ` dört` yet. After the reload it can come only from what the device
  // itself has kept.
  await expect(metin(page)).toContainText('Bir iki üç dört');
  await page.unroute(`**/${KAYIT}?*`);
  await yaz(' beş');
  await expect.poll(() => sonMetin(servis)).toContain('Bir iki üç dört beş');
  await expect(kaydedildi(page)).toBeVisible();
});

test('an editor below another one of the same chapter goes on with its words', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const yaz = async (yazi: string) => {
    await metin(page).click();
    await page.keyboard.press('Control+End');
    await page.keyboard.type(yazi);
    // Returns when the service has the words, so a page opened next can already read them there.
    await expect.poll(() => sonMetin(servis)).toContain(yazi.trim());
  };
  await ac({ member: 'ayse', link: '/hikayelerim/2' });
  await page.getByText('Sabah (taslak)').last().click();
  await yaz(' Alt.');
  // On a usual small phone the buttons leave the page's title whole.
  await page.setViewportSize({ width: 360, height: 740 });
  const sayfaBasligi = page.getByText('Bölümü Düzenle', { exact: true }).last();
  // The difference is what does not fit: a title of 180 in a space of 150 would give 30. At 0
  // nothing is cut off.
  await expect
    .poll(() => sayfaBasligi.evaluate((yazi) => yazi.scrollWidth - yazi.clientWidth))
    .toBe(0);
  await dugme(page, 'Önizle').click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await dugme(page, 'Düzenle').click();
  await sayfada('hikayeler/bolumler/ekle');
  await expect(metin(page)).toContainText('Alt.');
  await yaz(' Üst.');
  await dugme(page, 'Kapat').click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await dugme(page, 'Kapat').click();
  // This editor was open below the whole time and had only `Alt.` in it. It must take over what
  // was written above it; otherwise its next save would wipe out `Üst.`.
  await expect(metin(page)).toContainText('Alt. Üst.');
  await yaz(' Son.');
  // No poll is needed: `yaz` has already waited until the save with ` Son.` was recorded.
  expect(await sonMetin(servis)).toContain('Alt. Üst. Son.');
});

test('what another phone has written meanwhile stands in the editor that its writer comes back to', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikayelerim/2' });
  await page.getByText('Sabah (taslak)').last().click();
  const yaz = async (yazi: string) => {
    await metin(page).click();
    await page.keyboard.press('Control+End');
    await page.keyboard.type(yazi);
  };
  await yaz(' Burada.');
  // Hiding the page stands for leaving the app. The words must be saved by then, for the text is
  // about to be replaced on return.
  await gorunurluk(page, 'hidden');
  await expect.poll(() => sonMetin(servis)).toContain('Burada.');
  // What the service will give on return: the text from here with a sentence added elsewhere. It
  // is set while the page is hidden, before it asks.
  await servis.cevapla({
    path: 'v2/hikayeler/bolumler/ekleOncesi',
    body: { bilgi: 1, baslik: 'Sabah', metin_html: '<p>Burada. Tablette.</p>' },
  });
  await gorunurluk(page, 'visible');
  // The whole text is compared, so the old words must neither be doubled nor stand beside the new
  // ones.
  await expect(metin(page)).toHaveText('Burada. Tablette.');
  await yaz(' Yine burada.');
  // Typing goes on from the fetched text. A save made from the older state would lack `Tablette.`.
  await expect.poll(() => sonMetin(servis)).toContain('Burada. Tablette. Yine burada.');
  await servis.cevapla({ path: KAYIT, body: { hata: 1, hataMesaji: 'Bölüm çok uzun.' } });
  await yaz(' Son.');
  // It stays: nobody can shorten a text without knowing.
  await expect(page.getByText('Bölüm çok uzun.')).toBeVisible();
});

test('a published chapter is saved on request only, and asks before its changes are left', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/hikaye/son-vapurun-yolculari--2' });
  await page.getByText('Çello', { exact: true }).click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await dugme(page, 'Düzenle').click();
  await metin(page).click();
  await page.keyboard.type('Yeni söz. ');
  // Long enough for a draft to be saved by itself. Here there must be no save, since readers would
  // see half a change.
  await page.waitForTimeout(1500);
  expect(await kayitlar(servis)).toHaveLength(0);
  await dugme(page, 'Kapat').click();
  await dugme(page, 'Vazgeç').click();

  // Holds the saves until `birak` is called. The promise stays settled after that, so the second
  // `Güncelle` below is not held, though the route is still in place.
  let birak = () => {};
  const yazilincaya = new Promise<void>((coz) => {
    birak = coz;
  });
  await page.route(`**/${KAYIT}?*`, async (istek) => {
    await yazilincaya;
    await istek.continue();
  });
  await dugme(page, 'Güncelle').click();
  await metin(page).click();
  // Written after the save was sent, so the service does not have these words yet.
  await page.keyboard.type('Bir söz daha. ');
  birak();
  // The answer covers the older text only. The editor must stay open with the new words and allow
  // another save, which then leads to the chapter.
  await expect(dugme(page, 'Güncelle')).toBeEnabled();
  await expect(metin(page)).toContainText('Bir söz daha.');
  await dugme(page, 'Güncelle').click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await expect(page.getByText('Bir söz daha.')).toBeVisible();
  // Everything is saved now, so leaving the editor asks nothing.
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeHidden();
  // Not the old text, which was open below the editor.
  await dugme(page, 'Kapat').click();
  await sayfada('hikaye/[idSeo]');
});
