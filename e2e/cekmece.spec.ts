import type { Page } from '@playwright/test';
import { expect, test } from './temel';

const menuyuAc = async (page: Page) => {
  await page.getByRole('button', { name: 'Daha Fazla', exact: true }).last().click();
  await expect(page.getByText('Keşfet')).toBeInViewport();
};

test('an entry closes the drawer and leads on', async ({ ac, page }) => {
  await ac({ member: 'ayse' });
  await menuyuAc(page);
  await page.getByText('Alıntılar').click();
  await expect(page.getByText('alintilar/[s]')).toBeVisible();
  await expect(page.getByText('Keşfet')).not.toBeInViewport();
});

test('the librarian menu takes the place of the main one, and back', async ({ ac, page }) => {
  await ac({ member: 'mehmet' });
  await menuyuAc(page);
  await page.getByText('Kütüphanecilik').click();
  await expect(page.getByText('Keşfet')).toBeHidden();
  await page.getByRole('button', { name: 'Geri' }).first().click();
  await expect(page.getByText('Keşfet')).toBeInViewport();
});

test('night mode is switched on below the menu and stays after a restart', async ({ ac, page }) => {
  await ac({ member: 'ayse', os: 'android' });
  const kitap = page.getByText('Kaşağı').first();
  await expect(kitap).toHaveCSS('color', 'rgb(0, 0, 0)');
  await menuyuAc(page);
  await page.getByRole('button', { name: 'Gece Modu' }).click();
  await page.getByText('Her zaman açık').click();
  await expect(kitap).toHaveCSS('color', 'rgb(255, 255, 255)');
  // The sheet closes first, then the drawer.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Her zaman açık')).toBeHidden();
  await expect(page.getByText('Keşfet')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Keşfet')).not.toBeInViewport();
  await page.reload();
  await expect(kitap).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('the account sheet opens a page, and signs out', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse' });
  const hesap = async () => {
    await menuyuAc(page);
    await page.getByRole('button', { name: 'Daha Fazla', exact: true }).first().click();
    await expect(page.getByText('Keşfet')).not.toBeInViewport();
  };
  await hesap();
  await page.getByText('Taslaklar').click();
  await expect(page.getByText('taslaklar', { exact: true })).toBeVisible();
  await expect(page.getByText('Çıkış Yap')).toBeHidden();
  await page.getByRole('button', { name: 'Geri' }).last().click();

  await hesap();
  await page.getByText('Çıkış Yap').click();
  await expect.poll(() => servis.istekler('cikisYap')).toHaveLength(1);
  await menuyuAc(page);
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  await expect(page.getByText('Takipçi', { exact: true })).toBeHidden();
  // The navigator is a new one; addresses still arrive.
  await page.evaluate((adres) => window.__device?.link?.(adres), `${servis.adres}/konu/siir`);
  await expect(page.getByText('seo_adi: siir')).toBeInViewport();
});
