/*
 * Goes through the ways into an account: signing in after mistakes, replacing a forgotten password
 * and signing up. The tests fill the forms by the names of their fields and set failures with
 * `servis.cevapla` or `page.route`. What the app really sent is read back with `servis.istekler`;
 * the 'q-oturum-kodu' header of the latest feed request tells which account is in use.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './temel';

/**
 * Fills both fields without sending them. `fill` replaces what is there, so it can be called again
 * over an earlier attempt.
 */
const yaz = async (page: Page, kadi: string, sifre: string) => {
  await page.getByRole('textbox', { name: 'E-posta veya kullanıcı adınız' }).fill(kadi);
  await page.getByRole('textbox', { name: 'Şifreniz' }).fill(sifre);
};

test('whoever mistypes a password proves to be no robot, signs in, and adds an account', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ link: '/giris-yap' });
  const gir = page.getByRole('button', { name: 'GİRİŞ YAP', exact: true });
  // A keyboard that corrects user names locks their members out.
  await expect(page.getByPlaceholder('E-posta veya kullanıcı adı')).toHaveAttribute(
    'autocorrect',
    'off',
  );
  await yaz(page, 'ayse', 'yanlis');
  // A failed connection says nothing about the password, so the typed text stays in its field. The
  // refusals further down empty it, and the two cases must not be mixed up.
  await servis.cevapla({ path: 'girisYap', status: 500 });
  await gir.click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Şifreniz' })).toHaveValue('yanlis');
  // The failed request above was the first, so the three wrong passwords are requests 2, 3 and 4.
  // Waiting for the count makes sure that the field is checked after this round's press has been
  // sent.
  for (const kez of [2, 3, 4]) {
    await yaz(page, 'ayse', 'yanlis');
    await gir.click();
    await expect.poll(async () => (await servis.istekler('girisYap')).length).toBe(kez);
    await expect(page.getByRole('textbox', { name: 'Şifreniz' })).toHaveValue('');
  }
  // The password is right this time, but after three refusals the press brings up the robot
  // question first. The form has to be sent again once that is answered.
  await yaz(page, 'ayse', 'lirevo');
  await gir.click();
  // Both texts stay while the reader proves it.
  await page.getByText('Lütfen robot olmadığınızı onaylayın').last().click();
  await page.frameLocator('iframe').getByText('Ben robot değilim').click();
  await gir.click();
  await expect(page.getByRole('tab', { name: 'Size Özel' })).toBeVisible();

  await page.getByRole('tab', { name: 'Profil' }).click({ delay: 900 });
  await page.getByText('emily', { exact: true }).click();
  // Requests from before the switch carry the first account's code, so the last one is looked at,
  // and polled until the feed has been read for the account just chosen.
  await expect
    .poll(async () => (await servis.istekler('akis')).at(-1)?.headers)
    .toMatchObject({
      'q-oturum-kodu': 'ornek-emily',
    });
});

test('a forgotten password is replaced in three steps', async ({ ac, page, sayfada }) => {
  await ac({ link: '/giris-yap' });
  await page.getByText('Şifremi Unuttum').click();
  const gonder = page.getByRole('button', { name: 'GÖNDER', exact: true });
  await page.getByRole('textbox', { name: 'E-posta adresiniz' }).fill('ayse@example.com');
  await gonder.click();
  const kod = page.getByRole('textbox', { name: 'Onay kodu' });
  // The code step must be reached before the reload. Afterwards the same link leads straight to
  // it, without asking for the address again.
  await expect(kod).toBeVisible();
  // A phone may end the app while its reader looks for the mail.
  await page.reload();
  await page.getByText('Şifremi Unuttum').click();
  await kod.fill('123456');
  await gonder.click();
  await page.getByRole('textbox', { name: 'Yeni şifreniz', exact: true }).fill('kitaplar');
  await page.getByRole('textbox', { name: 'Yeni şifreniz (tekrar)' }).fill('kitaplar');
  // It is replaced, and the answer lost.
  await page.route(/sifreSifirlaV2/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  // The app sees only a broken connection, yet must go on to the sign-in page. Signing in there
  // with the new password shows that the change did take place.
  await gonder.click();
  await sayfada('giris-yap');
  await yaz(page, 'ayse@example.com', 'kitaplar');
  await page.getByRole('button', { name: 'GİRİŞ YAP', exact: true }).click();
  await expect(page.getByRole('tab', { name: 'Size Özel' })).toBeVisible();
});

test('a half-filled sign-up is not there for the next visitor, and an account whose answer was lost is signed in', async ({
  ac,
  git,
  page,
  servis,
}) => {
  // Names match by part unless `exact` is set, and 'Şifreniz' would then find 'Şifreniz (Tekrar)'
  // too.
  const alan = (name: string) => page.getByRole('textbox', { name, exact: true });
  await ac({ link: '/kaydol' });
  const yazdir = async () => {
    await alan('Adınız ve soyadınız').fill('Ada Yazar');
    await alan('E-posta adresiniz').fill('ada@lirevo.test');
    await alan('Kullanıcı adınız').fill('adayazar');
  };
  await yazdir();
  await page.getByRole('button', { name: 'Geri', exact: true }).click();
  // The old form has to be gone from the document first, or the checks for empty fields could read
  // it instead of the new one.
  await expect(alan('Kullanıcı adınız')).toHaveCount(0);
  await git('/kaydol');
  await expect(alan('Adınız ve soyadınız')).toHaveValue('');
  await expect(alan('E-posta adresiniz')).toHaveValue('');
  await yazdir();
  await expect(page.getByText("'adayazar' uygun.")).toBeVisible();
  await alan('Şifreniz').fill('gizli1');
  await alan('Şifreniz (Tekrar)').fill('gizli1');
  await servis.cevapla({ path: 'kaydol', status: 502 });
  // After the lost answer the app tries to sign in with what was just typed. The reply carries
  // another account's code on purpose: when that code turns up in the feed's header, it can only
  // have come from this sign-in.
  await servis.cevapla({ path: 'girisYap', body: { bilgi: 1, oturumkodu: 'ornek-emily' } });
  await page.getByRole('button', { name: 'KAYDOL', exact: true }).click();
  await expect
    .poll(async () => (await servis.istekler('akis')).at(-1)?.headers)
    .toMatchObject({ 'q-oturum-kodu': 'ornek-emily' });
  const [giris] = await servis.istekler('girisYap');
  // The body is a list of pairs, turned into an object to compare. If no such request was sent,
  // the empty list makes the comparison fail instead of throwing.
  expect(Object.fromEntries(giris?.body ?? [])).toEqual({ kadi: 'adayazar', sifre: 'gizli1' });
});

test('a new member is led to readers, and sees the posts of those they follow', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ link: '/kaydol' });
  const alanlar = {
    'Adınız ve soyadınız': 'Derya Okur',
    'E-posta adresiniz': 'derya@example.com',
    'Kullanıcı adınız': 'derya',
    Şifreniz: 'kitaplar',
    'Şifreniz (Tekrar)': 'kitaplar',
  };
  for (const [name, deger] of Object.entries(alanlar)) {
    await page.getByRole('textbox', { name, exact: true }).fill(deger);
  }
  await expect(page.getByText("'derya' uygun.")).toBeVisible();
  await page.getByRole('button', { name: 'KAYDOL', exact: true }).click();

  await page.getByRole('tab', { name: 'Takipler' }).click();
  await expect(page.getByText('Takip ettiğiniz biri yok')).toBeVisible();
  await page.getByRole('button', { name: 'Okurlar' }).last().click();
  await sayfada('okurlar');
  await page.getByRole('button', { name: 'Takip Et' }).first().click();
  await expect(page.getByRole('button', { name: 'Takiptesin' })).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('Takip ettiğiniz biri yok')).toHaveCount(0);
  await expect(page.getByText('@ayse').last()).toBeVisible();
});
