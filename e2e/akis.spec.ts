/*
 * Checks the feed and the notifications in a browser, against a service that the tests steer. The
 * app is opened by ac, while servis sets, holds and releases answers and lists the requests that
 * came in. A held answer keeps the app between asking and knowing, so that a test can act in that
 * gap. Answers and waits have to be set up before the tap that sets them off.
 */
import { expect, test } from './temel';

test('the feed follows the setting for books, also from the first request of the next start and sign-in', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  const sorgular = async () => (await servis.istekler('akis')).map(({ query }) => query);
  // The first read has to be in before the setting changes, or the two could not be told apart.
  await expect.poll(sorgular).toHaveLength(1);

  // Held, so that the choice stays unsaved long enough to look at the menu.
  await servis.cevapla({ path: 'v2/uyeler/ayarlar/akisKitapAyarla', hold: true });
  await page.getByRole('tab', { name: 'Size Özel' }).click();
  await page.getByText('Kitap Dışı', { exact: true }).click();
  // Until it is kept no other choice is taken, and then forgotten.
  await page.getByRole('tab', { name: 'Size Özel' }).click();
  await expect(page.getByRole('button', { name: 'Önce Kitaplar' })).toBeDisabled();
  await servis.birak();
  await expect.poll(sorgular).toHaveLength(2);
  // The number of requests has to agree, but a query needs only the fields named here: kitapAyari
  // goes from 0 to 3, and the feed is read from page 1.
  expect(await sorgular()).toMatchObject([{ kitapAyari: '0' }, { kitapAyari: '3', sayfa: '1' }]);

  await page.reload();
  await expect(page.getByText('@ayse').first()).toBeAttached();
  // The empty objects stand for the two requests checked above. A single new one with 3 shows that
  // the start did not ask with 0 first and then correct itself.
  expect(await sorgular()).toMatchObject([{}, {}, { kitapAyari: '3', sayfa: '1' }]);

  for (const kadi of ['emily', 'ayse']) {
    // A long press of 900 ms on the tab, after which the other account can be tapped by its name.
    await page.getByRole('tab', { name: 'Profil' }).click({ delay: 900 });
    await page.getByText(kadi, { exact: true }).last().click();
    await expect(page.getByText(`@${kadi}`).first()).toBeAttached();
  }
  // The second account asks with 0 and the first with its 3 again, so the choice belongs to the
  // account.
  expect((await sorgular()).slice(3)).toMatchObject([{ kitapAyari: '0' }, { kitapAyari: '3' }]);
});

test('a post that does not interest gives way, and comes back', async ({ ac, page, servis }) => {
  const headers = { 'Q-OTURUM-KODU': 'ornek-ayse' };
  await ac();
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=4`, { headers })).json();
  await servis.ilkSatirlar([{ ...gonderi, yer: 'akis', ilgiKutucugu: 1 }]);
  await ac({ member: 'ayse' });
  await servis.cevapla({
    path: 'gonderi_gizle',
    body: { bilgi: 1, _sonuc: { gonderi: { id: gonderi.id, oneriGizle: 1 } } },
  });
  await page.getByText('İlgimi çekmiyor').click();
  const gizlendi = page.getByText('Bu gönderi akışınızda gizlendi', { exact: false });
  await expect(gizlendi).toBeVisible();
  // What the service has refused is not promised.
  const olmadi = { hata: 1, hataMesaji: 'Olmadı' };
  await servis.cevapla({ path: 'v2/oneriler/uyeDahaAzGoster', body: olmadi });
  await page.getByText(/isimli okurdan daha az gönderi göster$/).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // After the refusal the post is still hidden and can still be brought back.
  await expect(gizlendi).toBeVisible();
  await page.getByText('Geri Al').click();
  const soru = page.getByText('Bu gönderi ilginizi çekiyor mu?');
  await expect(soru).toBeVisible();

  // A feed that is read before the service has heard of it does not open the box again.
  await servis.sifirla();
  // The 77 marks this copy of the post, so that the wait below can tell a feed read anew from the
  // one on the screen.
  await servis.ilkSatirlar([
    { ...gonderi, yer: 'akis', ilgiKutucugu: 1, begeniSayisi: 77, arti1Sayisi: 0 },
  ]);
  await servis.cevapla({ path: 'v2/gonderiler/diger/ilgiKutucuguGizle', hold: true });
  await page.getByRole('button', { name: 'Kapat', exact: true }).first().click();
  await expect(soru).toHaveCount(0);
  // Pulls the list down by 250 points in eight steps, as a finger would, to have it read again.
  await page.mouse.move(380, 250);
  await page.mouse.down();
  await page.mouse.move(380, 500, { steps: 8 });
  await page.mouse.up();
  // Has to come before the last check, which the old feed would pass at once.
  await expect(page.getByRole('button', { name: /sayısı: 77/ })).toBeVisible();
  await expect(soru).toHaveCount(0);
});

test('notifications are filtered, and a tapped one opens what it is about', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/bildirimler' });
  await page.getByText('Yorumlar', { exact: true }).click();
  // The exact list shows one request for each choice, the first without a filter.
  await expect
    .poll(async () => (await servis.istekler('bildirimler')).map(({ query }) => query.filtre))
    .toEqual(['', 'yorumlar']);
  await page.getByText('Tümü', { exact: true }).click();
  await expect(page.getByText('Yeni takipçiler')).toBeVisible();

  await page.evaluate(() => window.__device?.bildirim?.({ bildirimId: 5001 }));
  await sayfada('gonderi/[id]');
});

test('the list of new followers promises no notifications that it does not bring', async ({
  ac,
  page,
}) => {
  // The count is read anew once the list is there.
  const sayildi = page
    .waitForResponse(/bildirimler\?/)
    .then(() => page.waitForRequest(/uye-bilgileri/))
    .then((istek) => istek.response());
  // The wait above is set up first, since its requests go out while the page opens.
  await ac({ member: 'ayse', link: '/bildirimler/takipler' });
  await sayildi;
  // That nothing appears cannot be waited for, so the page gets half a second to draw the count.
  await page.waitForTimeout(500);
  await expect(page.getByText('Yeni Takipçiler')).toBeVisible();
  await expect(page.getByText(/yeni bildirim$/)).toHaveCount(0);

  // Who has been answered doesn't ask again.
  const onayla = page.getByRole('button', { name: 'Onayla', exact: true });
  // Reading a count does not wait, so this relies on the list being there by now.
  const sayi = await onayla.count();
  await onayla.first().click();
  await expect(onayla).toHaveCount(sayi - 1);
  // Without the reload, only the list already on the screen would be checked.
  await page.reload();
  await expect(onayla).toHaveCount(sayi - 1);
});

test('a tapped notification that comes late opens nothing over what the reader has gone on to', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  const dokun = (bildirimId: number, konusmaId?: number) =>
    page.evaluate((veri) => window.__device?.bildirim?.(veri), { bildirimId, konusmaId });
  // The tap goes through an optional call, which would do nothing, unnoticed, while the hook is
  // not there.
  await page.waitForFunction(() => window.__device?.bildirim);
  await dokun(5001, 1);
  await sayfada('gonderi/[id]');

  // Holds the second notification between its tap and its opening, which gives the reader time to
  // leave.
  await servis.cevapla({ path: 'bildirimGoruldu', hold: true });
  await dokun(5001);
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await sayfada('mesajlar');
  // Asked for as soon as the notification has opened, if it does.
  const sonrasi = page.waitForRequest(/uye-bilgileri/);
  // Released only once the reader has gone back and the next request is being watched for; sooner,
  // that request could be missed.
  await servis.birak();
  await sonrasi;
  // The same page as before the release: the late answer has opened nothing over it.
  await sayfada('mesajlar');
});
