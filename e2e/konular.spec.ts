/*
 * Covers topics from finding one to following, making and changing it, and the remembered order of
 * popular posts. Several tests compare the recorded requests with the screen, because a wrong
 * section or order can still draw a plausible list. Others fail or delay a reply to check that the
 * app does not mistake a missing answer for a fact. `sayfada` waits for a route, and is used after
 * a press that leads to another page.
 */
import { expect, test } from './temel';

test('a topic opens from the topics tab; its sections, orders and searches change the list', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ link: '/konular/kesfet' });
  await expect(page.getByText('Kategoriler', { exact: true })).toBeVisible();
  await page.getByText('Şiir', { exact: true }).first().click();
  await sayfada('konu/[seo_adi]');
  await expect(page.getByText(/üzerine okunanlar/)).toBeVisible();

  await page.getByText('Size Özel', { exact: true }).last().click();
  await page.getByText('En Eskiler', { exact: true }).last().click();
  await page.getByRole('tab', { name: 'Yazarlar' }).last().click();
  await expect(page.getByText('Konuyla ilgili yazarlar')).toBeVisible();
  // The whole list is compared, so one request too many fails as well. The author section starts
  // with "size-ozel" again: the order "en-eskiler" chosen for the posts is not carried over.
  await expect
    .poll(async () =>
      (await servis.istekler('konu')).map(({ query }) => `${query.bolum} ${query.s}`),
    )
    .toEqual(['gonderiler size-ozel', 'gonderiler en-eskiler', 'yazarlar size-ozel']);
});

test('an unknown topic says so, one that did not come does not', async ({
  ac,
  git,
  page,
  servis,
}) => {
  const yokMu = page.getByText('Konu bulunamadı');
  // A server error tells nothing about whether the topic exists, so the page must offer a retry
  // and not claim that it was not found.
  await servis.cevapla({ path: 'konu', status: 500 });
  await ac({ link: '/konu/siir' });
  await expect(page.getByText('YENİDEN DENE')).toBeVisible();
  await expect(yokMu).toHaveCount(0);
  await page.getByText('YENİDEN DENE').click();
  await expect(page.getByText('Şiir', { exact: true }).first()).toBeVisible();
  await git('/konu/boyle-bir-konu-yok');
  await expect(yokMu).toBeVisible();
});

test('a topic is made, and changed from its menu', async ({ ac, page, servis, sayfada }) => {
  await ac({ member: 'ayse', link: '/konular/olustur' });
  const gonder = page.getByRole('button', { name: 'Gönder', exact: true });
  await page.getByPlaceholder(/^Örneğin/).fill('Kütüphaneler');
  await page.getByPlaceholder(/^Konuyu birkaç/).fill('Sessiz salonlar');
  // The app is started anew: what was typed is still there.
  await page.reload();
  await expect(page.getByPlaceholder(/^Örneğin/)).toHaveValue('Kütüphaneler');
  // Pressed without a category on purpose: the form must stay open with its text and name the
  // field that is lacking.
  await gonder.click();
  await expect(page.getByText('Lütfen Kategoriler alanını doldurunuz.')).toBeVisible();
  for (const ad of ['Sanat', 'Tarih', 'Bilim']) {
    await page.getByRole('button', { name: ad, exact: true }).click();
  }
  await expect(page.getByText('3/3')).toBeVisible();
  // Three categories are the limit, so a fourth cannot be pressed once the counter reads 3/3.
  await expect(page.getByRole('button', { name: 'Edebiyat', exact: true })).toBeDisabled();
  await gonder.click();
  await sayfada('konu/kutuphaneler');
  // The chosen categories are sent as a single field of comma-joined ids, here "2,4,3", which is
  // not in numeric order.
  expect((await servis.istekler('konuOlustur')).at(-1)?.body).toContainEqual([
    'kategorilerId',
    '2,4,3',
  ]);

  // An empty form would overwrite the topic.
  await servis.cevapla({ path: 'v2/konular/duzenleOncesi', status: 500, times: 1 });
  await page.getByRole('button', { name: 'Konu seçenekleri' }).click();
  await page.getByText('Düzenle', { exact: true }).click();
  // While the topic's present values have not been read, there must be no way to send the form.
  await expect(gonder).toBeHidden();
  await page.getByRole('button', { name: 'YENİDEN DENE' }).click();
  await expect(page.getByPlaceholder(/^Örneğin/)).toHaveValue('Kütüphaneler');
  await expect(page.getByText('3/3')).toBeVisible();

  await page.getByPlaceholder(/^Örneğin/).fill('Okuma Salonları');
  await page.getByRole('button', { name: 'Kapat', exact: true }).last().click();
  await expect(page.getByText('Kaydedilmemiş değişiklikler', { exact: true })).toBeVisible();
  // "Vazgeç" calls off the closing, not the edit: the form stays with the new name, which the next
  // press sends.
  await page.getByText('Vazgeç', { exact: true }).click();
  await gonder.click();
  await sayfada('konu/[seo_adi]');
  // The page below has the new name too.
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Okuma Salonları').last()).toBeVisible();
  await expect(page.getByText('Kütüphaneler', { exact: true })).toBeHidden();
});

test('the order of popular posts is remembered for the other kinds', async ({
  ac,
  git,
  page,
  servis,
}) => {
  await ac({ link: '/populer' });
  await expect(page.getByRole('tab', { name: 'Öne Çıkanlar', selected: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Yükselenler' }).click();
  const sonIstek = async () => (await servis.istekler('kesfet')).at(-1)?.query;
  await expect.poll(sonIstek).toMatchObject({ bolum: 'kesfet', sirala: 'yukselenler' });
  // No order is picked on this page, so "yukselenler" can only come from the choice made before.
  await git('/alintilar');
  await expect.poll(sonIstek).toMatchObject({ bolum: 'alintilar', sirala: 'yukselenler' });
});

test('a press on "Takip Et" stands, though the section that was opened meanwhile knew nothing of it', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/konu/siir' });
  const takipEt = page.getByRole('button', { name: 'Takip Et', exact: true });
  // The delay leaves two seconds in which the other section is opened and read. Its reply still
  // describes the topic as not followed and must not overwrite the press.
  await servis.cevapla({ path: 'konuTakipEt', delay: 2000 });
  await takipEt.first().click();
  await page.getByText('Kitaplar', { exact: true }).last().click();
  await expect(page.getByText('Konu takip ediliyor.')).toBeVisible();
  // Checked after the success message, and for every match in the document, hidden ones included.
  await expect(takipEt).toHaveCount(0);
});

test('a topic that was just followed stands among the own topics', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  await page.getByRole('tab', { name: 'Konular' }).last().click();
  await expect(page.getByText('Konularınız')).toBeVisible();
  await expect(page.getByText('Klasikler', { exact: true })).toBeVisible();
  await page.getByText('Keşfet', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Takip Et', exact: true }).first().click();
  await expect(page.getByText('Konu takip ediliyor.')).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // The discovery section lists this topic as well. It has to be out of sight first, so that the
  // name found below is the one among the own topics.
  await expect(page.getByText('Kategoriler', { exact: true })).toBeHidden();
  await expect(page.getByText('Şiir', { exact: true })).toBeVisible();
});
