import { expect, test } from './temel';

test('a search leads to results by section; it is remembered and can be forgotten', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Ara', exact: true }).first().click();
  const kutu = page.getByPlaceholder("Lirevo'da Ara");
  await expect(page.getByText('Yakınlarda aramanız yok')).toBeVisible();
  await kutu.fill('falaka');
  await page.getByRole('button', { name: 'Falaka Ömer Seyfettin' }).click();
  await sayfada('kitap/[idSeo]');
  await page.getByRole('button', { name: 'Geri', exact: true }).last().click();
  await kutu.press('Enter');
  await sayfada('AramaSonuclar2i');

  await page.getByRole('tab', { name: 'Kitaplar' }).last().click();
  await page.getByText('En ilgililer', { exact: true }).click();
  await page.getByText('En çok okunanlar', { exact: true }).click();
  await expect
    .poll(async () =>
      (await servis.istekler('arama')).map(({ query }) => `${query.bolum} ${query.s}`),
    )
    .toEqual(['kesfet en-yeniler', 'kitaplar yukselenler', 'kitaplar en-cok-okunanlar']);

  await page.getByRole('button', { name: 'falaka', exact: true }).click();
  await page.getByRole('button', { name: 'Temizle' }).last().click();
  const sonlar = page.getByRole('button', { name: /^falaka/i });
  await expect(sonlar.filter({ visible: true })).toHaveCount(2);
  await page.getByRole('button', { name: 'Sil', exact: true }).first().click();
  await expect(sonlar.filter({ visible: true })).toHaveCount(1);
  await page.getByText('Temizle', { exact: true }).click();
  await page.getByText('Tamam', { exact: true }).click();
  await expect(page.getByText('Yakınlarda aramanız yok').last()).toBeVisible();
  expect((await servis.istekler('sonAramalar')).map(({ query }) => query.islem)).toEqual(
    expect.arrayContaining(['cek', 'ekle', 'sil', 'temizle']),
  );
});

test('a scanned code is looked up once; a link opens only when the reader agrees', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/ara?q=roman' });
  await page.getByRole('button', { name: 'Barkod tara' }).click();
  const okut = async (kod: string) => {
    await page.getByPlaceholder('ISBN / QR').fill(kod);
    await page.getByPlaceholder('ISBN / QR').press('Enter');
  };
  await okut('bilinmeyen');
  await expect(page.getByText('Bu kodla bir kayıt bulunamadı.').first()).toBeVisible();
  await okut('bilinmeyen');
  await okut('https://example.org/');
  await page.getByRole('button', { name: 'Hayır' }).click();
  await okut('9789750719004');
  await sayfada('kitap/[idSeo]');
  expect((await servis.istekler('isbnAra')).map(({ query }) => query.kod)).toEqual([
    'bilinmeyen',
    'https://example.org/',
    '9789750719004',
  ]);
});
