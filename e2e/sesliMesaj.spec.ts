import { expect, test } from './temel';

test('a voice message is recorded, sent and played; one that is thrown away leaves nothing', async ({
  ac,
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
  const saat = vazgec.locator('..');
  await kaydet.click();
  await expect(saat.getByText('0:01')).toBeVisible();
  // What was playing would be heard in the recording.
  await expect(duraklat).toHaveCount(0);
  await vazgec.click();
  await kaydet.click();
  await expect(saat.getByText('0:02')).toBeVisible();
  await page.getByRole('button', { name: 'Mesaj Gönder' }).click();
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/sesGonder')).length).toBe(1);
  await expect(page.getByRole('button', { name: /Oynat|Duraklat/ })).toHaveCount(4);
  const [istek] = await servis.istekler('v2/mesajlar/sesGonder');
  expect(Number(Object.fromEntries(istek?.body ?? []).saniye)).toBeGreaterThan(1.4);
});
