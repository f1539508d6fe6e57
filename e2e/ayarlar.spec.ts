/*
 * Drives the settings pages in a browser and checks what stays on screen when the service refuses,
 * delays or loses an answer. `ac` opens the app for a member or, without one, for a visitor;
 * `servis` prepares answers and lists the requests that came in, and the pages are used through
 * their visible texts and roles. An answer has to be prepared before the click that asks for it,
 * and a held one waits for `servis.birak()`. Several tests leave a page and come back, because a
 * choice or a draft has to outlive the page it was made on.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

/**
 * Needs a screen that shows the menu button, since the way leads through the drawer. The match is
 * exact because names overlap: 'Hesap' is also the beginning of 'Hesap gizliliği'. `.last()` picks
 * one element where a text occurs more than once; Playwright refuses to click a locator that
 * matches several.
 */
async function bolumAc(page: Page, bolum: string) {
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByText('Ayarlar', { exact: true }).last().click();
  await page.getByText(bolum, { exact: true }).last().click();
}

test('a refused preference goes back alone, also while another is on its way', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await bolumAc(page, 'Akış İçerik Tercihleri');
  const path = 'v2/uyeler/ayarlar/icerikTurleriTercihleri/ayarla';
  // The refusal takes 400 ms, so the second click falls while the first choice is still open. It
  // is spent on one request, and the second choice gets the usual answer.
  await servis.cevapla({ path, body: { hata: 1, hataMesaji: 'Olmadı' }, delay: 400 });
  // Locators are looked up anew at each use, so these two still work after `ac()` has opened the
  // app again for the visitor below.
  const [ilk, ikinci] = [0, 1].map((sira) =>
    page.getByRole('button', { name: 'Daha Az' }).nth(sira),
  );
  await ilk?.click();
  await ikinci?.click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // Two requests mean that the open first choice did not hold the second one back.
  await expect.poll(async () => (await servis.istekler(path)).length).toBe(2);
  const zemin = (oge: typeof ilk) => oge?.evaluate((e) => getComputedStyle(e).backgroundColor);
  // The first choice was refused and the second accepted, so their colours have to differ. Equal
  // colours would mean that both went back or that both stayed. It is polled because the first one
  // may still be changing when the message appears.
  await expect.poll(async () => (await zemin(ilk)) === (await zemin(ikinci))).toBe(false);

  // A visitor has none.
  await ac();
  await bolumAc(page, 'Akış İçerik Tercihleri');
  await ilk?.click();
  await expect(page.getByText('Devam edebilmek için giriş yapmanız gerekmektedir.')).toBeVisible();
});

test('settings that did not arrive are asked for again, and a refused answer goes back', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  const tercihler = 'v2/uyeler/ayarlar/icerikTurleriTercihleri/liste';
  // One failure is prepared, so the click on 'Yeniden Dene' already gets the real list.
  await servis.cevapla({ path: tercihler, status: 503 });
  await bolumAc(page, 'Akış İçerik Tercihleri');
  await page.getByRole('button', { name: 'Yeniden Dene' }).click();
  await expect(page.getByRole('button', { name: 'Daha Az' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();

  await servis.cevapla({ path: 'gizlilikAyarlari', status: 503 });
  await page.getByText('Gizlilik ayarları', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Yeniden Dene' }).click();
  // Found by the text it shows at the time of use. If the refused change were kept, the button
  // would read 'Hiç kimse' instead.
  const cevap = page.getByRole('button', { name: 'Herkes', exact: true }).first();
  await servis.cevapla({ path: 'uyeAyarDegistir', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await cevap.click();
  await page.getByText('Hiç kimse', { exact: true }).last().click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(cevap).toBeVisible();

  // The page that opens meanwhile hears of a slow answer too.
  await servis.cevapla({ path: 'uyeAyarDegistir', hold: true });
  await cevap.click();
  await page.getByText('Hiç kimse', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await page.getByText('Gizlilik ayarları', { exact: true }).last().click();
  // While the answer is held the reopened page still offers 'Herkes'. The new value is expected
  // only after the release, although the page that sent it has been closed by then.
  await expect(cevap).toBeVisible();
  await servis.birak();
  await expect(page.getByRole('button', { name: 'Hiç kimse', exact: true })).toBeVisible();
});

test('a choice on its way shows on the page that opens meanwhile, and stays', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  const bolumeGec = (bolum: string) => page.getByText(bolum, { exact: true }).last().click();
  const geri = page.getByRole('button', { name: 'Geri', exact: true }).last();
  const tercihler = 'v2/uyeler/ayarlar/icerikTurleriTercihleri';
  // Asks the service directly, with the session of the same member, before anything is changed.
  // This keeps a real copy of the old list, which is played back further down as a late answer.
  const oncekiler = await fetch(`${servis.adres}/${tercihler}/liste`, {
    headers: { 'Q-OTURUM-KODU': 'ornek-ayse', 'Api-V2': '1' },
  });
  await bolumAc(page, 'Akış İçerik Tercihleri');
  await servis.cevapla({ path: `${tercihler}/ayarla`, hold: true });
  const dahaAz = page.getByRole('button', { name: 'Daha Az' }).first();
  const zemin = () => dahaAz.evaluate((oge) => getComputedStyle(oge).backgroundColor);
  await dahaAz.click();
  await expect(dahaAz).toBeDisabled();
  // The colour of the chosen state, read while the answer is still held. It is the measure for the
  // comparison at the end of this part.
  const secili = await zemin();
  await geri.click();
  await bolumeGec('Akış İçerik Tercihleri');
  // The page has been opened anew, so a button that is still disabled shows that the open choice
  // is kept outside the page.
  await expect(dahaAz).toBeDisabled();
  await geri.click();
  // Answered before the service had heard of the choice, and here after it was agreed to.
  const path = `${tercihler}/liste`;
  const sorulanlar = async () => (await servis.istekler(path)).length;
  // The list has been asked for before, so the test counts from here: with 2 earlier requests it
  // waits for the third.
  const once = await sorulanlar();
  await servis.cevapla({ path, delay: 1000, body: await oncekiler.json() });
  await bolumeGec('Akış İçerik Tercihleri');
  // The order matters. The old list must have been asked for before the choice is released, and
  // its delay of one second lets the agreement overtake it. Released earlier, the list would not
  // be out of date in the way this test needs.
  await expect.poll(sorulanlar).toBe(once + 1);
  await servis.birak();
  await expect(dahaAz).toBeEnabled();
  // Another colour here would mean that the old list had replaced the choice.
  expect(await zemin()).toBe(secili);
  await geri.click();

  await bolumeGec('Hesap gizliliği');
  await servis.cevapla({ path: 'v2/uyeler/ayarlar/gizliHesapAyarla', hold: true });
  const anahtar = page.getByRole('switch').last();
  await page.getByText('Gizli Hesap', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Tamam' }).last().click();
  // The switch is on while the service has not answered yet: the page shows the wish first and
  // waits afterwards.
  await expect(anahtar).toBeChecked();
  await geri.click();
  await bolumeGec('Hesap gizliliği');
  await expect(anahtar).toBeChecked();
  await servis.birak();
  // The switch becomes usable when the answer is in, so the check after this one looks at the
  // final state and not at the one shown in advance.
  await expect(anahtar).toBeEnabled();
  await expect(anahtar).toBeChecked();
});

test('a new address survives a failed request, and is taken with its code', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await bolumAc(page, 'Hesap');
  await page.getByText('Değiştir', { exact: true }).click();
  const adres = page.getByRole('textbox', { name: 'Yeni adresiniz' });
  await adres.fill('yeni@example.com');
  await page.getByRole('textbox', { name: 'Şifreniz' }).fill('lirevo');
  // Waits until the address has been checked, so that the sending is the only step that can fail
  // next.
  await expect(page.getByText("'yeni@example.com' uygun.")).toBeVisible();
  await servis.cevapla({ path: 'epostaDuzenle', status: 503 });
  const gonder = page.getByRole('button', { name: 'GÖNDER', exact: true });
  await gonder.click();
  // The field holds the address before the click as well. Without this wait the next check could
  // pass before the request had even gone out.
  await expect.poll(async () => (await servis.istekler('epostaDuzenle')).length).toBe(1);
  await expect(adres).toHaveValue('yeni@example.com');
  await expect(gonder).toBeEnabled();
  await gonder.click();
  const kod = page.getByRole('textbox', { name: 'Onay kodu' });
  await expect(kod).toBeVisible();
  // A phone may end the app while its member looks for the mail.
  await page.reload();
  await bolumAc(page, 'Hesap');
  await page.getByText('Değiştir', { exact: true }).click();
  // After the reload the form comes back with the address and, as the next line needs, with the
  // field for the code, so no second mail has to be asked for.
  await expect(adres).toHaveValue('yeni@example.com');
  await kod.fill('123456');
  await page.getByRole('button', { name: 'ONAYLA' }).click();
  await expect(page.getByText('yeni@example.com').last()).toBeVisible();
});

test('what is changed of an account shows there at once, also when its answer was lost', async ({
  ac,
  page,
}) => {
  // Lets the request reach the service and drops only the answer. The change is made there while
  // the app sees a broken connection. With `times: 1` the next request to the same address passes
  // untouched.
  const cevabiKaybet = (yol: RegExp) =>
    page.route(yol, (istek) => istek.fetch().then(() => istek.abort()), { times: 1 });
  const geri = () => page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  const sekme = (name: string) => page.getByRole('tab', { name }).click();
  await ac({ member: 'ayse' });
  // Opens the profile under the old name first, so that the end of the test can see whether a page
  // that is already there takes over the new one.
  await sekme('Profil');
  await expect(page.getByRole('button', { name: '@ayse', exact: true })).toBeVisible();
  await sekme('Akış');
  await bolumAc(page, 'Hesap');
  await page.getByPlaceholder('Kullanıcı adınız').fill('aysecik');
  await expect(page.getByText("'aysecik' uygun.")).toBeVisible();
  await page.getByRole('button', { name: 'KULLANICI ADINI GÜNCELLE' }).click();
  await expect(page.getByText('Kullanıcı adınız güncellendi.')).toBeVisible();
  await geri();
  await page.getByText('Hesap', { exact: true }).last().click();
  await expect(page.getByPlaceholder('Kullanıcı adınız')).toHaveValue('aysecik');

  await page.getByText('Değiştir', { exact: true }).click();
  await page.getByRole('textbox', { name: 'Yeni adresiniz' }).fill('yeni@example.com');
  await page.getByRole('textbox', { name: 'Şifreniz' }).fill('lirevo');
  await expect(page.getByText("'yeni@example.com' uygun.")).toBeVisible();
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  await page.getByRole('textbox', { name: 'Onay kodu' }).fill('123456');
  await cevabiKaybet(/yeniEpostaOnayla/);
  await page.getByRole('button', { name: 'ONAYLA' }).click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await geri();
  // The app was told of an error, yet the account page has to show the address that the service
  // has in fact stored.
  await expect(page.getByText('yeni@example.com')).toBeVisible();
  await geri();

  await page.getByText('Şifre', { exact: true }).last().click();
  const sifreler = page.locator('input[type=password]');
  // The fields in order: the present password, the new one, and the new one repeated.
  for (const [sira, sifre] of ['lirevo', 'kitaplar', 'kitaplar'].entries()) {
    await sifreler.nth(sira).fill(sifre);
  }
  const guncelle = page.getByRole('button', { name: 'GÜNCELLE', exact: true });
  await cevabiKaybet(/sifreDegistir/);
  await guncelle.click();
  await expect(page.getByText('eskisi kabul edilmezse yenisini deneyin')).toBeVisible();
  // The service already has the new password, so it now counts as the present one. The other two
  // fields are not filled again: they must still hold 'kitaplar' from the first try.
  await sifreler.first().fill('kitaplar');
  await guncelle.click();
  await expect(page.getByText('Şifreniz başarıyla güncellendi.')).toBeVisible();
  await expect(sifreler.first()).toHaveValue('');

  // The profile was open all the while, and leads to its own shelves.
  await sekme('Profil');
  await expect(page.getByRole('button', { name: '@aysecik', exact: true })).toBeVisible();
  await page.getByRole('button', { name: '64 Kitap' }).click();
  await expect(page.getByText('Okudukları').last()).toBeVisible();
});

test('a message to the staff is checked, and thanked for', async ({ ac, page, servis }) => {
  await ac();
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByText('Daha Fazla', { exact: true }).click();
  await page.getByText('Sorun Bildir', { exact: true }).click();
  const gonder = page.getByRole('button', { name: 'GÖNDER', exact: true });
  await page.getByRole('textbox', { name: 'Mesajınız' }).fill('Uygulama açılmıyor');
  await gonder.click();
  await expect(page.getByText('Adınızı yazın.')).toBeVisible();
  await page.getByRole('textbox', { name: 'Adınız' }).fill('Deniz');
  await page.getByRole('textbox', { name: 'E-postanız' }).fill('deniz@example.com');
  await gonder.click();
  await expect(page.getByText('Geri bildiriminiz için teşekkürler')).toBeVisible();
  // The default keeps the destructuring from failing when no request was recorded; the comparison
  // below then fails with a readable difference. A body is a list of name and value pairs.
  const [{ body } = { body: [] }] = await servis.istekler('iletisim');
  expect(Object.fromEntries(body)).toMatchObject({ adi: 'Deniz', konu: 'Sorun bildirimi' });
});

test('answers about the app outlive a refusal and a new start, and are sent once', async ({
  ac,
  page,
  servis,
}) => {
  const yol = 'v2/genel/geriBildirimler/ekle';
  // The double click stands for an impatient finger: the second click must not send the answers
  // again.
  const gonder = async () => {
    await page.getByRole('button', { name: '8', exact: true }).click();
    await page.getByRole('button', { name: 'Gönder', exact: true }).dblclick();
  };
  await ac({ member: 'ayse', link: '/geri-bildirim' });
  const cevap = page.getByPlaceholder('İsteğe bağlı').first();
  await cevap.fill('Rafları çok sevdim.');
  // The 300 ms keep the first request open while the second click of the pair arrives.
  await servis.cevapla({ path: yol, delay: 300, body: { hata: 1, hataMesaji: 'Olmadı' } });
  await gonder();
  await expect(page.getByText('Olmadı')).toHaveCount(1);
  await page.reload();
  await expect(cevap).toHaveValue('Rafları çok sevdim.');
  await gonder();
  await expect(cevap).toBeHidden();
  const gidenler = await servis.istekler(yol);
  // Two double clicks are four clicks, but only two requests may exist: the refused one and the
  // accepted one.
  expect(gidenler).toHaveLength(2);
  expect(Object.fromEntries(gidenler[1]?.body ?? []).mesaj).toContain('Rafları çok sevdim.');
  // Once accepted, the draft has to be gone from the storage too, which only a new start can show.
  await page.reload();
  await expect(cevap).toHaveValue('');
});
