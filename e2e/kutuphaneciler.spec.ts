/*
 * Checks two tasks around librarians: taking an author out of publication, and applying for the
 * role and withdrawing. Both send a form, and the tests look at what happens when it is
 * incomplete, answered late or not answered at all.
 */
import { expect, test } from './temel';

test('a librarian takes an author out of publication, books and all', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet', link: '/yazar/jane-austen' });
  await page.getByRole('button', { name: 'Sayfa seçenekleri' }).last().click();
  await page
    .getByText(/yayından kaldır/i)
    .last()
    .click();
  await page.getByText('Yazarın kitaplarını da sil').click();
  // Sent without a reason first, which must be refused with a message while the form stays open.
  await page.getByText('YAYINDAN KALDIR', { exact: true }).click();
  await expect(page.getByText('Lütfen bir neden seçin.')).toBeVisible();
  await page.getByText('Neden', { exact: true }).click();
  await page.getByText('Mükerrer kayıt').last().click();
  await page.getByText('YAYINDAN KALDIR', { exact: true }).click();
  await expect(page.getByText('Yazar Yayından Kaldır')).toHaveCount(0);
  // Takes the latest request. Without one, the empty list gives an empty object and the comparison
  // fails cleanly.
  const giden = (await servis.istekler('kutuphanecilik/yazarlar/yayindan-kaldir-tamam')).at(-1);
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({
    silinmeId: '1',
    kitaplariSil: '1',
  });
});

test('a member applies to become a librarian, and thinks better of it', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet' });
  await page.getByRole('button', { name: 'Menü' }).first().click();
  await page.getByText('Kütüphanecilik', { exact: true }).click();
  await page.getByText('Kütüphaneciler', { exact: true }).click();
  // The page reads something before it shows the form. That read fails once here, so the retry has
  // to lead to the text field.
  await servis.cevapla({ path: 'kutuphanecilik/islemler/basvuru-oncesi', status: 503 });
  await page.getByText('KÜTÜPHANECİLİĞE BAŞVUR').click();
  await page.getByText('YENİDEN DENE').click();
  await page.getByRole('textbox').last().fill('Kitapların kayıtlarını düzeltmeyi seviyorum.');
  await servis.cevapla({ path: 'kutuphanecilik/islemler/basvuru-tamam', hold: true });
  await page.getByText('BAŞVURU YAP').click();
  // Left before the answer and opened again, the page tells of the application all the same.
  await page
    .getByRole('button', { name: /^(Geri|Kapat)$/ })
    .last()
    .click();
  await expect(page.getByText('BAŞVURU YAP')).toHaveCount(0);
  await page.getByText('KÜTÜPHANECİLİĞE BAŞVUR').click();
  // The answer arrives only after the page was left and opened again, so the new page has to learn
  // of an application that the old one sent.
  await servis.birak();
  await page.getByText('BAŞVURUMU KALDIR').click();
  await page.getByText('Tamam', { exact: true }).last().click();
  // An application whose answer was lost is not made twice.
  await page.getByRole('textbox').last().fill('Kitapların kayıtlarını yine de düzeltmek isterim.');
  // The service receives the application, but the app sees a broken connection. The page must then
  // offer the withdrawal instead of the form.
  await page.route(/basvuru-tamam/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await page.getByText('BAŞVURU YAP').click();
  await expect(page.getByText('BAŞVURUMU KALDIR')).toBeVisible();
});
