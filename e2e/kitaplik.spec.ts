/*
 * Walks through a member's book lists, another reader's list, an author's page and the own
 * library, checking both what is drawn and which requests reached the service. The tests share
 * fixtures: `ac` starts the app at a link, `git` moves on to another one, and `servis` sets
 * replies and lists the requests received. A reply set with `hold` stays back until `birak`, which
 * lets a test look at the state in between. So `cevapla` has to come before the press that causes
 * the request, and `birak` after the checks of the waiting state.
 */
import { expect, menuDisinaBas, test } from './temel';

test('members filter a list, add to it in one go, date many books and take some out', async ({
  ac,
  git,
  page,
  servis,
}) => {
  // The day that a row tells: the page below has the same books.
  const arabaSevdasi = page.getByText('14.02.2025');
  // Two book pages are opened first and stay below the list: book 4, not yet in the library, and
  // book 10, already read. The loop at the end steps back through them and expects the two buttons
  // to have changed places.
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await expect(page.getByRole('button', { name: 'Ekle', exact: true })).toBeVisible();
  await git('/kitap/araba-sevdasi--10');
  await expect(page.getByRole('button', { name: 'Okudum', exact: true })).toBeVisible();
  await git('/ayse/kitaplari/okuduklari');
  // The row has to be seen before the filter is set, or the hidden check further down could pass
  // on a list that has not loaded.
  await expect(arabaSevdasi).toBeVisible();
  await page.getByText('Yazarlar', { exact: true }).last().click();
  // The rows below name him too.
  await page.getByRole('button', { name: /^Sabahattin Ali .*kitap$/ }).click();
  await expect(arabaSevdasi).toBeHidden();
  await page.getByRole('button', { name: 'Sabahattin Ali' }).first().click();
  await page.getByText('Tümü', { exact: true }).click();
  await expect(arabaSevdasi).toBeVisible();

  // The list waits for the slow pick, though the sheet has closed.
  await page.getByText('Ekle', { exact: true }).last().click();
  await page.getByPlaceholder('Kitaplarda Ara').fill('Falaka');
  // Set before the book is pressed, so that the add is still under way when the sheet closes.
  await servis.cevapla({ path: 'kitapOku', hold: true });
  const listeIstekleri = async () => (await servis.istekler('v2/uyeler/kitaplar/liste')).length;
  await page.getByRole('button', { name: 'Falaka Ömer Seyfettin' }).click();
  await expect(page.getByText('Falaka ekleniyor...')).toBeVisible();
  // The count is taken while the add is held. Closing the sheet must leave it unchanged, and
  // releasing the reply must raise it by exactly one, so the list is read after the book is stored
  // and not before.
  const once = await listeIstekleri();
  await page.mouse.click(195, 60);
  await expect(page.getByPlaceholder('Kitaplarda Ara')).toBeHidden();
  expect(await listeIstekleri()).toBe(once);
  await servis.birak();
  await expect.poll(listeIstekleri).toBe(once + 1);
  // The defaults turn "no such request" into an empty query, so the match below fails with a
  // readable difference instead of a TypeError.
  const [{ query = {} } = {}] = await servis.istekler('kitapOku');
  expect(query).toMatchObject({ id: '4', durum: '1', forceEkle: '1' });

  await page.getByText('Düzenle', { exact: true }).click();
  // `force` skips Playwright's check that the text itself would receive the click, which fails
  // when another element lies over it.
  await arabaSevdasi.click({ force: true });
  await page.getByText('09.11.2025').click({ force: true });
  await page.getByText('2 kitabı...').click();
  await page.getByText('Toplu tarih ayarla').click();
  // Pressing outside leaves the date question unanswered. The two rows must stay selected, since
  // the same menu is opened again for the removal.
  await menuDisinaBas(page, page.getByText('Ne zaman okudunuz?'));
  await expect(page.getByText('Ne zaman okudunuz?')).toHaveCount(0);
  await page.getByText('2 kitabı...').first().click();
  await page.getByText('Profilimden kaldır').click();
  await page.getByText('Tamam', { exact: true }).click();
  await expect(arabaSevdasi).toBeHidden();
  await expect(page.getByText('0 kitap', { exact: true })).toBeVisible();
  // The body is a list of name and value pairs, hence `Object.fromEntries`. The ids travel as one
  // comma-separated string and are sorted as text, so that the order of selection does not matter:
  // "10" comes before "2".
  const [{ body = [] } = {}] = await servis.istekler('v2/uyeler/okumalar/topluSil');
  expect(Object.fromEntries(body).ids?.split(',').toSorted()).toEqual(['10', '2']);
  // The pages below tell of what was taken out, and of the pick.
  for (const name of ['Ekle', 'Okudum']) {
    // Pages underneath stay in the document, so the last match belongs to the page on top. The
    // first step back reaches book 10, now offering "Ekle", and the second reaches book 4, now
    // "Okudum".
    await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
    await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  }
});

test('a list that opens with its search does so once, and shows what was added', async ({
  ac,
  page,
  servis,
}) => {
  const arama = page.getByPlaceholder('Kitaplarda Ara');
  // `hizliEkle=1` makes the list open with its search already showing, which is why nothing is
  // pressed before the field is filled.
  await ac({ member: 'ayse', link: '/ayse/kitaplari/okuduklari?hizliEkle=1' });
  await arama.fill('Falaka');
  await page.getByRole('button', { name: 'Falaka Ömer Seyfettin' }).click();
  // The add must have reached the service before the search is closed. The exact length also
  // catches a press that sends it twice.
  await expect.poll(() => servis.istekler('kitapOku')).toHaveLength(1);
  await menuDisinaBas(page, arama);
  await expect(arama).toBeHidden();
  // What was added stands in the list.
  await expect(page.getByText('Falaka', { exact: true })).toBeVisible();
  // So does what is changed in the sheet of a row.
  await page
    .getByText('Okudum', { exact: true })
    .filter({ visible: true })
    .first()
    .click({ force: true });
  await page.getByRole('button', { name: 'Puan', exact: true }).click();
  await page.getByRole('button', { name: '3', exact: true }).click();
  await menuDisinaBas(page, page.getByText('Raflarım'));
  // Anchored at the end, so that a longer number such as 3.5 does not pass for 3.
  await expect(page.getByText(/Puanı: 3$/)).toBeVisible();
  // Going into editing and out again redraws the page with the same link, which still asks for the
  // search.
  await page.getByText('Düzenle', { exact: true }).click();
  await page.getByText('Bitti', { exact: true }).click();
  await expect(page.getByText('Ekle', { exact: true })).toBeVisible();
  // A hidden check passes at once, so the pause gives a search that wrongly opens again the time
  // to appear.
  await page.waitForTimeout(600);
  await expect(arama).toBeHidden();
});

test("another reader's list opens after a failure, and only to look at", async ({
  ac,
  git,
  page,
  servis,
}) => {
  const yenidenDene = page.getByText('YENİDEN DENE');
  // The reply is both held and a failure: the test sees the page waiting first, and the error only
  // after `birak`.
  await servis.cevapla({ path: 'v2/uyeler/kitaplar/bilgiler', hold: true, body: { hata: 1 } });
  await ac({ member: 'ayse', link: '/mehmet/kitaplari/begendigiYazar' });
  // There is a way back while nothing has come.
  await expect(page.getByRole('button', { name: 'Geri', exact: true })).toBeVisible();
  // `count()` looks once without waiting. A retry button must not be offered while the answer is
  // merely pending.
  expect(await yenidenDene.count()).toBe(0);
  await servis.birak();
  // Rows whose reply lacks the names of the lists take nothing away.
  const path = 'v2/uyeler/kitaplar/liste';
  // Takes the service's own reply and replaces just the part with the list names, so the rows stay
  // as the service sends them.
  const liste = await fetch(`${servis.adres}/${path}?kadi=mehmet&raf=begendigiYazar`);
  const body = { ...(await liste.json()), kitaplikBilgiler: { raflar: null } };
  await servis.cevapla({ path, body });
  await yenidenDene.click();
  await expect(page.getByText('Beğendiği yazarlar')).toBeVisible();
  await expect(page.getByText('Yunus Emre')).toBeVisible();
  // The rows belong to another member, so no editing is offered.
  await expect(page.getByText('Düzenle', { exact: true })).toBeHidden();
  // A shelf that is gone takes no other list's name.
  await git('/mehmet/kitaplari/99');
  await expect(page.getByText('Kayıt bulunamadı.')).toBeVisible();
  await expect(page.getByText('Okudukları')).toHaveCount(0);
});

test("an author's sections keep to their own search, and a press stands unless it is refused", async ({
  ac,
  git,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/yazar/omer-seyfettin' });
  // The message is awaited before the button is looked at again. In the other order the check
  // could pass on the button as it was before the press took effect.
  await servis.cevapla({ path: 'yazarTakipEt', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByRole('button', { name: 'Takip Et' }).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Takip Et' })).toBeVisible();
  // Also on a page that opens before the service has answered.
  await servis.cevapla({ path: 'yazarTakipEt', hold: true });
  await page.getByRole('button', { name: 'Takip Et' }).click();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Ömer Seyfettin').last()).toBeHidden();
  // The author is opened anew while the follow is still unanswered, so "Takiptesin" can only come
  // from what the app remembers of the press.
  await git('/yazar/omer-seyfettin');
  await expect(page.getByRole('button', { name: 'Takiptesin' })).toBeVisible();
  await servis.birak();
  // What arrived though its reply was lost: pressed once more, it would be undone.
  await page.route('**/yazarBegen?*', (giden) => giden.fetch().then(() => giden.abort()), {
    times: 1,
  });
  // The author is liked at the start, so this press takes the like back. The route lets the
  // request through to the service and drops just the reply. The button must therefore keep its
  // new state although an error is shown.
  await page.getByRole('button', { name: 'Beğendin' }).click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  // A post without likes has a button of that name, too.
  await expect(page.getByText('Beğen', { exact: true })).toBeVisible();

  await page.getByText('Kitapları', { exact: true }).first().click();
  // Undefined until a first request exists, so the polls below simply try again.
  const son = async () => (await servis.istekler('yazarCekV2')).at(-1)?.query;
  await page.getByPlaceholder('Kitaplarda Ara').fill('Kaş');
  await expect.poll(son).toMatchObject({ bolum: 'kitaplar', s: 'en-cok-okunanlar', q: 'Kaş' });
  await page.getByText('Alfabetik', { exact: true }).click();
  // Changing the order drops the search: `q` goes from "Kaş" to an empty string, and the field is
  // emptied with it.
  await expect.poll(son).toMatchObject({ bolum: 'kitaplar', s: 'alfabetik', q: '' });
  await expect(page.getByPlaceholder('Kitaplarda Ara')).toHaveValue('');
});

test('the own library shows a book that was begun elsewhere, and keeps its rows when it cannot be read', async ({
  ac,
  git,
  page,
  servis,
}) => {
  const sekme = (ad: string) => page.getByRole('tab', { name: ad, exact: true }).last().click();
  // The count is part of the button's name. Names match by substring, so 1 would also fit 10, but
  // the test stays between 1 and 3.
  const okunan = (sayi: number) =>
    page.getByRole('button', { name: `Şu anda okuduğu kitaplar ${sayi}` });
  const istekSayisi = async () => (await servis.istekler('okurCekV2')).length;
  await ac({ member: 'nigar' });
  // It stands in two places, and both stay open. A tab that is under the finger when the profile comes stays there.
  await servis.cevapla({ path: 'okurCekV2', hold: true });
  await sekme('Profil');
  const basilan = page.getByRole('tab', { name: 'Kitaplık', exact: true }).last();
  // A handle keeps hold of this one DOM node. A locator would be looked up again at the click and
  // would hide that the tab had been replaced when the profile came.
  const oge = await basilan.elementHandle();
  await servis.birak();
  await expect(page.getByRole('tab', { name: 'Hikayeler' }).last()).toBeVisible();
  await oge?.click();
  await expect(okunan(1)).toBeVisible();
  await sekme('Kitaplığım');
  await expect(okunan(1)).toBeVisible();

  await sekme('Akış');
  await git('/kitap/falaka--4');
  await page.getByText('Ekle', { exact: true }).last().click();
  await page.getByText('Okuyorum', { exact: true }).click();
  await menuDisinaBas(page, page.getByText('Sayfa: 88', { exact: true }));
  // Counted before the failing reply is set. One more request proves that the tab did try to read
  // again, so the old count of 1 below is a kept row and not a skipped refresh.
  const once = await istekSayisi();
  await servis.cevapla({ path: 'okurCekV2', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await sekme('Kitaplığım');
  await expect.poll(istekSayisi).toBe(once + 1);
  await expect(page.getByText('Olmadı')).toHaveCount(0);
  await expect(okunan(1)).toBeVisible();

  // The second place that shows the library reads it with success and gets 2. The first one must
  // then show 2 as well, though its own read failed.
  await sekme('Profil');
  await expect(okunan(2)).toBeVisible();
  await sekme('Kitaplığım');
  await expect(okunan(2)).toBeVisible();

  // Begun on this very page, in a sheet that closes before the service has answered.
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('Okuma Kaydı', { exact: true }).click();
  await page.getByRole('button', { name: 'Kaşağı Ömer Seyfettin' }).click();
  await servis.cevapla({ path: 'kitapOku', hold: true });
  await page.getByRole('button', { name: 'Okuyorum', exact: true }).click();
  await menuDisinaBas(page, page.getByText('Raflarım'));
  await expect(page.getByText('Raflarım')).toHaveCount(0);
  // Released once the sheet is gone, so the new count cannot depend on the sheet still being
  // there. One book at the start, Falaka and Kaşağı make 3.
  await servis.birak();
  await expect(okunan(3)).toBeVisible();
});
