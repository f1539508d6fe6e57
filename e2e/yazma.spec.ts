/*
 * Takes posts, answers, edits and quotes through the writing form, with refusals, closed pages,
 * reloads and changes of member in between. The small helpers open the form, find its field and
 * close it, and are shared by the tests. Each journey compares what the form holds when it opens
 * again with the body the service finally received. The service's replies are set just before the
 * press that uses them, and held ones stay open until `birak`, so the form can be examined while a
 * request is under way.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const menudenAc = async (page: Page, oge: string) => {
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText(oge, { exact: true }).click();
};
/**
 * No `last` here: acting on this locator, or reading its value, fails if two forms are open. That
 * is why the tests wait for a form to be hidden before they open the next.
 */
const ileti = (page: Page) => page.getByPlaceholder('Ne düşünüyorsunuz?');
const paylas = (page: Page) => page.getByRole('button', { name: 'PAYLAŞ' }).last();
const kapat = async (page: Page) => {
  const dugme = page.getByRole('button', { name: 'Kapat' });
  // The sheet that led here has one too, until it has gone.
  await expect(dugme).toHaveCount(1);
  await dugme.click();
};
const foto = {
  name: 'a.png',
  mimeType: 'image/png',
  buffer: Buffer.from('iVBORw0KGgo=', 'base64'),
};

test('a post survives a refusal and a closed page, and is sent with its photos once', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  await menudenAc(page, 'İleti Paylaş');
  await ileti(page).fill('Yarım kalan söz');
  await servis.cevapla({ path: 'iletiEkle', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await paylas(page).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(ileti(page)).toHaveValue('Yarım kalan söz');

  await page.getByRole('button', { name: 'Kapat' }).last().click();
  // Opened too soon, the new form would share the page with the old one and the field would be
  // found twice.
  await expect(ileti(page)).toBeHidden();
  await menudenAc(page, 'İleti Paylaş');
  await expect(ileti(page)).toHaveValue('Yarım kalan söz');

  for (const ad of ['a', 'b', 'c']) {
    await page.getByLabel('Fotoğraf ekle').click();
    const secici = page.waitForEvent('filechooser');
    await page.getByText('Galeriden seç').click();
    // Each photo gets a chooser of its own, so their order is certain: a, b, c.
    await (await secici).setFiles({ ...foto, name: `${ad}.png` });
  }
  await expect(page.getByLabel('Fotoğrafı kaldır')).toHaveCount(3);
  // The second photo fails: the first is not sent again.
  await servis.cevapla({ path: 'resimYukle', body: { bilgi: 1, resim: { id: 41, url: '' } } });
  // The replies of a path are used in the order they were set: the first photo gets id 41, the
  // second this refusal. Holding it keeps the form in its sending state for the checks that
  // follow.
  await servis.cevapla({
    path: 'resimYukle',
    hold: true,
    body: { hata: 1, hataMesaji: 'Yüklenemedi' },
  });
  await paylas(page).click();
  // What can no longer join the post can't be chosen either.
  await expect(page.getByLabel('Fotoğraf ekle')).toBeHidden();
  // `force` presses without waiting for the button to be ready. The topic must not change any
  // more, which the empty konuId in the sent post confirms later.
  await page.getByRole('button', { name: /^Şiir/ }).click({ force: true });
  await servis.birak();
  await expect(page.getByText('Yüklenemedi')).toBeVisible();
  // Taken away while the third goes up, the second stays out of the post.
  await servis.cevapla({ path: 'resimYukle', delay: 1 });
  // The short delay answers the second photo's new attempt; the hold then catches the third.
  await servis.cevapla({ path: 'resimYukle', hold: true });
  await paylas(page).click();
  // Photo a once, b refused, b again, and c, which is now waiting. Had a been sent twice, the
  // count would reach 4 before c was on its way.
  await expect.poll(async () => (await servis.istekler('resimYukle')).length).toBe(4);
  // Counted from 0, so this is photo b, which is already uploaded by now.
  await page.getByLabel('Fotoğrafı kaldır').nth(1).click();
  await servis.birak();
  await sayfada('gonderi/[id]');
  await expect(page.getByText('Yarım kalan söz').last()).toBeVisible();
  // The first request is the refused one from the beginning, so it is skipped.
  const [, gonderilen] = await servis.istekler('iletiEkle');
  const alanlar = Object.fromEntries(gonderilen?.body ?? []);
  // Every id has a comma before it. ',41,57' matches, being a and c; with b still in it,
  // ',41,56,57' would not.
  expect(alanlar).toMatchObject({ konuId: '', resimIdler: expect.stringMatching(/^,41,\d+$/) });

  await page.getByRole('button', { name: 'Geri' }).last().click();
  await menudenAc(page, 'İleti Paylaş');
  await expect(ileti(page)).toHaveValue('');
});

test('an answer that fails after its form was closed comes back whole', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/9103' });
  await page.getByRole('button', { name: 'Paylaş' }).last().click();
  await page.getByText('Gönderiyi alıntıla', { exact: true }).click();
  await ileti(page).fill('Buna katılmıyorum');
  await page.getByLabel('Fotoğraf ekle').click();
  const secici = page.waitForEvent('filechooser');
  await page.getByText('Galeriden seç').click();
  await (await secici).setFiles(foto);
  // Held so that the form can be closed while the answer is on its way; the refusal arrives only
  // after that.
  await servis.cevapla({ path: 'iletiEkle', hold: true, body: { hata: 1, hataMesaji: 'Olmadı' } });
  await paylas(page).click();
  await expect.poll(async () => (await servis.istekler('iletiEkle')).length).toBe(1);
  await kapat(page);
  await servis.birak();
  await expect(page.getByText('Olmadı')).toBeVisible();

  await page.getByRole('button', { name: 'Geri' }).last().click();
  // Opened from the general menu, not from the post that was answered: the failed answer is
  // offered there too.
  await menudenAc(page, 'İleti Paylaş');
  await expect(ileti(page)).toHaveValue('Buna katılmıyorum');
  await servis.cevapla({ path: 'iletiEkle', body: { hata: 1, hataMesaji: 'Yine olmadı' } });
  await paylas(page).click();
  await expect(page.getByText('Yine olmadı')).toBeVisible();
  const [ilk, ikinci] = (await servis.istekler('iletiEkle')).map(({ body }) => body);
  // The entire body has to be the same, so the text, the quoted post and the photo's id have all
  // come back.
  expect(ikinci).toEqual(ilk);
  expect(Object.fromEntries(ikinci ?? [])).toMatchObject({ gonderiId: '9103' });
  // One upload for two attempts: the photo's id was kept along with the words.
  expect(await servis.istekler('resimYukle')).toHaveLength(1);

  // Its writer gives the answer up for something of its own.
  await ileti(page).fill('Başka bir söz');
  // This takes the quoted post away but leaves the form open, so what is sent next must have an
  // empty gonderiId.
  await page.getByRole('button', { name: 'Kaldır', exact: true }).click();
  await expect(page.getByText('Yeni İleti')).toBeVisible();
  await paylas(page).click();
  await sayfada('gonderi/[id]');
  const sonuncu = (await servis.istekler('iletiEkle')).at(-1)?.body;
  expect(Object.fromEntries(sonuncu ?? [])).toMatchObject({
    gonderiId: '',
    ileti: 'Başka bir söz',
  });
});

test('an unsent post is there for its own writer only', async ({ ac, page }) => {
  // The order matters. Mehmet comes after ayse has left words behind and must find none of them;
  // when ayse returns, hers must be there, untouched by what mehmet wrote. `ac` only loads the app
  // again in the same browser, so whatever was stored there remains between the rounds.
  for (const [member, beklenen] of [
    ['ayse', ''],
    ['mehmet', ''],
    ['ayse', 'ayse yazdı'],
  ] as const) {
    await ac({ member });
    await menudenAc(page, 'İleti Paylaş');
    await expect(ileti(page)).toHaveValue(beklenen);
    await ileti(page).fill(`${member} yazdı`);
    await kapat(page);
    await expect(ileti(page)).toBeHidden();
  }
});

test('a post on its way is no draft, and takes nothing from the next one', async ({
  ac,
  page,
  servis,
}) => {
  const gidenler = async () => (await servis.istekler('iletiEkle')).length;
  await ac({ member: 'ayse' });
  await menudenAc(page, 'İleti Paylaş');
  await ileti(page).fill('Birinci söz');
  // A success, but held: the first post is neither refused nor finished while the second is begun.
  await servis.cevapla({ path: 'iletiEkle', hold: true, body: { bilgi: 1 } });
  await paylas(page).click();
  await expect.poll(gidenler).toBe(1);
  await kapat(page);
  await expect(ileti(page)).toBeHidden();
  await menudenAc(page, 'İleti Paylaş');
  // The words under way belong to the request now and must not be offered for writing again.
  await expect(ileti(page)).toHaveValue('');
  await ileti(page).fill('İkinci söz');
  // The first one has arrived: the member's record is read anew then.
  const okumalar = (await servis.istekler('v2/hesap/uye-bilgileri')).length;
  await servis.birak();
  // Waiting for a further reading proves that the app has dealt with the arrival. Only then does
  // it mean something that the second text is still in the form.
  await expect
    .poll(async () => (await servis.istekler('v2/hesap/uye-bilgileri')).length)
    .toBeGreaterThan(okumalar);
  await expect(ileti(page)).toHaveValue('İkinci söz');
  await page.reload();
  await menudenAc(page, 'İleti Paylaş');
  // The stored draft must be the second text too, not only what was on the screen.
  await expect(ileti(page)).toHaveValue('İkinci söz');
  // The restart must not have sent the first post again.
  expect(await gidenler()).toBe(1);
});

test('an edit outlives the app until its writer gives it up', async ({
  ac,
  page,
  git,
  sayfada,
  servis,
}) => {
  // The last match is taken since the feed below the post has such buttons as well.
  const duzenle = async () => {
    await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
    await page.getByText('Düzenle', { exact: true }).last().click();
  };
  await ac({ member: 'ayse' });
  await menudenAc(page, 'İleti Paylaş');
  await ileti(page).fill('İlk hali');
  await paylas(page).click();
  await sayfada('gonderi/[id]');
  await duzenle();
  await expect(ileti(page)).toHaveValue('İlk hali');
  await ileti(page).fill('İkinci hali');

  await page.reload();
  // The service gave the new post its id, so it is read from the latest request for a post.
  const id = (await servis.istekler('gonderi')).at(-1)?.query.islemid;
  await git(`/gonderi/${id}`);
  await duzenle();
  await expect(ileti(page)).toHaveValue('İkinci hali');
  await kapat(page);
  // Closing a changed edit asks first; this answer gives the change up, and the next opening must
  // show the published text.
  await page.getByRole('button', { name: 'Tamam' }).click();
  await expect(ileti(page)).toBeHidden();
  await duzenle();
  await expect(ileti(page)).toHaveValue('İlk hali');

  // Its page, which lay under the form, is not opened a second time.
  await ileti(page).fill('Son hali');
  await page.getByRole('button', { name: 'GÖNDER' }).click();
  // Waited for, as the new words could otherwise be found in the form itself.
  await expect(ileti(page)).toBeHidden();
  await expect(page.getByText('Son hali').last()).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // One step back must leave no comment field behind. Had the edit opened the post's page a second
  // time, the first one would still be there.
  await expect(page.getByPlaceholder('Bir yorum yazın...')).toHaveCount(0);
});

test('words begun on a topic’s page stay in the topic, and an emptied form is no draft', async ({
  ac,
  page,
  servis,
  git,
  sayfada,
}) => {
  const konuyaYaz = () => page.getByRole('button', { name: 'İleti Paylaş' }).last().click();
  await ac({ member: 'ayse', link: '/konu/siir' });
  await konuyaYaz();
  await ileti(page).fill('Şiir üstüne');
  await kapat(page);
  // The reload drops the topic's page, so the words found from the general menu come from storage.
  await page.reload();
  await menudenAc(page, 'İleti Paylaş');
  await expect(ileti(page)).toHaveValue('Şiir üstüne');
  await expect(page.getByRole('button', { name: 'Temizle' })).toBeVisible();
  // Emptied and closed, the draft has to be gone, or it would turn up in place of the book's link
  // below.
  await ileti(page).fill('');
  await kapat(page);

  await git('/kitap/falaka--4');
  // The first round empties the form and closes it, the second must then start with the book's
  // link again and not with an empty draft. Only the second text is sent.
  for (const yazilan of ['', 'Bunu okuyun']) {
    await page.getByRole('button', { name: 'Ekle', exact: true }).click();
    await page.getByText('İleti', { exact: true }).last().click();
    await expect(ileti(page)).toHaveValue(/falaka--4 $/);
    await ileti(page).fill(yazilan);
    if (!yazilan) await kapat(page);
  }
  await paylas(page).click();
  await sayfada('gonderi/[id]');
  // With no request at all the body is an empty list, and the comparison below fails with a
  // readable difference.
  const [{ body = [] } = {}] = await servis.istekler('iletiEkle');
  // The empty konuId shows that the topic of the abandoned draft did not pass to this post.
  expect(Object.fromEntries(body)).toMatchObject({ ileti: 'Bunu okuyun', konuId: '' });
});

const alintiYaz = async (page: Page) => {
  await menudenAc(page, 'Alıntı Paylaş');
  await page.getByPlaceholder('Kitaplarda Ara').fill('Falaka');
  // The list has narrowed to the search once the other book has left it; before that, the press
  // could hit a row that is about to move.
  await expect(page.getByText('Yalnız Efe', { exact: true })).toHaveCount(0);
  await page.getByText('Falaka', { exact: true }).last().click();
};

test('a quote is checked, asks before it is lost, and is published', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  await alintiYaz(page);
  const soz = page.getByPlaceholder('Kitaptan cümleler');
  // Nine characters with the space, one short of the ten that are required.
  await soz.fill('Dokuz har');
  await paylas(page).click();
  await expect(page.getByText('Alıntınız en az 10 karakter olmalıdır.')).toBeVisible();
  await soz.fill('Ahırın avlusunda oynarken');
  await page.getByRole('button', { name: /^Şiir/ }).click();
  await page.getByRole('button', { name: 'Kapat' }).last().click();
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeVisible();
  // Declining to leave keeps the form open with its words.
  await page.getByText('Vazgeç', { exact: true }).click();
  await expect(soz).toHaveValue('Ahırın avlusunda oynarken');

  await page.reload();
  // A quote belongs to a book, so the same book is chosen again to get its words back.
  await alintiYaz(page);
  await expect(soz).toHaveValue('Ahırın avlusunda oynarken');

  // Its answer is lost: the words wait while their writer looks whether they have arrived.
  await page.route(/alintiEkle\?/, (yol) => yol.abort(), { times: 1 });
  await paylas(page).click();
  const belki = page.getByText(/Gönderiniz paylaşılmış olabilir/);
  // Beside the button that would send it once more.
  await expect(belki).toBeInViewport();
  // The warning has to outlast the form: closed and opened again, it still stands beside the kept
  // words.
  await kapat(page);
  await alintiYaz(page);
  await expect(soz).toHaveValue('Ahırın avlusunda oynarken');
  await expect(belki).toBeVisible();
  await paylas(page).click();
  await sayfada('gonderi/[id]');
  await expect(page.getByText('Ahırın avlusunda oynarken').last()).toBeVisible();
  // The aborted request never left the browser, so the first one noted here is that of the second
  // press.
  const [{ body = [] } = {}] = await servis.istekler('alintiEkle');
  expect(Object.fromEntries(body)).toMatchObject({
    taslak: '0',
    linkIceriyor: '0',
    // The topic was chosen before the restart.
    konuId: expect.stringMatching(/^[1-9]/),
  });
});

test('a draft is gone from the list once it has been published', async ({ ac, page, sayfada }) => {
  await ac({ member: 'ayse', link: '/taslaklar' });
  // Found by its title and an opening bracket; the same locator is used after publishing to see
  // that the row has gone.
  const taslak = page.getByText(/^Kürk Mantolu Madonna \(/);
  await taslak.click();
  await paylas(page).click();
  await sayfada('gonderi/[id]');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(taslak).toHaveCount(0);
});

test('the own profile, open since before, has the post that was just written, and shows it pinned', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('tab', { name: 'Profil' }).last().click();
  // The profile must have loaded before the post is written, or it would simply be read with the
  // new post in it.
  await expect(page.getByRole('button', { name: 'Düzenle', exact: true })).toBeVisible();
  await menudenAc(page, 'İleti Paylaş');
  await ileti(page).fill('Profilimde de dursun');
  await paylas(page).click();
  await expect(page.getByPlaceholder('Bir yorum yazın...')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // The post's page shows the same words, so it has to be gone before they are looked for in the
  // profile.
  await expect(page.getByPlaceholder('Bir yorum yazın...')).toBeHidden();
  await expect(page.getByText('Profilimde de dursun')).toBeVisible();
  // The newest post is expected on top, so the first menu is the one of the post just written.
  await page.getByRole('button', { name: 'Gönderi Seçenekleri' }).first().click();
  await page.getByText('Profilime sabitle', { exact: true }).click();
  await expect(page.getByText('Sabitlenmiş gönderi')).toBeVisible();
});
