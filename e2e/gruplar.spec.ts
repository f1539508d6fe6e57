/*
 * Follows message groups from founding to leaving, with the trouble that can come between: lost
 * replies, refusals, and changes made by others. Most steps go through the pages, while
 * `grupUyesi` changes the members without the app knowing. Held replies and intercepted requests
 * fix the order of events, so that the tests can look at the moment between a press and its
 * answer.
 */
import type { Route } from '@playwright/test';
import { expect, menuDisinaBas, type Servis, test } from './temel';

/**
 * Calls the service directly in the name of 'ayse', so an app that is open as someone else has to
 * find out by itself. The group is fixed to 803, the thread which the last test opens.
 */
const grupUyesi = (servis: Servis, islem: string, uyeId: number) =>
  fetch(
    `${servis.adres}/v2/mesajlar/gruplar/uyeIslemleri?grupId=803&islem=${islem}&uyeId=${uyeId}`,
    {
      headers: { 'q-oturum-kodu': 'ornek-ayse' },
    },
  );

test('a group is begun, its members are seen, and it gets another name', async ({
  ac,
  kaydirarakBul,
  page,
  sayfada,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar' });
  await page.getByRole('button', { name: 'Yeni Mesaj Gönder' }).last().click();
  await page.getByText('Yeni Grup', { exact: true }).last().click();
  await sayfada('mesajlar/yeni-grup');
  await page.getByPlaceholder('Grubunuza bir isim verin').fill('Cumartesi okurları');
  const gonder = page.getByRole('button', { name: 'Gönder', exact: true });
  // A group without members is stopped by the form, and the name already typed is kept for the
  // next attempt.
  await gonder.click();
  await expect(page.getByText('Lütfen Üyeler alanını doldurunuz.')).toBeVisible();
  await page.getByText('Ekle', { exact: true }).last().click();
  await page
    .getByRole('button', { name: /Mehmet Kaya @mehmet/ })
    .last()
    .click();
  // This request never reaches the service, but the app can't tell that from a lost answer. It
  // therefore says that the group may have been founded, and the next press founds it.
  await page.route(/gruplar\/yeni/, (yol) => yol.abort(), { times: 1 });
  await gonder.click();
  await expect(page.getByText(/Grubunuz kurulmuş olabilir/)).toBeVisible();
  await gonder.click();
  await sayfada('mesajlar/[id]');
  await page.getByText('Cumartesi okurları').last().click();
  await sayfada('mesajlar/[id]/bilgiler');
  const duzenle = page.getByRole('button', { name: 'Düzenle', exact: true }).last();
  const ad = page.getByRole('textbox', { name: 'Grup adı' });
  await duzenle.click();
  await expect(ad).toHaveValue('Cumartesi okurları');
  await ad.fill('Pazar okurları');
  // What was typed outlives a sheet that was closed by mistake.
  await menuDisinaBas(page, ad);
  await expect(ad).toBeHidden();
  await duzenle.click();
  await expect(ad).toHaveValue('Pazar okurları');
  // Forty times 31 characters make 1240, enough to push the end of the page down, so the entry for
  // leaving has to be scrolled to further on.
  await page
    .getByRole('textbox', { name: 'Açıklama' })
    .fill('Her pazar bir kitap konuşuruz. '.repeat(40));
  const davet = page.getByRole('switch');
  await davet.click();
  await servis.cevapla({ path: 'v2/mesajlar/gruplar/duzenle', hold: true });
  await page.getByRole('button', { name: 'Kaydet', exact: true }).click();
  // What is being saved can't be changed: the reply would take the change back.
  await expect(davet).toBeDisabled();
  await servis.birak();
  await expect(ad).toBeHidden();
  await expect(page.getByText('Pazar okurları').last()).toBeVisible();
  await kaydirarakBul(page.getByText('Gruptan Çık', { exact: true }).last());
  await page.getByText('Üyeler', { exact: true }).last().click();
  await expect(page.getByText('@mehmet').last()).toBeVisible();
  // The first is still on its way out when the second is added.
  const ikincidenSonra = async (yol: Route) => {
    await page.waitForRequest(/uyeIslemleri/);
    await yol.continue();
  };
  await page.route(/uyeIslemleri/, ikincidenSonra, { times: 1 });
  for (const okur of [/Emily Carter/, /Rauf Quliyev/]) {
    await page.getByRole('button', { name: 'Ekle', exact: true }).last().click();
    await page.getByRole('button', { name: okur }).last().click();
  }
  // One button for each member but oneself: the one chosen at the founding and the two just added.
  await expect(page.getByRole('button', { name: 'Daha Fazla' })).toHaveCount(3);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Mehmet Kaya, Emily Carter, Rauf Quliyev, Sen').last()).toBeVisible();

  // Whoever leaves the page at once finds it without the member who was put out.
  const uyeler = page.getByText('Üyeler', { exact: true }).last();
  await uyeler.click();
  await page.getByRole('button', { name: 'Daha Fazla' }).last().click();
  await page.getByText('Gruptan Çıkar', { exact: true }).last().click();
  // The reply is held while the page is left and entered again. The member still stands there
  // until it comes, and the newly opened page must then drop the row although another visit asked
  // for it.
  await servis.cevapla({ path: 'v2/mesajlar/gruplar/uyeIslemleri', hold: true });
  await page.getByRole('button', { name: 'Tamam', exact: true }).click();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await uyeler.click();
  const rauf = page.getByText('@rauf').locator('visible=true');
  await expect(rauf).toBeVisible();
  await servis.birak();
  await expect(rauf).toHaveCount(0);
});

test('whoever leaves a group stands in the list, where it is again if that was refused', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar' });
  const grup = page.getByText('Perşembe Okurları').locator('visible=true');
  await grup.click();
  await sayfada('mesajlar/[id]');
  await grup.last().click();
  await sayfada('mesajlar/[id]/bilgiler');
  await servis.cevapla({ path: 'mesajSil', hold: true, body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText('Gruptan Çık', { exact: true }).last().click();
  await page.getByText('Evet', { exact: true }).click();
  // Another conversation has to be in sight first. While the pages change, the group could be
  // missing simply because the list isn't there yet.
  await expect(page.getByText('Emily Carter').locator('visible=true').first()).toBeVisible();
  await expect(grup).toHaveCount(0);
  await servis.birak();
  await expect(grup).toBeVisible();

  // Left, though the reply was lost.
  await page.route(/mesajSil/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  // A long press in the list opens the group's menu, so this time it is left without opening the
  // thread.
  await grup.click({ delay: 900 });
  await page.getByText('Gruptan Çık', { exact: true }).last().click();
  await page.getByText('Evet', { exact: true }).click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  // The app reports a failed connection, but the service has carried out the request, so the group
  // must not come back as it did after the refusal.
  await expect(grup).toHaveCount(0);
});

test('whoever was removed from a group hears of it, and is back once added again', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet', link: '/mesajlar/803' });
  const alan = page.getByPlaceholder('Mesaj yaz...');
  await alan.fill('Ben de geliyorum');
  await grupUyesi(servis, 'cikar', 2);
  const gonder = page.getByRole('button', { name: 'Mesaj Gönder' });
  const yenidenDene = page.getByText('YENİDEN DENE');
  // The removal may be noticed by the thread itself or only by sending, so both ways are tried in
  // rounds until the retry button appears. The short timeouts keep a round from getting stuck on a
  // button that has just gone.
  await expect(async () => {
    // A thread that is just reading hears of it without the press.
    if (await gonder.isVisible()) await gonder.click({ timeout: 500 });
    await expect(yenidenDene).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(alan).toBeHidden();
  await grupUyesi(servis, 'ekle', 2);
  await yenidenDene.click();
  // The text was typed before the removal, and must outlive the time in which the field was not
  // there.
  await expect(alan).toHaveValue('Ben de geliyorum');
});
