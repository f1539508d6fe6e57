/*
 * Follows the sheet in which a member sets a book's status, rating, shelves, note and pages, with
 * the smaller sheets that open over it. Many tests hold replies back, refuse them or lose them
 * after they have taken effect, and then check that the sheet shows the true state and keeps what
 * was typed. The usual course is to set the reply, press, close or reopen the sheet, and release
 * the reply. Each step waits for the sheet to be gone or present, because the next press would
 * otherwise land on the wrong layer.
 */
import type { Page } from '@playwright/test';
import { expect, menuDisinaBas, test } from './temel';

/**
 * Hidden buttons are left out, so a page that stays in the document behind another one does not
 * add matches. The exact flag counts for plain names and is ignored for patterns.
 */
const dugme = (page: Page, ad: string | RegExp) =>
  page.getByRole('button', { name: ad, exact: true }).and(page.locator(':visible'));
/**
 * A refusal arrives as an ordinary reply with an error field, unlike a lost connection, and its
 * message is what the tests look for on the screen.
 */
const reddet = { hata: 1, hataMesaji: 'Olmadı' };

test('a book is begun, read and removed, and its page follows', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  await dugme(page, 'Okuyorum').click();
  await page.getByText(/^Sayfa: /).click();
  // The book has 88 pages, so 400 is refused on the spot, while 45 is taken and shown as "45 /
  // 88".
  await page.getByLabel('Kaçıncı sayfadasınız?').fill('400');
  await dugme(page, 'Güncelle').click();
  await expect(page.getByText(/büyük olamaz/)).toBeVisible();
  await page.getByLabel('Kaçıncı sayfadasınız?').fill('45');
  await dugme(page, 'Güncelle').click();
  await expect(page.getByText('Sayfa: 45 / 88')).toBeVisible();
  // Begun anew, it starts from its beginning.
  await dugme(page, 'Okuyorum').last().click();
  // The first press opens the choices and the second one picks the status that is already set,
  // which asks to remove it.
  await dugme(page, 'Okuyorum').last().click();
  await dugme(page, 'Tamam').click();
  await expect(page.getByText(/^Sayfa: /)).toHaveCount(0);
  await dugme(page, 'Okuyorum').last().click();
  // The exact text shows that the 45 from before is gone: it would read "45 / 88" otherwise.
  await expect(page.getByText('Sayfa: 88', { exact: true })).toBeVisible();

  await dugme(page, 'Okuyorum').last().click();
  await dugme(page, 'Okudum').click();
  await expect(page.getByText(/^TARİH: /)).toBeVisible();
  await expect(page.getByText('Sayfa: 88')).toBeVisible();
  await dugme(page, 'Okudum').last().click();
  await dugme(page, 'Okudum').last().click();
  await dugme(page, 'Tamam').click();
  await menuDisinaBas(page, dugme(page, 'Yarım bıraktım'));
  // The sheet has to be gone first, so that the button found next is the page's own and not one of
  // the sheet.
  await expect(dugme(page, 'Yarım bıraktım')).toHaveCount(0);
  await expect(dugme(page, 'Ekle')).toBeVisible();
  const okumalar = await servis.istekler('kitapOku');
  // Begun, begun anew and read make three requests. The two removals in between do not appear on
  // this path, and "0" says that no suggestion led to the book.
  expect(okumalar.map(({ query }) => [query.id, query.durum, query.neOkusam])).toEqual([
    ['4', '2', '0'],
    ['4', '2', '0'],
    ['4', '1', '0'],
  ]);
});

test('a note outlives a refusal, its sheet and the app', async ({ ac, page, servis }) => {
  const notuAc = async () => {
    await dugme(page, 'Ekle').click();
    // The entry reads differently once a note exists, so the pattern accepts both forms.
    await page.getByText(/^(Özel not ekle|Notum: .*)$/).click();
  };
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await servis.cevapla({ path: 'kitapNotKaydet', body: reddet });
  await notuAc();
  await page.getByPlaceholder('Notunuz').fill('Falakanın sesi');
  // No save button is pressed: putting the sheet away is what sends the note.
  await menuDisinaBas(page, page.getByPlaceholder('Notunuz'));
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(page.getByText('Notum: Falakanın sesi')).toBeVisible();

  // The service refused the note and the reload empties the page's memory, so the text can come
  // back only from what the browser has stored.
  await page.reload();
  await notuAc();
  await expect(page.getByPlaceholder('Notunuz')).toHaveValue('Falakanın sesi');
  const kaydedilenler = async () =>
    (await servis.istekler('kitapNotKaydet')).map(({ body }) => Object.fromEntries(body).not);
  // The second entry is the kept note sent again, without any press to save it.
  await expect.poll(kaydedilenler).toEqual(['Falakanın sesi', 'Falakanın sesi']);
  await dugme(page, 'Notu Sil').click();
  await dugme(page, 'Tamam').click();
  await expect(page.getByText('Özel not ekle')).toBeVisible();
});

test('another edition is added, and shelves are made, filled and deleted', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  await dugme(page, /Basım/).click();
  await page.getByPlaceholder('Baskı arayın').fill('9786065');
  // Waits for the request that the search causes, in addition to the one before it, so that the
  // row taken next belongs to the search.
  await expect.poll(() => servis.istekler('v2/kitaplar/basimlar')).toHaveLength(2);
  await page
    .getByText(/^Yayınevi: /)
    .last()
    .click();
  // Both editions bear the same title, so the test counts the tabs, two in all with one selected,
  // and then tells the editions apart by the id in the request.
  await expect(page.getByRole('tab', { name: 'Falaka', selected: true })).toHaveCount(1);
  await expect(page.getByRole('tab', { name: 'Falaka' })).toHaveCount(2);
  const [istek] = await servis.istekler('v2/uye/kitap/modal');
  expect(istek?.query.kitapId).not.toBe('4');

  await page.getByText('Öykü', { exact: true }).last().click();
  await expect(dugme(page, 'Rafı Düzenle')).toHaveCount(4);
  await dugme(page, 'Yeni').click();
  await page.getByLabel('Başlık').fill('Kısa kitaplar');
  // It is made, though its reply is lost.
  await page.route(/raf.guncelle/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await dugme(page, 'Ekle').last().click();
  // The page saw a broken connection, yet the shelf exists. Showing it keeps the member from
  // making it twice.
  await expect(page.getByText('Kısa kitaplar')).toBeVisible();
  await dugme(page, 'Rafı Düzenle').last().click();
  await dugme(page, 'Rafı sil').click();
  await dugme(page, 'Tamam').click();
  await expect(page.getByText('Kısa kitaplar')).toHaveCount(0);
});

test('what a closed sheet had begun shows when it opens again, and closes nothing', async ({
  ac,
  page,
  servis,
}) => {
  const kapatVeAc = async () => {
    await menuDisinaBas(page, page.getByText('Raflarım'));
    await expect(page.getByText('Raflarım')).toHaveCount(0);
    // The page's button carries the status, so its name depends on whether the page already knows
    // of the change.
    await dugme(page, /^(Ekle|Okuyorum)$/).click();
    await expect(page.getByText('Raflarım')).toBeVisible();
  };
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  for (const path of ['kitapOku', 'kitapBegen', 'kitapPuanVer']) {
    // Held replies stay away until they are released, which lets the sheet be closed and opened
    // again while all three are on their way.
    await servis.cevapla({ path, hold: true });
  }
  await dugme(page, 'Beğen').click();
  await dugme(page, 'Puan').click();
  await dugme(page, '7').click();
  await dugme(page, 'Okuyorum').click();
  await kapatVeAc();
  await servis.birak();
  // The sheet that sent these requests is gone. Their results must reach the one opened after it,
  // and must not close it.
  await expect(page.getByText(/^Sayfa: /)).toBeVisible();
  await expect(dugme(page, 'Beğendin')).toBeVisible();
  await expect(dugme(page, '7 Puan')).toBeVisible();

  const sayfa = page.getByLabel('Kaçıncı sayfadasınız?');
  const okunanlar = async () => (await servis.istekler('v2/uye/kitap/modal')).length;
  // Taken as a base before the next change, so that one further read of the sheet's state can be
  // counted exactly.
  const once = await okunanlar();
  await servis.cevapla({ path: 'kitapBegen', hold: true });
  await dugme(page, 'Beğendin').click();
  await kapatVeAc();
  await page.getByText(/^Sayfa: /).click();
  await sayfa.fill('45');
  await servis.birak();
  await expect.poll(okunanlar).toBe(once + 1);
  // The fresh state has been asked for but may not have been drawn yet. The pause gives it time to
  // overwrite the typed 45, which it must not do.
  await page.waitForTimeout(500);
  await expect(sayfa).toHaveValue('45');
  await servis.cevapla({ path: 'kitapSayfaGuncelle', hold: true });
  await dugme(page, 'Güncelle').click();
  await menuDisinaBas(page, sayfa);
  await expect(sayfa).toHaveCount(0);
  await page.getByText(/^Sayfa: /).click();
  await sayfa.fill('50');
  // This reply belongs to the 45 sent from the sheet that was closed. If it closed the present
  // sheet, the next press would find no button and 50 would never be sent.
  await servis.birak();
  // The button is free again once the reply has come.
  await dugme(page, 'Güncelle').click();
  await expect(sayfa).toHaveCount(0);
  const sayfalar = await servis.istekler('kitapSayfaGuncelle');
  expect(sayfalar.map(({ query }) => query.sayfa2)).toEqual(['45', '50']);
});

test('a new shelf outlives a refusal, its sheet and the app, and stays as private as it was meant', async ({
  ac,
  page,
  servis,
}) => {
  const baslik = page.getByLabel('Başlık');
  const formuAc = async () => {
    // The form has a button of the same name. The first match opens the sheet, and the last one,
    // used further down, sends the form.
    await dugme(page, 'Ekle').first().click();
    await dugme(page, 'Yeni').click();
  };
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await formuAc();
  await servis.cevapla({ path: 'v2/uye/kitap/raf/guncelle', body: reddet });
  await baslik.fill('Kısa kitaplar');
  await page.getByText('Herkese Açık').click();
  await page.getByText('Sadece Ben').click();
  await dugme(page, 'Ekle').last().click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await page.reload();
  await formuAc();
  await expect(baslik).toHaveValue('Kısa kitaplar');
  // The sheet that opens before the service has answered shows it too.
  await servis.cevapla({ path: 'v2/uye/kitap/raf/guncelle', hold: true });
  await dugme(page, 'Ekle').last().click();
  // Two layers lie over the page here, and they are put away from the top: the form, then the
  // sheet with the shelves.
  await menuDisinaBas(page, baslik);
  await expect(baslik).toHaveCount(0);
  await menuDisinaBas(page, page.getByText('Raflarım'));
  await expect(page.getByText('Raflarım')).toHaveCount(0);
  await dugme(page, 'Ekle').first().click();
  await expect(page.getByText('Raflarım')).toBeVisible();
  await servis.birak();
  await expect(page.getByText('Kısa kitaplar')).toBeVisible();
  const sonIstek = (await servis.istekler('v2/uye/kitap/raf/guncelle')).at(-1);
  // The privacy was chosen before the reload and not touched since, so the "5" in the last request
  // shows that the draft kept it along with the title.
  expect(Object.fromEntries(sonIstek?.body ?? [])).toMatchObject({ gizlilik: '5' });
  await dugme(page, 'Yeni').click();
  // A shelf that was made clears its draft: the title is empty and the privacy is back at its open
  // setting.
  await expect(baslik).toHaveValue('');
  await expect(page.getByText('Herkese Açık')).toBeVisible();
});

test('what arrived though its reply was lost shows, in the sheet and beside it', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  await dugme(page, 'Kütüphanem').click();
  await expect(dugme(page, 'Kütüphanemde')).toBeVisible();
  // Pressed once more, each of the first three would do the contrary or make another shelf.
  for (const [yol, basilan, olan] of [
    ['kitapKutuphanemeEkle', dugme(page, 'Kütüphanemde'), dugme(page, 'Kütüphanem')],
    ['kitapBegen', dugme(page, 'Beğen'), dugme(page, 'Beğendin')],
    ['rafKitapEkle', page.getByText('Öykü', { exact: true }), dugme(page, 'Öykü 1 Kitap')],
    ['kitapOku', dugme(page, 'Okuyorum'), page.getByText(/^Sayfa: /)],
  ] as const) {
    // The request reaches the service and takes effect before the page is told that it failed. It
    // happens once for each path, so later requests go through.
    await page.route(`**/${yol}?*`, (giden) => giden.fetch().then(() => giden.abort()), {
      times: 1,
    });
    // The locators in the table are looked up when they are used, so a row can name a button that
    // appears only after the press.
    await basilan.last().click();
    await expect(olan).toBeVisible();
  }
  // The removal from the library came first; the three changes after it must not have brought the
  // old state back.
  await expect(dugme(page, 'Kütüphanem')).toBeVisible();
  await menuDisinaBas(page, page.getByText('Raflarım'));
  await expect(page.getByText('Raflarım')).toHaveCount(0);
  await expect(dugme(page, 'Okuyorum')).toBeVisible();
});

test('all buttons of the sheet are read in full on a small phone', async ({ ac, page }) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await ac({ member: 'ayse', link: '/kitap/vatan-yahut-silistre--6' });
  await dugme(page, 'Yarım bıraktım').click();
  const durum = page.getByText('Yarım bıraktım', { exact: true }).last();
  await expect(dugme(page, 'Alıntılarım')).toBeInViewport({ ratio: 1 });
  // The difference is the number of pixels that do not fit, so 0 means that the label is not cut.
  expect(await durum.evaluate((yazi) => yazi.scrollWidth - yazi.clientWidth)).toBe(0);
});

test('a visitor who wants a book gets to the sign-in form, free of the sheet', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  await dugme(page, 'GİRİŞ YAP').click();
  await sayfada('giris-yap');
  // A click that would land on the sheet fails.
  await page.getByText('HESABINIZ YOK MU? HEMEN KAYDOLUN').click({ trial: true });
  // This passes both when the text is gone and when it is merely hidden.
  await expect(page.getByText(/^Kitapları raflarınıza/)).toBeHidden();
});

test('what is chosen and typed stands, whatever slower replies know of it', async ({
  ac,
  page,
  servis,
}) => {
  const sayfa = page.getByLabel('Kaçıncı sayfadasınız?');
  const sayfalariAc = () => page.getByText(/^Sayfa: /).click();
  await ac({ member: 'ayse', link: '/kitap/efruz-bey--3' });
  await dugme(page, 'Okuyorum').click();
  await sayfalariAc();
  await dugme(page, 'Herkes').click();
  await dugme(page, 'Sadece ben').click();
  // The choice shows at once and must still be there when the sheet is opened again.
  await expect(dugme(page, 'Herkes')).toHaveCount(0);
  await menuDisinaBas(page, sayfa);
  await sayfalariAc();
  await expect(dugme(page, 'Sadece ben')).toBeVisible();
  // The refusal is held as well, so that it arrives after the sheet was closed. It must then show
  // its message, leave the sheet closed and put the earlier choice back.
  await servis.cevapla({ path: 'uyeAyarDegistir', body: reddet, hold: true });
  await dugme(page, 'Sadece ben').click();
  await dugme(page, 'Herkes').click();
  await menuDisinaBas(page, sayfa);
  await servis.birak();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(sayfa).toHaveCount(0);
  await sayfalariAc();
  await expect(dugme(page, 'Sadece ben')).toBeVisible();
  // Nobody believes to be unseen because the answer was slow.
  await servis.cevapla({ path: 'uyeAyarDegistir', hold: true });
  await dugme(page, 'Sadece ben').click();
  await dugme(page, 'Herkes').click();
  await menuDisinaBas(page, sayfa);
  await expect(sayfa).toHaveCount(0);
  await menuDisinaBas(page, page.getByText('Raflarım'));
  await expect(page.getByText('Raflarım')).toHaveCount(0);
  await dugme(page, 'Okuyorum').click();
  await expect(page.getByText('Raflarım')).toBeVisible();
  // The change to be seen by everyone is still unanswered when both sheets have been closed and
  // the first is open again. The pages sheet opened next must show the new choice, not the last
  // confirmed one.
  await servis.birak();
  await sayfalariAc();
  await expect(dugme(page, 'Herkes')).toBeVisible();
  await menuDisinaBas(page, sayfa);
  await expect(sayfa).toHaveCount(0);

  // The status that is on its way changes the saved pages.
  await servis.cevapla({ path: 'kitapOku', hold: true });
  await dugme(page, 'Okuyorum').last().click();
  await dugme(page, 'Okudum').click();
  await sayfalariAc();
  await page.getByLabel('Toplam kaç sayfa?').fill('199');
  await servis.birak();
  // A book that was read has no current page, so that field goes when the status arrives. The
  // total typed meanwhile stays at 199 in the field that remains.
  await expect(sayfa).toHaveCount(0);
  await expect(page.getByLabel('Toplam kaç sayfa?')).toHaveValue('199');
});

test('shelves that come late know what was done to them meanwhile', async ({
  ac,
  page,
  servis,
}) => {
  // Matches the beginning of the name, since a shelf's button may also carry its number of books,
  // as in "Öykü 1 Kitap".
  const raf = (ad: string) => page.getByRole('button', { name: new RegExp(`^${ad}`) });
  const yeniRaf = async (ad: string) => {
    await dugme(page, 'Yeni').click();
    await page.getByLabel('Başlık').fill(ad);
    await dugme(page, 'Ekle').last().click();
    // The form must be gone before the next step, or its own buttons and field would be among the
    // matches.
    await expect(page.getByLabel('Başlık')).toHaveCount(0);
  };
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await dugme(page, 'Ekle').click();
  const raflar = {
    liste: [
      { id: 1, baslik: 'Yaz tatili' },
      { id: 2, baslik: 'Bir daha oku' },
    ],
  };
  // The held list knows nothing of the shelf made in the next step. When it arrives it must be
  // joined with that shelf instead of taking its place.
  await servis.cevapla({ path: 'v2/uye/kitap/raflar', hold: true, body: { bilgi: 1, raflar } });
  await yeniRaf('Kısa kitaplar');
  await servis.birak();
  await raf('Yaz tatili').click();
  await expect(raf('Yaz tatili')).toContainText('4');
  await yeniRaf('Uzun kitaplar');
  // Making one more shelf must keep the earlier new one and the figure that the press on the first
  // shelf brought.
  await expect(raf('Uzun kitaplar')).toBeVisible();
  await expect(raf('Kısa kitaplar')).toBeVisible();
  await expect(raf('Yaz tatili')).toContainText('4');
});
