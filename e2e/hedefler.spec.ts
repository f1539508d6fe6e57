/*
 * Tests the yearly reading goal, from setting it to giving it up, and the pictures made from a
 * post or a year's reading. A goal is shown as books read out of books planned, with the share in
 * percent, and the tests follow these figures through the form, the profile and the pages in
 * between. Years are reckoned from today's date, so the sample data must move along with it.
 * Failures and delays are set on the service before the step that meets them.
 */
import { expect, menuDisinaBas, test } from './temel';

test('a member sets a goal for a year, changes it and gives it up', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Yeni gönderi' }).click();
  await page.getByText('Okuma Hedefi', { exact: true }).click();
  // Next year has neither a goal nor books read, so the form is empty and progress starts at 0/24.
  const sene = new Date().getFullYear() + 1;
  await page.getByRole('tab', { name: String(sene) }).click();
  await page.getByText('HEDEFİ KAYDET').click();
  await expect(page.getByText('Kaç kitap okumayı düşünüyorsunuz?')).toBeVisible();
  // The form itself must stop an empty goal. The message is already on the screen, so a request
  // would have been sent by now and there is nothing to poll for.
  expect(await servis.istekler('okumaHedefiKaydet')).toHaveLength(0);
  await page.getByLabel('Hedefiniz').fill('24');
  await page.getByLabel('Mesajınız').fill('Ayda iki kitap');
  await page.getByText('HEDEFİ KAYDET').click();
  await expect(page.getByText('0/24 kitap - %0 tamamlandı')).toBeVisible();

  const menuden = async (oge: string) => {
    await page.getByRole('button', { name: 'Seçenekler', exact: true }).click();
    await page.getByText(oge).click();
  };
  await menuden('Hedefi Düzenle');
  await page.getByLabel('Mesajınız').fill('Ayda iki kitap, yazın üç');
  // Closed without saving: the changed message must still be there when the form is opened again,
  // and is then saved together with the new number.
  await page.getByRole('button', { name: 'Kapat' }).first().click();
  await menuden('Hedefi Düzenle');
  await expect(page.getByLabel('Mesajınız')).toHaveValue('Ayda iki kitap, yazın üç');
  await page.getByLabel('Hedefiniz').fill('30');
  await page.getByText('HEDEFİ GÜNCELLE').click();
  await expect(page.getByText('0/30 kitap - %0 tamamlandı')).toBeVisible();
  await expect(page.getByText('Ayda iki kitap, yazın üç')).toBeVisible();

  await menuden('Hedefi Kaldır');
  await page.getByText('Evet', { exact: true }).click();
  await expect(page.getByText('HEDEFİ KAYDET')).toBeVisible();
});

test("the own profile, open since before, tells of this year's goal and of what is read", async ({
  ac,
  git,
  page,
}) => {
  await ac({ member: 'emily' });
  const profil = page.getByRole('tab', { name: 'Profil' }).last();
  const hedefYok = page.getByText('Okuma hedefini ekle').and(page.locator(':visible'));
  await profil.click();
  await hedefYok.click();
  await page.getByLabel('Hedefiniz').fill('24');
  await page.getByText('HEDEFİ KAYDET').click();
  await expect(page.getByText('HEDEFİ KAYDET')).toBeHidden();
  // The profile was opened before the goal existed and is not loaded anew by the test, so it has
  // to take over the change by itself.
  await profil.click();
  await expect(page.getByText(/okuma hedefi: 0\/24$/)).toBeVisible();
  await expect(hedefYok).toHaveCount(0);

  await git('/kitap/falaka--4');
  await page.getByRole('button', { name: 'Ekle', exact: true }).click();
  await page.getByRole('button', { name: 'Okudum', exact: true }).click();
  // The date row shows that the book has been entered as read. Only then is the sheet closed, and
  // the profile must have gone from 0/24 to 1/24.
  await expect(page.getByText(/^TARİH: /)).toBeVisible();
  await menuDisinaBas(page, page.getByText('Raflarım'));
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await expect(page.getByText(/okuma hedefi: 1\/24$/)).toBeVisible();
});

test('a goal that did not load, or is still being saved, is not taken for none', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const path = 'okuma-hedefleri/sene-detay';
  const hedefYok = page.getByText('HEDEFİ KAYDET');
  const sene = new Date().getFullYear();
  const seneSec = (hangi: number) => page.getByRole('tab', { name: String(hangi) }).click();
  await ac({ member: 'ayse' });
  await servis.cevapla({ path: 'okuma-hedefleri/seneler', status: 500 });
  // Two reads fail, the list of years and the detail of one year. Each has its own retry: the
  // first brings the tabs, the second the goal.
  await servis.cevapla({ path, status: 500 });
  await page.getByRole('button', { name: 'Yeni gönderi' }).click();
  await page.getByText('Okuma Hedefi', { exact: true }).click();
  await page.getByText('Yeniden Dene').click();
  await expect(page.getByRole('tab', { name: String(sene) })).toBeVisible();
  await page.getByText('Yeniden Dene').click();
  await expect(page.getByText('44/50 kitap - %88 tamamlandı')).toBeVisible();

  // Another way to the same form leads back to the same page.
  await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
  await page.getByText('Düzenle', { exact: true }).click();
  await page.getByLabel('Hedefiniz').fill('51');
  await page.getByText('HEDEFİ GÜNCELLE').click();
  await sayfada('HedefGenelBakis');
  // 44 of 50 is 88 percent, and 44 of 51 is 86.27, shown as 86. The number of books read stays the
  // same; only the goal has changed.
  await expect(page.getByText('44/51 kitap - %86 tamamlandı')).toBeVisible();

  await seneSec(sene - 3);
  await page.getByLabel('Hedefiniz').fill('7');
  // Saving takes 1.5 seconds, during which another year is looked at. Back on the first one, the
  // goal of 7 must be shown and not the empty form, which would invite a second entry.
  await servis.cevapla({ path: 'okumaHedefiKaydet', delay: 1500 });
  await hedefYok.click();
  await seneSec(sene - 1);
  await expect(page.getByText('44/30 kitap')).toBeVisible();
  await seneSec(sene - 3);
  await expect(page.getByText('0/7 kitap')).toBeVisible();

  await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
  await page.getByText('Gönderiyi sil').click();
  await page.getByText('Tamam', { exact: true }).click();
  await expect(hedefYok).toBeVisible();
});

test('a post becomes a picture, and the picture a new post', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  // The first read of the post fails, so the picture can be made only after a retry.
  await servis.cevapla({ path: 'gonderi', status: 500 });
  await ac({ member: 'ayse', link: '/gonderi-ekran-al/3003' });
  await page.getByText('Yeniden Dene').click();
  await page.getByRole('button', { name: 'Kare' }).click();
  await expect(page.getByText('The letter', { exact: true })).toBeVisible();
  await page.getByText('İleti paylaş').click();
  await sayfada('ileti-paylas');
  await expect(page.getByRole('button', { name: 'Fotoğrafı kaldır' })).toHaveCount(1);
  // Runs inside the page: takes the address handed to the device's 'goruntu' call, loads it and
  // decodes it to get its real size. Only the two numbers come back to the test.
  const olcu = await page.evaluate(async () => {
    const cagri = window.__device?.cagrilar.find(({ servis }) => servis === 'goruntu');
    const { width, height } = await createImageBitmap(
      await (await fetch(String(cagri?.degerler[0]))).blob(),
    );
    return [width, height];
  });
  expect(olcu[0]).toBe(900);
  // The square is a lower limit: the width is fixed at 900, while the height may be greater.
  expect(olcu[1]).toBeGreaterThanOrEqual(900);
});

test('the picture of the year: refused, asked for again, waited for', async ({
  ac,
  page,
  servis,
}) => {
  const path = 'v2/yillik-okuma-fotosu/istek';
  await ac();
  // The first request is answered as not finished, which brings up the button to try again. Later
  // requests get the service's usual answer.
  await servis.cevapla({ path, body: { bilgi: 1, _sonuc: { isTamam: false } } });
  await ac({ member: 'ayse', link: '/okuma-fotografi/1/2026' });
  await page.getByRole('button', { name: 'Tekrar Dene' }).click();
  await expect(page.getByText('Fotoğrafınız Hazırlanıyor')).toBeVisible();
  await expect(page.getByText('İleti paylaş')).toHaveCount(0);
  await expect(page.getByText('2026 Okuma Fotoğrafı')).toBeVisible();
  await expect(page.getByText('İleti paylaş')).toBeVisible();
  // One request on opening, one by the button, and one which the app sends by itself while the
  // picture is being prepared.
  expect(await servis.istekler(path)).toHaveLength(3);
});
