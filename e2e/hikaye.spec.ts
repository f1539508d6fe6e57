/*
 * Follows a reader through the stories: searching, reading, rating, commenting, liking,
 * complaining and setting the adult switch. The tests mostly prepare one answer with
 * `servis.cevapla`, refused, failed or held, then act on the page and look at what it shows and
 * keeps. Such an answer has to be set before the action that asks for it; the next request, unless
 * `times` says otherwise, gets the service's usual one. A route that fetches and then aborts plays
 * another case: the service has done its work, but the page never hears of it.
 */
import { expect, menuDisinaBas, test } from './temel';

test('a reader finds a story, reads a chapter, rates it and talks about it', async ({
  ac,
  page,
  servis,
  sayfada,
  kaydirarakBul,
}) => {
  await ac({ member: 'ayse', link: '/hikayeler' });
  await page.getByRole('button', { name: 'Hikayelerde Ara' }).click();
  await page.getByPlaceholder('Hikayelerde Ara').fill('harita');
  await page.getByText(/^2 Bölüm · .+ okunma$/).click();
  await sayfada('hikaye/[idSeo]');
  await page.getByText('Okumaya Başla').last().click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  await expect(page.getByText('Meryem adayı can sıkıntısından çizdi.')).toBeVisible();

  // The exact name matters: once a rating stands, the button is called `Puan: 8` and this locator
  // finds it no more. The second press below therefore also shows that the refused rating was not
  // kept.
  const puan = page.getByRole('button', { name: 'Puan', exact: true });
  await servis.cevapla({
    path: 'v2/hikayeler/bolumler/puanVer',
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  await puan.click();
  await page.getByRole('button', { name: '8', exact: true }).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await puan.click();
  await page.getByRole('button', { name: '8', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Puan: 8' })).toBeVisible();

  const sonraki = page.getByText('Sonraki Bölüme Geç');
  await kaydirarakBul(sonraki);
  // Takes the percentage from the newest report of reading. Without a report it is `NaN`, which is
  // not greater than 90, so the poll goes on: 87 waits, 94 is enough.
  const okunan = async () =>
    Number((await servis.istekler('v2/hikayeler/bolumler/okumaDurumu')).at(-1)?.query.yuzdelik);
  await page.mouse.wheel(0, 2000);
  await expect.poll(okunan).toBeGreaterThan(90);
  await sonraki.click();
  await expect(page.getByText('Gemi limana girdiğinde')).toBeVisible();
  // One reader, whichever chapter is open: closing it leads back to the story, with fresh marks.
  await page.getByRole('button', { name: 'Kapat' }).last().click();
  await expect(page.getByText(/^%\d+ okundu$/).first()).toBeVisible();
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await sayfada('hikayeler');
  const kapak = page.getByRole('button', { name: 'Harita Çizen Kız' }).first();
  // The story has two chapters and one has been read, so the cover may no longer say that two are
  // left. The check repeats until the text is gone.
  await expect(kapak).not.toContainText('2 bölüm kaldı');
});

test('a comment that fails stays in its field; replies join their thread', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', os: 'android', link: '/hikaye/x--1/pasli-anahtar--1/yorumlar' });
  await page.getByText('Yorum Yaz').click();
  const alan = page.getByPlaceholder('Yorumunuz');
  const gonder = page.getByRole('button', { name: 'Gönder', exact: true });
  // Three characters are below the least of five, so the page answers with its own message.
  await alan.fill('Iyi');
  await gonder.click();
  await expect(page.getByText('Yorumunuz alanı en az 5 karakterden oluşmalıdır.')).toBeVisible();
  await alan.fill('Martıları da yazın lütfen.');
  await servis.cevapla({
    path: 'v2/hikayeler/yorumlar/ekle',
    body: { hata: 1, hataTuru: 'sinir', hataMesaji: 'Biraz yavaş' },
  });
  await gonder.click();
  await expect(page.getByText('Biraz yavaş')).toBeVisible();
  // The refusal leaves the words where they are, and the second press sends them without typing
  // them again.
  await expect(alan).toHaveValue('Martıları da yazın lütfen.');
  await gonder.click();
  await expect(alan).toBeHidden();
  await expect(page.getByText('Martıları da yazın lütfen.')).toBeVisible();

  await page.getByText('Yanıtla', { exact: true }).first().click();
  await page.getByPlaceholder('Yanıtınız').fill('Yazdım bile.');
  await gonder.click();
  await expect(page.getByText('Yazdım bile.')).toBeVisible();
  // The body is a list of pairs, so the reply is looked for as one whole pair.
  expect((await servis.istekler('v2/hikayeler/yorumlar/ekle')).at(-1)?.body).toContainEqual([
    'yorum',
    'Yazdım bile.',
  ]);

  // The list loads anew: the reply comes from the service now, and stands there once.
  await page.getByText('Yorum Yaz').click();
  await alan.fill('Bir de sis düdüğünü.');
  await servis.cevapla({ path: 'v2/hikayeler/yorumlar/ekle', hold: true });
  await gonder.click();
  // Left with the phone's button and opened again: what is under way is not sent twice.
  await page.keyboard.press('Escape');
  await expect(alan).toBeHidden();
  await page.getByText('Yorum Yaz').click();
  // The first sending is still held. A button that could be pressed here would put the same
  // comment into the thread twice.
  await expect(gonder).toBeDisabled();
  await servis.birak();
  // The answer empties the field but leaves the reopened sheet standing, so it is closed by hand
  // on the next line.
  await expect(alan).toHaveValue('');
  await page.getByRole('button', { name: 'Vazgeç' }).click();
  await expect(page.getByText('Bir de sis düdüğünü.')).toBeVisible();
  await expect(page.getByText('Yazdım bile.')).toHaveCount(1);

  await page
    .getByText(/^Önceki \d+ yorumu göster$/)
    .first()
    .click();
  // After the first press two older comments are still folded. This line then marks the state of
  // the thread: it must be there before the like and after its answer.
  const onceki = page.getByText('Önceki 2 yorumu göster');
  await expect(onceki).toBeVisible();

  // A like folds nothing, and its late answer closes no sheet.
  const ustu = (ad: string) =>
    onceki.locator(`xpath=preceding::*[.='${ad}' or @aria-label='${ad}']`);
  const begenildi = { bilgi: 1, _sonuc: { yeniBegeniSayisi: 4321, yeniBegenDurum: true } };
  await servis.cevapla({ path: 'v2/hikayeler/yorumlar/begen', hold: true, body: begenildi });
  await ustu('Beğen').last().click();
  await ustu('Yanıtla').last().click();
  const yanit = page.getByPlaceholder('Yanıtınız');
  await yanit.fill('Ben de öyle');
  await servis.birak();
  // The count 4321 is written with a dot. Seeing it proves that the late answer has been taken in,
  // and only then do the checks of the open reply mean something.
  await expect(page.getByText('4.321')).toBeVisible();
  await expect(yanit).toHaveValue('Ben de öyle');
  await expect(onceki).toBeVisible();
});

test('a comment whose answer was lost waits while its writer looks whether it is there', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikaye/x--1/pasli-anahtar--1/yorumlar' });
  const yaz = page.getByRole('button', { name: /Yorum Yaz$/ });
  await yaz.click();
  const alan = page.getByPlaceholder('Yorumunuz');
  await alan.fill('Sis düdüğünü de yazın.');
  // The request reaches the service, which stores the comment; then the answer is dropped. To the
  // page this looks like a broken connection.
  await page.route(/yorumlar.ekle/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await page.getByRole('button', { name: 'Gönder', exact: true }).click();
  const not = page.getByText(/Yorumunuz gönderilmiş olabilir/);
  await expect(not).toBeVisible();
  // The notice has to outlive a new start, or its writer could send the same comment again without
  // a warning.
  await page.reload();
  await yaz.click();
  await expect(not).toBeVisible();
  const vazgec = page.getByRole('button', { name: 'Vazgeç' });
  await vazgec.click();
  await expect(page.getByText('Sis düdüğünü de yazın.')).toBeVisible();
  // The first `Vazgeç` only lets the writer look at the list, and the words are still there
  // afterwards. After the second one the field opens empty.
  await yaz.click();
  await expect(alan).toHaveValue('Sis düdüğünü de yazın.');
  await vazgec.click();
  await yaz.click();
  await expect(alan).toHaveValue('');
  // One request in all: neither the reload nor the reopened sheet has sent the comment again.
  expect(await servis.istekler('v2/hikayeler/yorumlar/ekle')).toHaveLength(1);
});

test('whoever comes back from the first comment of a chapter sees it under the text', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  // The chapter comes without any comments, so the page offers to write the first.
  const profilItem = { id: 1, seo_adi: 'x', baslik: 'Paslı Anahtar', hikayeId: 1 };
  await servis.cevapla({ path: 'v2/hikayeler/bolumler/profil', body: { bilgi: 1, profilItem } });
  await ac({ member: 'ayse', link: '/hikaye/x--1/x--1' });
  await page.getByText('Yorum yazın').click();
  await page.getByPlaceholder('Yorumunuz').fill('Sis düdüğünü de yazın.');
  await page.getByRole('button', { name: 'Gönder', exact: true }).click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]/yorumlar');
  await page.getByRole('button', { name: 'Kapat', exact: true }).last().click();
  await sayfada('hikaye/[idSeo]/[idSeoBolum]');
  const yorum = page.getByText('Sis düdüğünü de yazın.');
  // Back on the chapter, the invitation must have given way to the new comment, although the page
  // was open below all the time.
  await expect(page.getByText('Yorum yazın')).toHaveCount(0);
  await yorum.click();
  await page.getByRole('button', { name: 'Menü', exact: true }).first().click();
  await page.getByText('Yorumu Sil').click();
  await page.getByRole('button', { name: 'Evet' }).click();
  // Deleted from its menu, the comment has to leave the page as well.
  await expect(yorum).toHaveCount(0);
});

test('a liked comment stays liked: its page was left before the answer, its row has scrolled away', async ({
  ac,
  page,
  servis,
  git,
}) => {
  // Each row can be told by its numbers: row 0 is `Okur 0` with 500 likes, row 60 is `Okur 60`
  // with 560. Finding `500` or `560` therefore finds one row.
  const gonderiler = Array.from({ length: 200 }, (_, sira) => ({
    id: 1000 + sira,
    renderTuru: 'hikayeBolumYorum',
    uye: { id: 2, adi: `Okur ${sira}` },
    sayiBegeni: 500 + sira,
  }));
  await ac({ member: 'ayse' });
  const bolumItem = { id: 1, baslik: 'Paslı Anahtar' };
  const liste = { bilgi: 1, sayfa: 1, toplamSayfa: 1, gonderiler, bolumItem };
  // The list is given twice, once for each visit. The second visit again brings 500 likes for the
  // first row, so a like seen there can't come from the list.
  await servis.cevapla({ path: 'v2/hikayeler/yorumlar/liste', times: 2, body: liste });
  const begenildi = { bilgi: 1, _sonuc: { yeniBegeniSayisi: 999, yeniBegenDurum: true } };
  await servis.cevapla({ path: 'v2/hikayeler/yorumlar/begen', hold: true, body: begenildi });

  const yorumlar = '/hikaye/x--1/pasli-anahtar--1/yorumlar';
  const ilk = page.getByText('Okur 0', { exact: true });
  const begenilmemis = page.getByText('500', { exact: true });
  await git(yorumlar);
  await begenilmemis.click();
  await page.getByRole('button', { name: 'Kapat', exact: true }).last().click();
  await expect(ilk).toHaveCount(0);
  await git(yorumlar);
  await expect(ilk).toBeVisible();
  // The like is still unanswered and the fresh list says 500. The row must show the like all the
  // same.
  await expect(begenilmemis).toHaveCount(0);
  await servis.birak();
  await expect(page.getByText('999', { exact: true })).toBeVisible();

  // The first rows of a list are never taken down.
  const uzak = page.getByText('Okur 60', { exact: true });
  // Turns the wheel by `adim` until row 60 is in the document `sayi` times, 1 for there and 0 for
  // taken down. There is no pause between the tries, and each looks for 100 ms only, so the list
  // keeps moving.
  const kaydir = (adim: number, sayi: number) =>
    expect(async () => {
      await page.mouse.wheel(0, adim);
      await expect(uzak).toHaveCount(sayi, { timeout: 100 });
    }).toPass({ intervals: [0], timeout: 30_000 });
  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(195, 500);
  await kaydir(500, 1);
  const ikinci = { bilgi: 1, _sonuc: { yeniBegeniSayisi: 888, yeniBegenDurum: true } };
  await servis.cevapla({ path: 'v2/hikayeler/yorumlar/begen', body: ikinci });
  await page.getByText('560', { exact: true }).click();
  await expect(page.getByText('888', { exact: true })).toBeVisible();
  // Row 60 has to be taken down and built anew. The way back goes in smaller steps, so that the
  // row is not passed over between two looks.
  await kaydir(2000, 0);
  await kaydir(-700, 1);
  // The list still holds 560 for this row. If the like were kept in the row alone, it would be
  // gone after the rebuilding.
  await expect(page.getByText('888', { exact: true })).toHaveCount(1);
});

test('a visitor who likes a comment hears that only members can', async ({ ac, page }) => {
  // No `member` is given, so the page opens for a visitor.
  await ac({ link: '/hikaye/x--1/pasli-anahtar--1/yorumlar' });
  await page.getByRole('button', { name: 'Beğen' }).first().click();
  await expect(page.getByText('Devam edebilmek için giriş yapmanız gerekmektedir.')).toBeVisible();
});

test('a refused complaint keeps its text; one that was taken closes its sheets', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikaye/x--1/pasli-anahtar--1' });
  const sikayetiAc = async () => {
    await page.getByRole('button', { name: 'Menü' }).last().click();
    await page.getByText('Bölümü şikayet et').click();
  };
  // The first request for the reasons fails. The retry below gets the usual list.
  await servis.cevapla({ path: 'v2/hikayeler/sikayetSebepleri', status: 500 });
  await sikayetiAc();
  await page.getByText('Yeniden Dene').click();
  const gonder = page.getByRole('button', { name: 'Gönder', exact: true }).last();
  await gonder.click();
  await expect(page.getByText('Lütfen bir şikayet sebebi seçiniz')).toBeVisible();
  await page.getByText('Telif hakkı ihlali').click();
  // Choosing one reason puts the others away.
  await expect(page.getByText('Nefret söylemi')).toBeHidden();
  const aciklama = page.getByPlaceholder('Lütfen şikayetinizi açıklayınız');
  await aciklama.fill('Bu metin dedemin.');
  const yol = 'v2/hikayeler/sikayetEt';
  await servis.cevapla({ path: yol, body: { hata: 1, hataMesaji: 'Sonra deneyin' } });
  await gonder.click();
  await expect(page.getByText('Sonra deneyin')).toBeVisible();
  await expect(aciklama).toHaveValue('Bu metin dedemin.');

  // The written text survives the new start. The reason is chosen again before sending.
  await page.reload();
  await sikayetiAc();
  await page.getByText('Telif hakkı ihlali').click();
  await expect(aciklama).toHaveValue('Bu metin dedemin.');
  await gonder.click();
  await expect(page.getByText('Şikayetiniz alındı. Teşekkür ederiz.')).toBeVisible();
  await expect(aciklama).toBeHidden();
  await expect(page.getByText('Bölümü şikayet et')).toBeHidden();
  // Both numbers come from the link: `x--1` is the story and `pasli-anahtar--1` the chapter. In a
  // query they are strings.
  expect((await servis.istekler(yol)).at(-1)?.query).toMatchObject({ hikayeId: '1', bolumId: '1' });
});

test('a story whose chapters did not arrive says so, and asks for them again', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikayeler' });
  await page.getByRole('button', { name: 'Hikayelerde Ara' }).click();
  await page.getByPlaceholder('Hikayelerde Ara').fill('harita');
  // Set after the search and just before the story is opened, so that the chapters are what fails.
  await servis.cevapla({ path: 'v2/hikayeler/profil', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText(/^2 Bölüm · .+ okunma$/).click();
  await page.getByText('Yeniden Dene').click();
  await expect(page.getByText('İçindekiler')).toBeVisible();
});

test('the adult switch that opens while it is being saved shows what was chosen', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/hikayeler' });
  const ayarlar = page.getByRole('button', { name: 'Hikaye Keşfetme Ayarları' }).first();
  const anahtar = page.getByRole('switch', { name: 'Yetişkin İçeriği' });
  await ayarlar.click();
  // The switch can be used only when its state has been read; before that, `isChecked` could give
  // a value that is not the member's.
  await expect(anahtar).toBeEnabled();
  const once = await anahtar.isChecked();
  await servis.cevapla({ path: 'v2/hikayeler/yetiskinAyarla', hold: true });
  await anahtar.click();
  const bilgi = page.getByText(/^Yetişkin hikayeler, /);
  await menuDisinaBas(page, bilgi);
  await expect(anahtar).toBeHidden();
  await ayarlar.click();
  // While the first change is being saved no second one can be made, so two answers can't overtake
  // each other.
  await expect(anahtar).toBeDisabled();
  await servis.birak();
  await expect(anahtar).toBeEnabled();
  // Compared with the state found at the start, so the test holds whether the switch was on or off
  // before.
  await expect(anahtar).toBeChecked({ checked: !once });

  // What could not be read can't be changed.
  await menuDisinaBas(page, bilgi);
  await expect(anahtar).toBeHidden();
  await servis.cevapla({ path: 'v2/hikayeler/yetiskinCek', status: 500 });
  await ayarlar.click();
  await expect(page.getByText('Bağlantıda bir hata oluştu')).toBeVisible();
  await expect(anahtar).toBeDisabled();
});
