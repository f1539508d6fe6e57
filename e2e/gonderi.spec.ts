import type { Page } from '@playwright/test';
import { expect, type Servis, test } from './temel';

type Kayit = { id: number; begeniSayisi: number; arti1Sayisi: number };

/** Fills the first screen with a post, once as a card and once in a strip. */
async function ikiYerde(servis: Servis, id: number, member = 'ayse'): Promise<Kayit> {
  const headers = { 'Q-OTURUM-KODU': `ornek-${member}` };
  const { gonderi } = await (
    await fetch(`${servis.adres}/gonderi?islemid=${id}`, { headers })
  ).json();
  const serit = { renderTuru: 'icerikWidgetV2', turu: 'gonderiler', isYatay: true };
  await servis.ilkSatirlar([gonderi, { ...serit, baslik: 'Şerit', liste: [gonderi] }]);
  return gonderi;
}

const dugme = (page: Page, name: RegExp) => page.getByRole('button', { name }).first();
const begen = (page: Page) => dugme(page, /^Beğen \(/);
const begenildi = (page: Page) => dugme(page, /^Beğenmekten Vazgeç \(/);

test('a like shows wherever the post stands, and goes when it is refused', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  await ikiYerde(servis, 4);
  await ac({ member: 'ayse' });
  const etkilesim = page.getByText(/etkileşim$/);
  const once = await etkilesim.textContent();

  await begen(page).click();
  await expect(begenildi(page)).toBeVisible();
  await expect(etkilesim).not.toHaveText(once ?? '');
  // The first like comes with a hint.
  await page.getByText('Tamam').click();

  await servis.cevapla({
    path: 'gonderi_begen',
    delay: 500,
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  await begenildi(page).click();
  await expect(etkilesim).toHaveText(once ?? '');
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(begenildi(page)).toBeVisible();
  await expect(etkilesim).not.toHaveText(once ?? '');
});
