/*
 * Walks through the pages of books and authors: sections, searches, full names, saved state and
 * what is shown when a reply fails. Most tests open an address directly, act on the page and
 * compare what it shows, or the requests the service recorded. Replies replaced for a test are set
 * before the step that asks for them. Failed connections and unknown books are kept apart, as each
 * has its own message.
 */
import { expect, test } from './temel';

test('a book opens with what is known of it; its sections, filters and search ask for their rows', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/kitap/kurk-mantolu-madonna--19' });
  await sayfada('kitap/[idSeo]');
  await expect(page.getByText('Öne Çıkan İncelemeler')).toBeVisible();
  // Reads the newest request each time it is called, so a poll can repeat it until the page has
  // asked again. Before the first request it gives undefined, which simply does not match yet.
  const son = async () => (await servis.istekler('kitapCek')).at(-1)?.query;
  // The 19 comes from the end of the address, and query values are compared as text.
  expect(await son()).toMatchObject({ id: '19', bolum: 'genel-bakis', q: '' });

  await page.getByRole('tab', { name: 'Alıntılar' }).click();
  await expect.poll(son).toMatchObject({ bolum: 'alintilar', s: 'one-cikanlar' });
  await page.getByPlaceholder('Alıntılarda Ara').fill('dünyanın');
  await expect.poll(son).toMatchObject({ bolum: 'alintilar', q: 'dünyanın' });
  // A search stays behind with its section.
  await page.getByRole('tab', { name: 'İncelemeler' }).click();
  await expect.poll(son).toMatchObject({ bolum: 'incelemeler', q: '' });
  await page.getByText('En Yeniler', { exact: true }).click();
  await expect.poll(son).toMatchObject({ bolum: 'incelemeler', s: 'en-yeniler' });
  await page.getByRole('tab', { name: 'Alıntılar' }).click();
  // The section is opened a second time and must ask with an empty search: "dünyanın" was dropped
  // when its tab was left, from the field as well as from the request.
  await expect.poll(son).toMatchObject({ bolum: 'alintilar', q: '' });
  await expect(page.getByPlaceholder('Alıntılarda Ara')).toHaveValue('');
});

test('who made a book and who published it is read in full', async ({ ac, page, servis }) => {
  const adlar = ['Recaizade Mahmut Ekrem', 'Hüseyin Rahmi Gürpınar', 'Halit Ziya Uşaklıgil'];
  const yazarlar = adlar.map((adi) => ({ adi, seo_adi: adi }));
  const kitap = { id: 4, adi: 'Falaka', seo_adi: 'falaka', yazarGruplari: [{ yazarlar }] };
  const baskiBilgileriArray = { yayinevi: 'Türkiye İş Bankası Kültür Yayınları' };
  const gonderiler = [
    { id: 1, renderTuru: 'kitapHakkinda' },
    { ...kitap, baskiBilgileriArray, renderTuru: 'kitapBaski' },
  ];
  // The replacement must be in place before the page opens. It holds one row about the book and
  // one for an edition, which reuses the book's fields and adds the publisher.
  await servis.cevapla({
    path: 'kitapCek',
    body: { bilgi: 1, kitap, gonderiler, sayfa: 1, toplamSayfa: 1 },
  });
  await ac({ link: '/kitap/falaka--4' });
  for (const ad of [...adlar, baskiBilgileriArray.yayinevi]) {
    // A ratio of 1 asks for the whole box of each name within the screen, not just its beginning.
    await expect(page.getByText(ad)).toBeInViewport({ ratio: 1 });
  }
});

test('a section with few rows begins under its tabs', async ({ ac, page }) => {
  await ac({ member: 'ayse', link: '/kitap/kurk-mantolu-madonna--19' });
  for (const ad of ['İncelemeler', 'Diğer Baskılar']) {
    const sekme = page.getByRole('tab', { name: ad });
    await sekme.click();
    // The top bar ends at 91 points.
    await expect.poll(async () => (await sekme.boundingBox())?.y).toBeLessThan(100);
    // The tab may reach its place and be pushed down again when the rows arrive, so its place is
    // measured once more after a pause.
    await page.waitForTimeout(500);
    expect((await sekme.boundingBox())?.y).toBeLessThan(100);
  }
});

test('a book or an author that did not come is not called missing', async ({
  ac,
  page,
  servis,
  git,
}) => {
  await servis.cevapla({ path: 'kitapCek', status: 503 });
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  // A 503 says nothing about whether the book exists, so the page may offer a retry but must not
  // call the book missing.
  await expect(page.getByText('Kitap bulunamadı')).toHaveCount(0);
  await page.getByText('YENİDEN DENE').click();
  // The test counts on the 503 being spent by the first request; the retry gets the real book.
  await expect(page.getByText('Falaka').first()).toBeVisible();
  await git('/kitap/yok--99999');
  await expect(page.getByText('Kitap bulunamadı').first()).toBeVisible();
  // The way on stands above the tab bar, whatever lies over it.
  const yenidenDene = page.getByText('YENİDEN DENE').last();
  // The measured place is that of the button's box and says nothing of what covers it, hence a
  // limit in points instead of a check for visibility.
  await expect.poll(async () => (await yenidenDene.boundingBox())?.y).toBeLessThan(700);
  await servis.cevapla({ path: 'yazarCekV2', status: 503 });
  await git('/yazar/omer-seyfettin');
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await expect(page.getByText('Yazar bulunamadı')).toHaveCount(0);
});

test('the facts of a book, opened by their address, are its page', async ({ ac, page }) => {
  // The address names a part that opens above the book. Both must be there: the tabs of the page
  // and the button that closes what lies over it.
  await ac({ link: '/kitap/falaka--4/hakkinda' });
  await expect(page.getByRole('tab', { name: 'İncelemeler' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Kapat' }).last()).toBeVisible();
});

test("an author's page that opens at its last section shows where it is", async ({ ac, page }) => {
  await ac({ link: '/yazar/omer-seyfettin/iletiler' });
  // The reply adds tabs for the kinds of works.
  await expect(page.getByRole('tab', { name: 'Kitapları' })).toBeAttached();
  // The tab is measured after the added ones have arrived, since they could push it out of sight.
  await expect(page.getByRole('tab', { name: 'İletiler' })).toBeInViewport({ ratio: 0.9 });
});

test('the service learns which suggestion was taken', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/ne-okusam' });
  await expect(page.getByText('Ne Okusam?').last()).toBeInViewport();
  await page.getByRole('button', { name: 'Ekle', exact: true }).last().click();
  await expect(page.getByText('Raflarım')).toBeVisible();
  await page.getByRole('button', { name: 'Okuyacağım', exact: true }).last().click();
  // The request leaves some time after the press, so it is polled for. A book added from its own
  // page sends "0" in this field.
  await expect.poll(async () => (await servis.istekler('kitapOku'))[0]?.query.neOkusam).toBe('1');
});

test('the menu of a book saves it once its state is known, and takes a refusal back', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/kitap/kurk-mantolu-madonna--19' });
  const menu = page.getByRole('button', { name: 'Sayfa seçenekleri' });
  await menu.click();
  await servis.cevapla({ path: 'kaydet', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText('Kitabı kaydet').click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // The menu must offer saving again after the refusal; had it kept the saved state, the text
  // pressed next would not be there.
  await menu.click();
  await page.getByText('Kitabı kaydet').click();
  await expect(page.getByText('Kitap kaydedildi.')).toBeVisible();
  await menu.click();
  // The words stand twice now, in the notice and in the menu entry, whose label has changed.
  await expect(page.getByText('Kitap kaydedildi.')).toHaveCount(2);
  // The menu has been opened three times by now and its state was asked for once.
  expect(await servis.istekler('kutuphanecilik/kitaplar/menuYetkiler')).toHaveLength(1);
  // It arrives, though its reply is lost.
  await page.route('**/kaydet?*', (giden) => giden.fetch().then(() => giden.abort()), { times: 1 });
  await page.getByText('Kitap kaydedildi.').last().click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  // The service has already removed the book although the page saw an error. The menu must show
  // the service's state, not the one from before the press.
  await menu.click();
  await expect(page.getByText('Kitabı kaydet')).toBeVisible();
});

test("a book's title is read in full on a narrow phone", async ({ ac, page }) => {
  await page.setViewportSize({ width: 360, height: 780 });
  // Text that does not fit has a scroll size larger than its visible box, in width when a line is
  // cut and in height when lines are hidden.
  const kesikMi = (yazi: Element) =>
    yazi.scrollWidth > yazi.clientWidth || yazi.scrollHeight > yazi.clientHeight;
  // In the page's head, and in the top bar of what belongs to it.
  for (const bolum of ['', '/incelemeler']) {
    await ac({ link: `/kitap/kuyruklu-yildiz-altinda-bir-izdivac--18${bolum}` });
    const baslik = page.getByText('Kuyruklu Yıldız Altında Bir İzdivaç', { exact: true }).first();
    await expect(baslik).toBeVisible();
    expect(await baslik.evaluate(kesikMi)).toBe(false);
  }
});
