/*
 * Follows reports from the menu of a post, comment or reader to the form and back, and then the
 * other side: the appeal of an author and the suspension of an account. The forms keep what was
 * typed until it has been sent, so the tests leave or reload the page and open the same form
 * again. What reached the service is read from the recorded requests.
 */
import { expect, test } from './temel';

test('a member reports a post, and ends where the report began', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  const formuAc = async () => {
    await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
    await page.getByText('Şikayet Et', { exact: true }).last().click();
    await page.getByText('Hakaret ve nefret').click();
  };
  await ac({ member: 'ayse', link: '/gonderi/3004' });
  await formuAc();
  // Sent empty on purpose first: the form has to ask for the text and stay open.
  await page.getByText('GÖNDER', { exact: true }).click();
  await expect(page.getByText('Lütfen Açıklama alanını doldurunuz.')).toBeVisible();
  await page.getByRole('textbox').last().fill('Alay ediyor.');
  // The reload clears the memory of the page, so the text can only come back from storage.
  await page.reload();
  await formuAc();
  await expect(page.getByRole('textbox').last()).toHaveValue('Alay ediyor.');
  await page.getByText('GÖNDER', { exact: true }).click();
  // Waits for the post to be back on top, which also means that the report has been taken before
  // its request is read.
  await sayfada('gonderi/[id]');
  const [giden] = await servis.istekler('gonderiBildir');
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({
    islemId: '3004',
    nedenId: '2',
    aciklama: 'Alay ediyor.',
  });
});

test('a half-written report stands only in the form of what it is about', async ({
  ac,
  page,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/3004' });
  const aciklama = page.getByRole('textbox', { name: 'Açıklama' });
  // `sira` chooses the comment by its place on the page. The wait at the end makes sure that the
  // form is there before its text is checked.
  const yorumuBildir = async (sira: number) => {
    await page.getByRole('button', { name: 'Seçenekler', exact: true }).nth(sira).click();
    await page.getByText('Yorumu Bildir').click();
    await page.getByText('Hakaret ve nefret').click();
    await expect(aciklama).toBeVisible();
  };
  // Two steps back: from the form to the reasons, then to the post. The wait between them matters,
  // because otherwise the second click could still hit the button of the form that is leaving.
  const geri = async () => {
    await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
    await expect(aciklama).toHaveCount(0);
    await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
    await sayfada('gonderi/[id]');
  };
  await yorumuBildir(0);
  await aciklama.fill('Bana küfretti.');
  await geri();
  await yorumuBildir(1);
  // An empty field for the second comment shows that the draft is stored for its subject and not
  // for the form as such.
  await expect(aciklama).toHaveValue('');
  await geri();
  await yorumuBildir(0);
  await expect(aciklama).toHaveValue('Bana küfretti.');
});

test('the comments over a video make way for the page that one of them opens', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/video' });
  // The comments lie over the video here, so the form must not open hidden beneath them.
  await page.getByRole('button', { name: /yorum/i }).last().click();
  await page.getByRole('button', { name: 'Seçenekler', exact: true }).first().click();
  await page.getByText('Yorumu Bildir').click();
  await page.getByText('Hakaret ve nefret').click();
  await expect(page.getByRole('textbox', { name: 'Açıklama' })).toBeVisible();
});

test('a report of a reader is kept until it has been sent', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/emily' });
  const bildir = async () => {
    await page.getByRole('button', { name: 'Profil seçenekleri' }).last().click();
    await page.getByText('Okuru Şikayet Et').click();
    await page.getByText('Hakaret ve nefret').click();
  };
  await bildir();
  await page.getByRole('textbox').last().fill('Sürekli yazıyor.');
  // Prepared for one sending only. The text must survive the refusal and, further down, a reload
  // before it is sent again with success.
  await servis.cevapla({ path: 'okurBildir', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText('GÖNDER', { exact: true }).click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(page.getByRole('textbox').last()).toHaveValue('Sürekli yazıyor.');

  await page.reload();
  await bildir();
  await expect(page.getByRole('textbox').last()).toHaveValue('Sürekli yazıyor.');
  await page.getByText('GÖNDER', { exact: true }).click();
  await expect(page.getByText('Okuru Şikayet Et')).toHaveCount(0);
  await bildir();
  // An accepted report takes its draft with it, so the same form starts empty.
  await expect(page.getByRole('textbox').last()).toHaveValue('');
});

test('the author of a removed post appeals, withdraws the appeal and clears the bin', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Menü' }).first().click();
  await page.getByRole('button', { name: 'Daha Fazla' }).click();
  await page.getByText('Çöp kutusu').click();
  await page.getByText('İTİRAZ ET').click();
  await page.getByRole('textbox').last().fill('Kuralı çiğnemiyor.');
  await page.getByText('GÖNDER', { exact: true }).click();
  // The same entry leads back to the appeal, now with the text that was sent and with the button
  // to withdraw it.
  await page.getByText('İTİRAZ ET').click();
  await expect(page.getByRole('textbox').nth(1)).toHaveValue('Kuralı çiğnemiyor.');
  await page.getByText('İTİRAZI GERİ AL').click();
  await page.getByRole('button', { name: 'Evet' }).click();

  // Two posts can be hidden after the appeal is withdrawn. Hiding the first must leave the other
  // one, so the count goes from 2 to 1.
  await expect(page.getByText('GİZLE', { exact: true })).toHaveCount(2);
  await page.getByText('GİZLE', { exact: true }).first().click();
  await page.getByRole('button', { name: 'Evet' }).click();
  await expect(page.getByText('GİZLE', { exact: true })).toHaveCount(1);
});

test('a moderator suspends an account with a password, and meets its profile afresh', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'mehmet', link: '/emily' });
  await page.getByRole('button', { name: 'Profil seçenekleri' }).last().click();
  await page.getByText('Hesabı askıya al').click();
  // The first try has no password and must end in the request for one, not in a suspension.
  await page.getByText('ASKIYA AL', { exact: true }).click();
  await expect(page.getByText('Lütfen şifrenizi girin')).toBeVisible();
  await page.getByRole('textbox').first().fill('lirevo');
  await page.getByText('ASKIYA AL', { exact: true }).click();
  // The form has to be gone before the request is read, so the list surely holds it.
  await expect(page.getByText('Okur Askıya Al')).toHaveCount(0);
  const [giden] = await servis.istekler('okurlar/hesap/askiyaAl');
  expect(Object.fromEntries(giden?.body ?? [])).toMatchObject({ neden: 'Spam' });
});
