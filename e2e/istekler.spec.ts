/*
 * Follows requests about books from both sides: librarians open one, act on it and edit or add the
 * book, and readers send new ones and find them again. Helpers lead from the menu to a request and
 * on to the form of an action. The tests then hold, refuse or lose the reply, leave the form or
 * reload, and check what the pages show and which words are kept. Forms and requests pile up on
 * each other, so many locators take the last match or an exact name.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const isteklereGit = async (page: Page) => {
  await page.getByRole('button', { name: 'Menü', exact: true }).last().click();
  await page.getByText('Kütüphanecilik', { exact: true }).click();
  await page.getByText('İstekler', { exact: true }).first().click();
};
/**
 * Starts from the menu, so it also works after a reload. It ends by waiting for the request's own
 * heading, or the next step could act on the list.
 */
const istegiAc = async (page: Page, no: string) => {
  await isteklereGit(page);
  await page.getByText(no).click();
  await expect(page.getByText('İstek', { exact: true })).toBeVisible();
};
/**
 * The last match is the page on top. The same request can also lie open underneath.
 */
const islemYap = async (page: Page, islem: string) => {
  await page.getByRole('button', { name: 'İşlem Yap' }).last().click();
  await page.getByText(islem, { exact: true }).last().click();
};
// Not the one of a form that waits below.
const gonder = (page: Page) => page.getByRole('button', { name: 'GÖNDER', exact: true });

test('a librarian opens a request, edits the book and closes the request', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet' });
  await istegiAc(page, '#4120');
  // Loading the form's data fails once, so the form must be reachable through the retry button.
  await servis.cevapla({ path: 'kutuphanecilik/kitaplar/formOncesi', status: 503 });
  await islemYap(page, 'Kitabı Düzenle');
  await page.getByText('YENİDEN DENE').click();
  const sayfaSayisi = page.getByRole('textbox', { name: 'Sayfa Sayısı' });
  // Digits in the field mean that the book has loaded. Filling before that could be undone by the
  // arriving data.
  await expect(sayfaSayisi).toHaveValue(/^\d+$/);
  await sayfaSayisi.fill('164');
  await gonder(page).click();
  await expect(page.getByText('kitabı düzenledi')).toBeVisible();
  const giden = (await servis.istekler('kutuphanecilik/kitaplar/duzenle')).at(-1);
  // The text of the book is its own, not the reply's mark of success.
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({
    id: '19',
    istekId: '4120',
    sayfasayisi: '164',
    yazarid: '9',
    bilgi: expect.stringContaining('Berlin'),
  });

  await islemYap(page, 'İsteği Çözülmüş Olarak İşaretle');
  // Sent empty on purpose: the form must ask for an explanation and stay open for it.
  await gonder(page).click();
  await expect(page.getByText('Lütfen ne yaptığınızı kısaca yazın.')).toBeVisible();
  await page.getByRole('textbox', { name: 'Açıklama' }).fill('Künyeye göre düzelttim.');
  await gonder(page).click();
  await expect(page.getByText('Künyeye göre düzelttim.')).toBeVisible();
  await expect(page.getByText('Çözümlendi', { exact: true }).last()).toBeVisible();
  const [islem] = await servis.istekler('kutuphanecilik/istekler/islem-tamam');
  // The body is compared as a list of pairs because the order of the fields matters here, which an
  // object match would not notice.
  expect(islem?.body.map(([ad]) => ad).slice(0, 3)).toEqual(['islem', 'id', 'aciklama']);
});

test('a request that was closed leaves the list of those that wait', async ({ ac, page }) => {
  await ac({ member: 'mehmet' });
  await istegiAc(page, '#4120');
  await islemYap(page, 'İsteği Çözülmüş Olarak İşaretle');
  await page.getByRole('textbox', { name: 'Açıklama' }).fill('Düzelttim.');
  await gonder(page).click();
  await expect(page.getByText('Düzelttim.')).toBeVisible();
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  // Seeing the other request first proves that the list is there, so the missing #4120 is not just
  // a page still loading.
  await expect(page.getByText('#4119')).toBeVisible();
  await expect(page.getByText('#4120')).toHaveCount(0);
});

test('a request shows what became of an action whose answer was lost, or did not come before its form was left', async ({
  ac,
  page,
  servis,
}) => {
  const aciklama = page.getByRole('textbox', { name: 'Açıklama' });
  const geri = () => page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await ac({ member: 'mehmet' });
  await istegiAc(page, '#4120');
  await islemYap(page, 'Not Ekle');
  await aciklama.fill('Baskısına bakıyorum.');
  // The service carries out the action and only its reply is lost. It happens once, so later
  // actions go through.
  await page.route(/islem-tamam/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await gonder(page).click();
  // The app cannot know whether the note was taken, so it tells the member to look at the request
  // before sending again.
  await expect(page.getByText(/yeniden göndermeden önce isteğe bakın/)).toBeVisible();
  await geri();
  // The request was loaded before the note was sent, so going back has to bring it up to date.
  await expect(page.getByText('Baskısına bakıyorum.')).toBeVisible();

  await islemYap(page, 'İlgileniyorum');
  // The reply is held until the form is gone, so nothing of the form is left to handle it when it
  // comes.
  await servis.cevapla({ path: 'kutuphanecilik/istekler/islem-tamam', hold: true });
  await gonder(page).click();
  await geri();
  await expect(aciklama).toHaveCount(0);
  await servis.birak();
  await expect(page.getByText('İlgileniliyor', { exact: true }).last()).toBeVisible();

  // The same course for the book form, whose result reaches the request by another path of the
  // service.
  await islemYap(page, 'Kitabı Düzenle');
  await expect(page.getByRole('textbox', { name: 'Sayfa Sayısı' })).toHaveValue(/^\d+$/);
  await servis.cevapla({ path: 'kutuphanecilik/kitaplar/duzenle', hold: true });
  await gonder(page).click();
  await geri();
  await expect(gonder(page)).toHaveCount(0);
  await servis.birak();
  await expect(page.getByText('kitabı düzenledi')).toBeVisible();
});

test('a half-filled book survives a restart; once added, "back" does not lead to its form', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet' });
  await istegiAc(page, '#4119');
  await islemYap(page, 'Kitabı Ekle');
  const ad = page.getByRole('textbox', { name: 'Kitabın Adı' });
  // Counts forms hidden under other pages too, while the locator above finds only those a member
  // can reach.
  const hepsi = page.getByRole('textbox', { name: 'Kitabın Adı', includeHidden: true });
  await ad.fill('Çamlıca’daki Eniştemiz');
  await page.getByRole('button', { name: 'Ekle', exact: true }).first().click();
  await page.getByPlaceholder('Yazar seçimi').fill('fikret');
  await page.getByText('Tevfik Fikret').last().click();
  // The closed picker shows that the author was taken. Reloading sooner could lose the choice.
  await expect(page.getByPlaceholder('Yazar seçimi')).toBeHidden();

  await page.reload();
  await istegiAc(page, '#4119');
  await islemYap(page, 'Kitabı Ekle');
  await expect(ad).toHaveValue('Çamlıca’daki Eniştemiz');
  await expect(page.getByText('Tevfik Fikret')).toBeVisible();
  // An action on the request in the form leaves the form below.
  await islemYap(page, 'Not Ekle');
  await page.getByRole('textbox', { name: 'Açıklama' }).fill('Ekliyorum.');
  await servis.cevapla({ path: 'kutuphanecilik/istekler/islem-tamam', status: 502 });
  await gonder(page).click();
  await expect(page.getByText(/İşleminiz yapılmış olabilir/)).toBeVisible();
  // The failed send leaves the form and its text in place, so pressing again is enough.
  await gonder(page).click();
  await expect(page.getByText('not ekledi')).toBeVisible();
  // Going back from the request leads to the half-filled form below it, not past it.
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await expect(ad).toHaveValue('Çamlıca’daki Eniştemiz');
  // The request's card opens the same form once more, with the same words.
  await islemYap(page, 'Kitabı Ekle');
  // One form is in front and the other waits beneath, both with the same kept words.
  await expect(hepsi).toHaveCount(2);
  await expect(ad).toHaveValue('Çamlıca’daki Eniştemiz');

  await servis.cevapla({
    path: 'kutuphanecilik/kitaplar/ekle',
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  await gonder(page).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // After a refusal the book is surely not added, but after a 502 it may have been, so the app
  // gives a different message.
  await servis.cevapla({ path: 'kutuphanecilik/kitaplar/ekle', status: 502 });
  await gonder(page).click();
  await expect(page.getByText(/Kayıt eklenmiş olabilir/).last()).toBeVisible();
  await gonder(page).click();
  await expect(page.getByText('kitabı ekledi')).toBeVisible();
  const giden = (await servis.istekler('kutuphanecilik/kitaplar/ekle')).at(-1);
  // The author is the one picked before the reload, and istekId ties the new book to its request.
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({ istekId: '4119', yazarid: '11' });
  // Both copies must go, the hidden one included, or going back would open a form for a book that
  // already exists.
  await expect(hepsi).toHaveCount(0);
});

test('a book or an author that is saved after its form was left shows so on its page', async ({
  ac,
  page,
  servis,
}) => {
  // The same steps for a book and for an author, which differ only in address, labels and path.
  for (const [link, menu, alan, yol] of [
    ['/kitap/falaka--4', 'Kitabı Düzenle', 'Kitabın Adı', 'kitaplar'],
    ['/yazar/omer-seyfettin', 'Yazarı Düzenle', 'Yazarın Adı', 'yazarlar'],
  ] as const) {
    await ac({ member: 'mehmet', link });
    await page.getByRole('button', { name: 'Sayfa seçenekleri' }).click();
    await page.getByText(menu).click();
    await page.getByRole('textbox', { name: alan }).fill('Yeni Adı');
    // The page below was loaded with the old name, and the reply comes only after the form has
    // closed. The new name must reach that page all the same.
    await servis.cevapla({ path: `kutuphanecilik/${yol}/duzenle`, hold: true });
    await gonder(page).click();
    await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
    await expect(gonder(page)).toHaveCount(0);
    await servis.birak();
    await expect(page.getByText('Yeni Adı', { exact: true }).first()).toBeVisible();
  }
});

test('a request that is sent from one tab can neither be changed nor sent again in another', async ({
  ac,
  git,
  page,
  servis,
}) => {
  const sekme = (ad: string) => page.getByRole('tab', { name: ad, exact: true }).last().click();
  const aciklama = page.getByRole('textbox', { name: 'Açıklama' });
  const formuAc = async () => {
    await git('/kitap/falaka--4');
    await page.getByRole('button', { name: 'Sayfa seçenekleri' }).last().click();
    await page.getByText('Eksik veya yanlış bilgi bildir').last().click();
  };
  await ac({ member: 'ayse' });
  await formuAc();
  await aciklama.fill('Sayfa sayısı 96.');
  await sekme('Kitaplığım');
  await formuAc();
  // The form in the second tab opens with the words typed in the first, as both share one unsent
  // request.
  await expect(aciklama).toHaveValue('Sayfa sayısı 96.');
  await servis.cevapla({ path: 'istekEkle', hold: true });
  await gonder(page).click();
  await sekme('Akış');
  // While the second tab waits for its reply, the first must be locked, or the same request could
  // be altered or sent twice.
  await expect(aciklama).not.toBeEditable();
  await servis.birak();
  await expect(aciklama).toBeEditable();
  // Once the request has arrived, its words are cleared in this tab too and the field is free for
  // a new one.
  await expect(aciklama).toHaveValue('');
});

test('a reader asks for a missing book, also after a restart, and finds the request again', async ({
  ac,
  page,
  servis,
}) => {
  const formuAc = async () => {
    await page.getByRole('button', { name: 'Menü', exact: true }).last().click();
    await page.getByRole('button', { name: 'Daha Fazla' }).click();
    await page.getByText('Eksik kitap bildir').click();
  };
  await ac({ member: 'ayse' });
  await formuAc();
  const baslik = page.getByRole('textbox', { name: 'Kitabın başlığı' });
  const aciklama = page.getByRole('textbox', { name: 'Açıklama' });
  await baslik.fill('Denizin Sesi');
  // Only the title is filled in, so the form asks for the explanation.
  await gonder(page).click();
  await expect(page.getByText('Lütfen bir açıklama yazınız.')).toBeVisible();
  await aciklama.fill('Rafıma eklemek istiyorum.');
  await servis.cevapla({ path: 'istekEkle', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await gonder(page).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // Unlike the refusal before it, this failure leaves open whether the request arrived. The words
  // are kept in both cases.
  await servis.cevapla({ path: 'istekEkle', status: 502 });
  await gonder(page).click();
  await expect(page.getByText(/İsteğiniz ulaşmış olabilir/)).toBeVisible();

  await page.reload();
  await formuAc();
  await expect(baslik).toHaveValue('Denizin Sesi');
  await expect(aciklama).toHaveValue('Rafıma eklemek istiyorum.');
  // The third try is answered normally, and it sends the words restored after the reload.
  await gonder(page).click();
  await page.getByText('İsteklerime Git').click();
  await expect(page.getByText('İstek Sahibi: Ayşe Yıldız')).toBeVisible();
  await expect(page.getByText('Denizin Sesi')).toBeVisible();
  // The kept words must be dropped after a success, or this reload would bring the sent request
  // back as a new one.
  await page.reload();
  await formuAc();
  await expect(baslik).toHaveValue('');
});
