/*
 * Walks through following and being followed: removing followers, letting go of readers and books,
 * and reading channels. Each journey changes something in one place and then looks at another that
 * was already open, such as a list under a profile or a page in another tab, to see that both
 * agree. Counts are read from the screen first and compared with themselves afterwards, and the
 * service's request log shows whether a list was read again.
 */
import { expect, test } from './temel';

test('a follower is removed from the list, and the others stay where they are', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/ayse/takipcileri' });
  const cikar = page.getByRole('button', { name: 'Takipçiyi çıkar' });
  await expect(page.getByText('@nigar')).toBeInViewport();
  // Taken before the first removal, as the later checks are relative to it: one less after the
  // list, two less after the profile.
  const sayi = await cikar.count();
  await cikar.first().click();
  await page.getByRole('button', { name: 'Evet' }).click();
  await expect(page.getByText('@kitap_kurdu_uzun_bir_ad')).toHaveCount(0);
  await expect(page.getByText('@nigar')).toBeInViewport();
  await expect(cikar).toHaveCount(sayi - 1);
  // Still the one request that filled the list: the row went without a second reading, which is
  // why the others could keep their place.
  expect(await servis.istekler('okurListe')).toHaveLength(1);

  // The same from the follower's own page, with the list below it.
  await page.getByText('@nigar').click();
  await page.getByRole('button', { name: 'Profil seçenekleri' }).click();
  await page.getByText('Takipçiyi çıkar', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Evet' }).click();
  // The removal has to show here before the way back, or the list below would be counted too
  // early.
  await expect(page.getByText('Seni takip ediyor', { exact: true })).toHaveCount(0);
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await expect(cikar).toHaveCount(sayi - 2);

  await page.getByRole('tab', { name: 'Takip Edilen' }).click();
  await page.getByRole('button', { name: 'Geri Takip Etmeyenler' }).click();
  await expect(page.getByText('@mehmet').last()).toBeInViewport();
});

test('the own profile, open since before, tells how many readers its member follows now', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('tab', { name: 'Profil' }).last().click();
  const sayi = page.getByRole('button', { name: /Takip edilen$/ }).last();
  // parseInt stops at the first character that is no digit, so '12 Takip edilen' gives 12.
  const once = Number.parseInt(await sayi.innerText(), 10);
  await sayi.click();
  await page.getByRole('button', { name: 'Takiptesin' }).first().click();
  await page.getByRole('button', { name: 'Evet' }).click();
  // A trial click waits until the button could be pressed but doesn't press it. So the unfollowing
  // has taken effect before the page is left, and nobody is followed again.
  await page.getByRole('button', { name: 'Takip Et', exact: true }).first().click({ trial: true });
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  // The \D ends the number: with 12 before, '11 Takip edilen' matches, while '110 Takip edilen'
  // does not.
  await expect(sayi).toHaveText(new RegExp(`^${once - 1}\\D`));
});

test("another reader's followers are theirs", async ({ ac, page }) => {
  await ac({ member: 'ayse', link: '/mehmet/takipcileri' });
  await expect(page.getByRole('button', { name: 'Takip Et' }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Takipçiyi çıkar' })).toHaveCount(0);
});

test('who chooses channels sees what is new in each, and where it begins', async ({
  ac,
  page,
  sayfada,
  kaydirarakBul,
}) => {
  await ac({ member: 'nigar', link: '/takipler' });
  await page.getByRole('button', { name: 'Seç', exact: true }).click();
  await page.getByText('Kanal', { exact: true }).click();
  // The channel list has to be there before its filter is pressed.
  await expect(page.getByRole('button', { name: 'Hepsi', exact: true })).toBeVisible();
  // The drawer has a button of that name too.
  await page.getByRole('button', { name: 'Kitaplar', exact: true }).last().click();
  const kanal = page.getByRole('button', { name: /^Kürk Mantolu Madonna/ });
  // The number of new posts is part of the channel's own button; the same 2 is looked for below
  // the line, and must be gone after the visit.
  await expect(kanal).toContainText('2');
  await expect(page.getByText('Kitap Önerileri', { exact: true })).toBeHidden();

  await kanal.click();
  await sayfada('takipler/[id]');
  const cizgi = page.getByText('Yeni Gönderiler');
  // The negative step turns the wheel upwards, towards what stands above the place where the
  // channel opened.
  await kaydirarakBul(cizgi, -300);
  // Below the line stand the two new posts, not the one that was seen last.
  const { y = Number.NaN } = (await cizgi.boundingBox()) ?? {};
  const menuler = page.getByRole('button', { name: 'Gönderi Seçenekleri' });
  // Both measures count from the top of the viewport. With the line at 300 and menus at 120, 360
  // and 700, two posts lie below it. Should the line have no box, `y` is NaN, no menu compares as
  // greater, and the check fails instead of passing by chance.
  const yerler = await menuler.evaluateAll((liste) =>
    liste.map((menu) => menu.getBoundingClientRect().y),
  );
  expect(yerler.filter((yer) => yer > y)).toHaveLength(2);
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await sayfada('akis');
  await expect(kanal).not.toContainText('2');
});

test('a channel opens again with what it showed, also when it cannot be read anew', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet', link: '/takipler' });
  const kanal = page.getByRole('button', { name: /^Emily Carter/ });
  const yeniden = page.getByRole('button', { name: 'YENİDEN DENE' });
  // The first opening fails with nothing to show yet, so the post can only come from the retry.
  await servis.cevapla({ path: 'v2/takipler/detay', status: 503 });
  await kanal.click();
  await yeniden.click();
  const gonderi = page.getByText('Everyone talks about the letter', { exact: false }).last();
  await expect(gonderi).toBeInViewport();
  // The name of the button holds both the state and the count, so a like turns 109 into 110 and
  // changes the words as well.
  await page.getByRole('button', { name: 'Beğen (Beğeni sayısı: 109)' }).click();
  await page.getByRole('button', { name: 'Tamam' }).click();
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await servis.cevapla({ path: 'v2/takipler/detay', status: 503 });
  await kanal.click();
  // The failed reading is admitted and the earlier posts stay, both in view together. The like
  // given before leaving must be among what was kept.
  await expect(yeniden).toBeInViewport();
  await expect(gonderi).toBeInViewport();
  const begeni = page.getByRole('button', { name: 'Beğenmekten Vazgeç (Beğeni sayısı: 110)' });
  await expect(begeni.last()).toBeInViewport();
  await yeniden.click();
  await expect(yeniden).toBeHidden();
});

test('a book is followed from the search, and let go of in the list', async ({
  ac,
  git,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByText('Ayarlar', { exact: true }).last().click();
  await page.getByText('Takip ettiğim kitaplar').click();
  const arama = page.getByRole('textbox', { name: 'Kitaplarda Ara' });
  // Added again, it stays.
  for (const _ of ['yeni', 'eski']) {
    // The first round adds the book, the second picks the same one while it is already in the
    // list.
    await page.getByRole('button', { name: 'Ekle', exact: true }).click();
    await arama.fill('Kaşağı');
    await page.getByText('Kaşağı', { exact: true }).last().click();
    // The search must have closed first, or its own result would pass for the row in the list.
    await expect(arama).toHaveCount(0);
    await expect(page.getByText('Kaşağı', { exact: true }).last()).toBeInViewport();
  }
  const birak = page.getByRole('button', { name: 'Takip ediliyor' });
  // Outer divs come before inner ones in the document, so `last` gives the innermost one holding
  // both the button and the title. It matches only while the book is followed, since the button's
  // name is part of the condition.
  const satir = page.locator('div', { has: birak }).filter({ hasText: 'Kaşağı' }).last();
  await satir.getByRole('button', { name: 'Takip ediliyor' }).click();
  await page.getByRole('button', { name: 'Takip et', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Takip et', exact: true })).toHaveCount(0);
  const istekler = await servis.istekler('v2/uyeler/icerikler/takipler/ekle');
  // Three requests with the same icerikId leave one entry in the set; a request for another book
  // would make it two.
  expect(new Set(istekler.map(({ query }) => query.icerikId)).size).toBe(1);
  expect(istekler).toHaveLength(3);

  // The list and the book's own page agree, whichever is pressed.
  const sekme = (name: string) => page.getByRole('tab', { name }).last().click();
  await sekme('Kitaplığım');
  // The book opens under another tab, so the list stays as it was under the first and can be
  // compared without being opened again.
  await git('/kitap/kasagi--1');
  await expect(page.getByRole('button', { name: 'Takiptesin' })).toBeVisible();
  await sekme('Akış');
  await satir.getByRole('button', { name: 'Takip ediliyor' }).click();
  await sekme('Kitaplığım');
  await page.getByRole('button', { name: 'Takip Et', exact: true }).click();
  await sekme('Akış');
  // The row is found by its 'Takip ediliyor' button, so seeing it again means that the list has
  // learned of the press on the book's page.
  await expect(satir).toBeVisible();
});
