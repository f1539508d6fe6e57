/*
 * Records, plays, drops and sends voice messages, and sends a photo, in an open conversation. What
 * the member sees is checked by the names and number of the buttons, what was really sent by the
 * requests the service has noted, and the state of the recorder by the calls logged on
 * `window.__device`. Microphone permission is granted before the app opens.
 */
import { expect, test } from './temel';

test('a voice message is recorded, sent and played; one that is thrown away leaves nothing', async ({
  ac,
  git,
  page,
  context,
  servis,
}) => {
  await context.grantPermissions(['microphone']);
  await ac({ member: 'ayse', link: '/mesajlar/802' });
  const oynat = page.getByRole('button', { name: 'Oynat' });
  const duraklat = page.getByRole('button', { name: 'Duraklat' });
  await expect(oynat).toHaveCount(3);
  await oynat.first().click();
  await oynat.last().click();
  // One at a time.
  await expect(duraklat).toHaveCount(1);

  const kaydet = page.getByRole('button', { name: 'Sesli mesaj kaydet' });
  const vazgec = page.getByRole('button', { name: 'Vazgeç' });
  // The clock is sought beside the cancel button, so a length of 0:01 shown elsewhere can't be
  // taken for it.
  const saat = vazgec.locator('..');
  await kaydet.click();
  await expect(saat.getByText('0:01')).toBeVisible();
  // What was playing would be heard in the recording.
  await expect(duraklat).toHaveCount(0);
  await vazgec.click();
  await kaydet.click();
  await expect(saat.getByText('0:02')).toBeVisible();
  await page.getByRole('button', { name: 'Mesaj Gönder' }).click();
  // Exactly one, though two recordings were made: the one thrown away was never sent.
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/sesGonder')).length).toBe(1);
  // The three from before and the new one, whichever of the two names each button has at the
  // moment.
  await expect(page.getByRole('button', { name: /Oynat|Duraklat/ })).toHaveCount(4);
  const [istek] = await servis.istekler('v2/mesajlar/sesGonder');
  // Without a request or a `saniye` field this is NaN, which fails the comparison.
  expect(Number(Object.fromEntries(istek?.body ?? []).saniye)).toBeGreaterThan(1.4);

  // Nobody is recorded on another page; what was said waits.
  const sonKayit = () =>
    page.evaluate(() => window.__device?.cagrilar.findLast((c) => c.servis === 'ses')?.islem);
  await kaydet.click();
  // The new recording must be seen to run first, or a stop logged earlier could satisfy the check
  // after `git`.
  await expect.poll(sonKayit).toBe('kayit');
  await git('/okurlar');
  await expect.poll(sonKayit).toBe('durdu');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(vazgec).toBeVisible();
});

test('a recording and a photo that could not be sent are back in the hands of the member', async ({
  ac,
  page,
  context,
  servis,
}) => {
  await context.grantPermissions(['microphone']);
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const gonder = page.getByRole('button', { name: 'Mesaj Gönder' });
  const kaydet = page.getByRole('button', { name: 'Sesli mesaj kaydet' });
  const red = { body: { hata: 1, hataMesaji: 'Olmadı' } };
  await servis.cevapla({ path: 'v2/mesajlar/sesGonder', ...red });
  await kaydet.click();
  await expect(page.getByText('0:01')).toBeVisible();
  await gonder.click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // Nothing is recorded anew here: the second press can only send what the refusal gave back.
  await gonder.click();
  await expect(page.getByRole('button', { name: 'Oynat' })).toHaveCount(1);
  await expect(kaydet).toBeVisible();

  // Held, so that the time between the press and the refusal can be looked at: the photo's close
  // button is gone until `birak`, then back.
  await servis.cevapla({ path: 'v2/mesajlar/resimGonder', hold: true, ...red });
  const secici = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Galeri' }).click();
  await (await secici).setFiles('assets/icon.png');
  await gonder.click();
  const kaldir = page.getByRole('button', { name: 'Kapat' });
  await expect(kaldir).toHaveCount(0);
  await servis.birak();
  await expect(kaldir).toHaveCount(1);
  await gonder.click();
  // The refused request and the repeated one, with no second choice of a file.
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/resimGonder')).length).toBe(2);
  await expect(page.getByRole('button', { name: 'Mesaj Resim' })).toHaveCount(1);
});
