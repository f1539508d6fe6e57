import type { Page } from '@playwright/test';
import { expect, test } from './temel';

/**
 * The function runs in the browser and sees no variables of the test, so the name is handed over
 * as an argument. Without a device the result is undefined, which equals no count.
 */
const reklamAgi = (page: Page, islem: string) =>
  page.evaluate(
    (ad) =>
      window.__device?.cagrilar.filter((c) => c.servis === 'reklamAgi' && c.islem === ad).length,
    islem,
  );
const metin = (yazi: string) => ({ renderTuru: 'metin', metin: yazi });
const reklamliAkis = [
  metin('Önceki satır'),
  { renderTuru: 'reklam', boyut: 'mediumRectangle', id: '' },
  metin('Sonraki satır'),
];

test('a member promotes a post from its statistics', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/gonderi/3013' });
  await page.getByRole('button', { name: 'Gönderi İstatistikleri' }).last().click();
  await page.getByRole('button', { name: 'Reklam Oluştur' }).click();
  await expect(page.getByText('Reklam yapılacak gönderi:')).toBeVisible();

  const kaydet = page.getByRole('button', { name: 'Kaydet', exact: true }).last();
  await kaydet.click();
  await expect(page.getByText('Toplam harcanacak tutarı girmelisiniz.')).toBeVisible();
  // 20 is below the minimum of 50: the hint appears while typing, and saving is refused as well.
  await page.getByPlaceholder('Örnek: 500').fill('20');
  await expect(page.getByText('en az ₺50 olmalıdır')).toBeVisible();
  await kaydet.click();
  await expect(page.getByText('Toplam bütçe en az ₺50 olmalıdır.')).toBeVisible();
  // A refusal takes nothing that was typed.
  await expect(page.getByPlaceholder('Örnek: 500')).toHaveValue('20');

  await page.getByPlaceholder('Örnek: 500').fill('300');
  await expect(page.getByText('tahmini 30bin gösterim')).toBeVisible();
  const site = page.waitForEvent('popup');
  await kaydet.click();
  await expect(page.getByText('Reklamınız başarıyla oluşturuldu.')).toBeVisible();
  expect((await site).url()).toMatch(/\/reklamlar\/reklamlar\?id=\d+$/);
  await expect(page.getByText('Reklam yapılacak gönderi:')).toBeHidden();
  const istekler = await servis.istekler('v2/reklamlar/reklamlar/ekle');
  // The body is a list of pairs. Other fields may be among them in any order, and the daily budget
  // that was left alone goes out as '0'.
  expect(istekler.at(-1)?.body).toEqual(
    expect.arrayContaining([
      ['gonderiId', '3013'],
      ['toplamButce', '300'],
      ['gunlukButce', '0'],
    ]),
  );
});

test('an ad that comes late or never moves no row', async ({ ac, page, servis }) => {
  // An empty value lets the ad come, 'failed' does not. In both cases the row below must keep the
  // exact box that it had at first.
  for (const ads of ['', 'failed']) {
    await servis.ilkSatirlar(reklamliAkis);
    await ac({ member: 'ayse', ads });
    const yer = () => page.getByText('Sonraki satır').boundingBox();
    await expect(page.getByText('Sonraki satır')).toBeVisible();
    const once = await yer();
    await expect.poll(() => reklamAgi(page, 'banner')).toBe(1);
    if (ads) await expect(page.getByText('Reklam', { exact: true })).toBeHidden();
    else await expect(page.getByText('300 × 250')).toBeVisible();
    expect(await yer()).toEqual(once);
  }
});

test('an ad that does not come leaves no hole among the conversations', async ({
  ac,
  page,
  servis,
}) => {
  const gonderiler = [metin('İlk'), { renderTuru: 'nativeKonusmaReklam' }, metin('İkinci')];
  const aralik = async () => {
    const [ilk, ikinci] = await Promise.all(
      ['İlk', 'İkinci'].map((yazi) => page.getByText(yazi, { exact: true }).boundingBox()),
    );
    // The distance between the tops of both rows, which grows by whatever stands between them.
    return (ikinci?.y ?? 0) - (ilk?.y ?? 0);
  };
  for (const ads of ['failed', '']) {
    await ac({ member: 'ayse', ads });
    await servis.cevapla({ path: 'mesajlar', times: 9, body: { bilgi: 1, gonderiler } });
    await page.getByRole('tab', { name: /^Mesajlar/ }).click();
    await expect(page.getByText('İkinci', { exact: true })).toBeVisible();
    // One that comes may be there already.
    if (ads) expect(await aralik()).toBeLessThan(100);
    await expect.poll(() => reklamAgi(page, 'yerelReklamCek')).toBe(1);
    if (!ads) await expect(page.getByText('Sponsored')).toBeVisible();
    else await page.waitForTimeout(600);
    // With 'failed' the rows must lie less than 100 apart, and with an ad at least 100. The pause
    // before it gives a hole time to open.
    expect((await aralik()) < 100).toBe(!!ads);
  }
});

test('a premium member sees no ad and is never asked for consent', async ({ ac, page, servis }) => {
  // The app starts without knowing that the member is premium, and must ask for nothing until it
  // does.
  await servis.cevapla({ path: 'v2/hesap/uye-bilgileri', delay: 800 });
  await servis.ilkSatirlar(reklamliAkis);
  await ac({ member: 'emily', ads: 'consent' });
  await expect(page.getByText('Sonraki satır')).toBeVisible();
  // Something that must not happen cannot be awaited, so this outlasts the delay of 800.
  await page.waitForTimeout(2000);
  await expect(page.getByText('Reklam', { exact: true })).toBeHidden();
  expect(await reklamAgi(page, 'baslat')).toBe(0);
});
