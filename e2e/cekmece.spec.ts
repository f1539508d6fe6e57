/*
 * Opens and closes the drawer and checks what its entries lead to: pages, the librarian menu,
 * night mode and signing out. `menuyuAc` is the common way in and waits until the drawer has
 * arrived. A closed drawer can remain in the document, which is why the tests ask whether its text
 * is in the viewport and not whether it exists.
 */
import type { Page } from '@playwright/test';
import { expect, menuDisinaBas, test } from './temel';

/**
 * Needs a screen with a menu button. Returning only when 'Keşfet' is in view keeps the next click
 * from hitting a drawer that is still moving.
 */
const menuyuAc = async (page: Page) => {
  await page.getByRole('button', { name: 'Menü', exact: true }).last().click();
  await expect(page.getByText('Keşfet')).toBeInViewport();
};

test('an entry closes the drawer and leads on; opened again it counts what was saved since', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  // The second tap of a double tap finds the drawer under the finger.
  await page.getByRole('button', { name: 'Menü', exact: true }).last().dblclick();
  const kaydedilenler = page.getByRole('button', { name: /^Kaydedilenler/ });
  // The number may come later than the label, so the test waits for a digit at the end before
  // reading it.
  await expect(kaydedilenler).toHaveText(/\d$/);
  // Drops what is not a digit: 'Kaydedilenler12' becomes 12, and 13 is expected after one more is
  // saved.
  const once = Number.parseInt((await kaydedilenler.innerText()).replace(/\D/g, ''), 10);
  await page.getByText('Alıntılar').click();
  await sayfada('alintilar/[s]');
  await expect(page.getByText('Keşfet')).not.toBeInViewport();

  // Saves past the app, straight at the service. The app cannot know of it, so the higher number
  // proves that the drawer asks again when it opens.
  await fetch(`${servis.adres}/kaydet?id=1&t=duvar`, {
    headers: { 'q-oturum-kodu': 'ornek-ayse' },
  });
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await menuyuAc(page);
  await expect(kaydedilenler).toHaveText(`Kaydedilenler${once + 1}`);
});

test('the librarian menu takes the place of the main one, and back', async ({ ac, page }) => {
  await ac({ member: 'mehmet' });
  await menuyuAc(page);
  await page.getByText('Kütüphanecilik').click();
  await expect(page.getByText('Keşfet')).toBeHidden();
  await page.getByRole('button', { name: 'Geri' }).first().click();
  await expect(page.getByText('Keşfet')).toBeInViewport();

  // A double tap opens the page once.
  await page.getByText('Kütüphanecilik').click();
  await page.getByText('Kütüphaneciler', { exact: true }).dblclick();
  const basvur = page.getByText('KÜTÜPHANECİLİĞE BAŞVUR');
  await expect(basvur).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // One step back has to be enough. Had the double tap opened the page twice, the second copy
  // would still show this text.
  await expect(basvur).toHaveCount(0);
});

test('night mode is switched on below the menu and stays after a restart', async ({
  ac,
  page,
  servis,
}) => {
  await servis.ilkSatirlar([{ renderTuru: 'metin', metin: 'İlk satır' }]);
  await ac({ member: 'ayse', os: 'android' });
  const satir = page.getByText('İlk satır');
  await expect(satir).toHaveCSS('color', 'rgb(0, 0, 0)');
  await menuyuAc(page);
  await page.getByRole('button', { name: 'Gece Modu' }).click();
  await page.getByText('Her zaman açık').click();
  await expect(satir).toHaveCSS('color', 'rgb(255, 255, 255)');
  // The sheet closes first, then the drawer.
  await page.keyboard.press('Escape');
  // The first Escape may take only the sheet, and the drawer beneath it has to stay. Each step is
  // awaited so that the next key meets the right layer.
  await expect(page.getByText('Her zaman açık')).toBeHidden();
  await expect(page.getByText('Keşfet')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Keşfet')).not.toBeInViewport();
  await page.reload();
  await expect(satir).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('the account sheet opens a page, and signs out', async ({
  ac,
  page,
  servis,
  git,
  sayfada,
}) => {
  await ac({ member: 'ayse' });
  const hesap = async () => {
    await menuyuAc(page);
    await page.getByRole('button', { name: 'Daha Fazla' }).click();
    await expect(page.getByText('Keşfet')).not.toBeInViewport();
  };
  await hesap();
  await page.getByText('Taslaklar').click();
  await sayfada('taslaklar');
  await expect(page.getByText('Çıkış Yap')).toBeHidden();
  await page.getByRole('button', { name: 'Geri' }).last().click();

  await hesap();
  // The phone waits for no answer.
  await servis.cevapla({ path: 'cikisYap', delay: 20_000 });
  await page.getByText('Çıkış Yap').click();
  await expect.poll(() => servis.istekler('cikisYap')).toHaveLength(1);
  await menuyuAc(page);
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  // The numbers of the member have to be gone together with the sign-in.
  await expect(page.getByText('Takipçi', { exact: true })).toBeHidden();
  // The navigator is a new one; addresses still arrive.
  await git('/konu/siir');
  await sayfada('konu/siir');
});

test('whoever the service does not name is not asked to sign in, and can sign out', async ({
  ac,
  git,
  page,
  servis,
}) => {
  // The sign-in is stored, but the service does not say whose it is. The app has to treat this
  // reader as signed in without knowing a name.
  await servis.cevapla({ path: 'v2/hesap/uye-bilgileri', times: 99, status: 503 });
  await ac({ member: 'ayse' });
  await git('/kitap/falaka--4');
  await page.getByRole('button', { name: 'Ekle', exact: true }).last().click();
  await menuDisinaBas(page, page.getByText('Okuyorum', { exact: true }));
  const geri = page.getByRole('button', { name: 'Geri', exact: true }).last();
  await geri.click();
  await menuyuAc(page);
  await page.getByText('Ayarlar', { exact: true }).click();
  await expect(page.getByText('Bildirim', { exact: true })).toBeVisible();
  await git('/akis');
  await menuyuAc(page);
  await page.getByRole('button', { name: 'Daha Fazla' }).click();
  await page.getByText('Sorun Bildir').click();
  await expect(page.getByRole('textbox', { name: 'Mesajınız' })).toBeVisible();
  // Visitors have to give their name in this form. That the field is hidden shows that the reader
  // still counts as a member.
  await expect(page.getByRole('textbox', { name: 'Adınız' })).toBeHidden();
  await geri.click();
  await menuyuAc(page);
  await page.getByRole('button', { name: 'Daha Fazla' }).click();
  await page.getByText('Çıkış Yap').click();
  // Signing out must remove the stored code even though the member's data never arrived. It is
  // polled because the removal may follow the click a little later.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('oturumkodu'))).toBeNull();
});
