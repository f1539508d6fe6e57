import { expect, test } from './temel';

test('a follower is removed from the list, and the others stay where they are', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/ayse/takipcileri' });
  const okurlar = page.getByText(/^@[a-z]/).filter({ visible: true });
  await expect(okurlar.nth(2)).toBeVisible();
  const [ilk = '', ikinci = ''] = await okurlar.allTextContents();
  await page.getByRole('button', { name: 'Takipçiyi çıkar' }).first().click();
  await page.getByRole('button', { name: 'Evet' }).click();
  await expect(page.getByText(ilk, { exact: true })).toHaveCount(0);
  await expect(okurlar.first()).toHaveText(ikinci);
  expect(await servis.istekler('okurListe')).toHaveLength(1);

  await page.getByRole('tab', { name: 'Takip Edilen' }).click();
  await page.getByRole('button', { name: 'Geri Takip Etmeyenler' }).click();
  await expect(page.getByText('@mehmet')).toBeInViewport();
});

test("another reader's followers are theirs", async ({ ac, page }) => {
  await ac({ member: 'ayse', link: '/mehmet/takipcileri' });
  await expect(page.getByRole('button', { name: 'Takip Et' }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Takipçiyi çıkar' })).toHaveCount(0);
});
