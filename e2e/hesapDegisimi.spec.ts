import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const ileti = (page: Page) => page.getByPlaceholder('Ne düşünüyorsunuz?');
const iletiYaz = async (page: Page) => {
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('İleti Paylaş', { exact: true }).click();
  await expect(ileti(page)).toBeVisible();
};
// The menu that opened the page may still be closing over it.
const kapat = (page: Page) =>
  expect(async () => {
    await page.getByRole('button', { name: 'Kapat' }).last().click();
    await expect(ileti(page)).toBeHidden({ timeout: 1000 });
  }).toPass();
const begen = (page: Page) => page.getByRole('button', { name: /^Beğen \(/ }).first();
const hesabaGec = async (page: Page, kadi: string) => {
  await page.getByRole('tab', { name: 'Profil' }).click({ delay: 900 });
  await page.getByText(kadi, { exact: true }).last().click();
};
const uyesi = (kadi: string) => ({ 'q-oturum-kodu': `ornek-${kadi}` });

test('nothing that one account has under way shows in the next, and its words wait for it', async ({
  ac,
  page,
  servis,
}) => {
  const sonIstek = async (yol: string) => (await servis.istekler(yol)).at(-1)?.headers;
  const gonderi = await (await fetch(`${servis.adres}/gonderi?islemid=4`)).json();
  await servis.ilkSatirlar([gonderi.gonderi]);
  await ac({ member: 'ayse' });
  await iletiYaz(page);
  await ileti(page).fill('Ayşe’nin yarım sözü');
  await kapat(page);

  // The answer comes when the other account is on the phone.
  await servis.cevapla({
    path: 'gonderi_begen',
    delay: 6000,
    body: { bilgi: 1, gonderi: { ...gonderi.gonderi, begeniSayisi: 900, buton: { begeni: 1 } } },
  });
  await begen(page).click();
  await hesabaGec(page, 'emily');
  await expect.poll(() => sonIstek('akis')).toMatchObject(uyesi('emily'));
  await expect(begen(page)).toBeVisible();
  await iletiYaz(page);
  await expect(ileti(page)).toHaveValue('');
  await page.waitForTimeout(5000);
  await kapat(page);
  await expect(begen(page)).toBeVisible();

  await hesabaGec(page, 'ayse');
  await expect.poll(() => sonIstek('akis')).toMatchObject(uyesi('ayse'));
  await iletiYaz(page);
  await expect(ileti(page)).toHaveValue('Ayşe’nin yarım sözü');
});

test('a post whose photo is still going up is not published as the next member’s', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await iletiYaz(page);
  await ileti(page).fill('Ayşe’nin fotoğrafı');
  await page.getByLabel('Fotoğraf ekle').click();
  const secici = page.waitForEvent('filechooser');
  await page.getByText('Galeriden seç').click();
  const foto = {
    name: 'a.png',
    mimeType: 'image/png',
    buffer: Buffer.from('iVBORw0KGgo=', 'base64'),
  };
  await (await secici).setFiles(foto);
  await expect(page.getByLabel('Fotoğrafı kaldır')).toBeVisible();
  const yuklendi = page.waitForResponse(/resimYukle/);
  await servis.cevapla({ path: 'resimYukle', delay: 6000 });
  await page.getByRole('button', { name: 'PAYLAŞ' }).click();
  await kapat(page);
  await hesabaGec(page, 'emily');
  await yuklendi;
  await hesabaGec(page, 'ayse');
  await iletiYaz(page);
  await expect(ileti(page)).toHaveValue('Ayşe’nin fotoğrafı');
  expect(await servis.istekler('iletiEkle')).toEqual([]);
});
