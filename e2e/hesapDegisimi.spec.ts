/*
 * Drives the app while one account takes over from another, and checks that drafts, uploads and
 * late answers stay with the account that began them. The tests hold a request back, either
 * through `servis.cevapla` with `hold` or through a route from `tut`, switch accounts and then let
 * the request go. Whose request it was is read afterwards from the `q-oturum-kodu` header that the
 * service has recorded. A hold has to be in place before the click that sends the request, or the
 * request slips past it.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, type Servis, test } from './temel';

const ileti = (page: Page) => page.getByPlaceholder('Ne düşünüyorsunuz?');
const iletiYaz = async (page: Page) => {
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('İleti Paylaş', { exact: true }).click();
  await expect(ileti(page)).toBeVisible();
};
// The menu that opened the page may still be closing over it.
const kapat = (page: Page) =>
  expect(async () => {
    // Click and check are repeated together. The short limit of one second makes a click without
    // effect fail soon, so that `toPass` can press again.
    await page.getByRole('button', { name: 'Kapat' }).last().click();
    await expect(ileti(page)).toBeHidden({ timeout: 1000 });
  }).toPass();
const begen = (page: Page) => page.getByRole('button', { name: /^Beğen \(/ }).first();
const sec = async (page: Page, dugme: Locator, dosya: string) => {
  // The wait starts before the click and is awaited after it. The chooser opens during the click,
  // and a wait begun later could miss it.
  const secici = page.waitForEvent('filechooser');
  await dugme.click();
  await (await secici).setFiles(dosya);
};
/** Holds up the next request of a path until it is let go. */
async function tut(page: Page, yol: RegExp) {
  // The function given to `new Promise` runs at once, so `birak` already is the real resolver when
  // it is returned below.
  let birak = () => {};
  const serbest = new Promise<void>((coz) => {
    birak = coz;
  });
  // One matching request waits for `birak`; the ones after it pass untouched. If `birak` was
  // called before the request comes, it goes straight through.
  await page.route(yol, (istek) => serbest.then(() => istek.continue()), { times: 1 });
  return { birak };
}
const hesabaGec = async (page: Page, kadi: string) => {
  // The press lasts 900 ms, a long press, and the account is then chosen by its name.
  await page.getByRole('tab', { name: 'Profil' }).click({ delay: 900 });
  await page.getByText(kadi, { exact: true }).last().click();
};
/**
 * For `ayse` this gives `ornek-ayse` as the header's value. It is compared with `toMatchObject`,
 * so the request may carry other headers as well.
 */
const uyesi = (kadi: string) => ({ 'q-oturum-kodu': `ornek-${kadi}` });
/** The same, until the first screen is the new account's. */
async function hesabaGecildi(page: Page, servis: Servis, kadi: string) {
  await hesabaGec(page, kadi);
  // Only the newest `akis` request counts. On the way from ayse to emily and back, ayse's first
  // request is in the records too and must not pass for the second arrival.
  const sonAkis = async () => (await servis.istekler('akis')).at(-1)?.headers;
  await expect.poll(sonAkis).toMatchObject(uyesi(kadi));
}

test('nothing that one account has under way shows in the next, and its words wait for it', async ({
  ac,
  page,
  servis,
}) => {
  // The post is read from the service itself, so that the row on the screen and the held answer
  // below are the same post, with only its likes changed.
  const gonderi = await (await fetch(`${servis.adres}/gonderi?islemid=4`)).json();
  await servis.ilkSatirlar([gonderi.gonderi]);
  await ac({ member: 'ayse' });
  await iletiYaz(page);
  await ileti(page).fill('Ayşe’nin yarım sözü');
  await kapat(page);

  // The answer comes when the other account is on the phone.
  await servis.cevapla({
    path: 'gonderi_begen',
    hold: true,
    body: { bilgi: 1, gonderi: { ...gonderi.gonderi, begeniSayisi: 900, buton: { begeni: 1 } } },
  });
  await begen(page).click();
  await hesabaGecildi(page, servis, 'emily');
  await expect(begen(page)).toBeVisible();
  await iletiYaz(page);
  await expect(ileti(page)).toHaveValue('');
  await servis.birak();
  // The checks that follow show that something did not happen and would pass at once. The pause
  // gives the released answer time to do its work first.
  await page.waitForTimeout(500);
  await kapat(page);
  await expect(begen(page)).toBeVisible();

  await hesabaGecildi(page, servis, 'ayse');
  await iletiYaz(page);
  await expect(ileti(page)).toHaveValue('Ayşe’nin yarım sözü');
});

test('a post whose photo is still going up is published as its own member’s', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await iletiYaz(page);
  await ileti(page).fill('Ayşe’nin fotoğrafı');
  await page.getByLabel('Fotoğraf ekle').click();
  await sec(page, page.getByText('Galeriden seç'), 'assets/icon.png');
  await expect(page.getByLabel('Fotoğrafı kaldır')).toBeVisible();
  // A route catches only requests that start after it is set, so it comes before the press that
  // publishes.
  const yukleme = await tut(page, /resimYukle/);
  await page.getByRole('button', { name: 'PAYLAŞ' }).click();
  await kapat(page);
  await hesabaGecildi(page, servis, 'emily');
  yukleme.birak();
  const gonderilen = async () => (await servis.istekler('iletiEkle'))[0];
  await expect.poll(async () => (await gonderilen())?.headers).toMatchObject(uyesi('ayse'));
  // The recorded body is a list of name and value pairs. `,12` fits the pattern, while an empty
  // value or `,12,13` does not: exactly one photo belongs to the post.
  expect(Object.fromEntries((await gonderilen())?.body ?? []).resimIdler).toMatch(/^,\d+$/);
  await hesabaGecildi(page, servis, 'ayse');
  await iletiYaz(page);
  // Published words are no draft any more, so nothing waits for ayse here.
  await expect(ileti(page)).toHaveValue('');
});

test('a video post gets its file, though another member is on the phone by now', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/videolar/ekle' });
  await sec(page, page.getByText(/seç/i).first(), 'service/media/ornekVideolar/bahce.mp4');
  await page.getByRole('textbox').first().fill('Bahçede');
  const kayit = await tut(page, /videolar.ekle/);
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).last().click();
  await hesabaGecildi(page, servis, 'emily');
  kayit.birak();
  // The upload is another request than the one held. It is looked for when emily is already
  // active, and must still carry ayse's code.
  const yuklenen = async () => (await servis.istekler('v2/videolar/yukle'))[0]?.headers;
  await expect.poll(yuklenen).toMatchObject(uyesi('ayse'));
});

test('a photo on its way is shown to its member alone, who is back, and the others are told of it', async ({
  ac,
  git,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/803' });
  const foto = page.getByRole('button', { name: 'Mesaj Resim' });
  const yukleme = await tut(page, /resimGonder/);
  await sec(page, page.getByRole('button', { name: 'Galeri' }), 'assets/icon.png');
  await page.getByRole('button', { name: 'Mesaj Gönder' }).click();
  await hesabaGecildi(page, servis, 'emily');
  await git('/mesajlar/803');
  // A message of the conversation has to be there first; otherwise the zero count below could pass
  // on a page that has not loaded.
  await expect(page.getByText('Yer ayırttım, dört kişiyiz.')).toBeVisible();
  await expect(foto).toHaveCount(0);
  await hesabaGecildi(page, servis, 'ayse');
  await git('/mesajlar/803');
  // The request is still held: the photo is shown from what the app keeps for ayse. After the
  // release the count must stay 1, so the answer adds no second one.
  await expect(foto).toHaveCount(1);
  yukleme.birak();
  const duyuru = async () => (await servis.istekler('v2/mesajlar/push'))[0]?.headers;
  await expect.poll(duyuru).toMatchObject(uyesi('ayse'));
  await expect(foto).toHaveCount(1);
});

test('what a member did not get sent in a conversation waits for that member alone', async ({
  ac,
  git,
  page,
  servis,
}) => {
  // Emily is in this group as well, and has not read it.
  await ac({ member: 'ayse', link: '/mesajlar/803' });
  const gonder = page.getByRole('button', { name: 'Mesaj Gönder' });
  const kaldir = page.getByRole('button', { name: 'Kapat' });
  const red = { body: { hata: 1, hataMesaji: 'Olmadı' } };
  await sec(page, page.getByRole('button', { name: 'Galeri' }), 'assets/icon.png');
  await servis.cevapla({ path: 'v2/mesajlar/resimGonder', ...red });
  await gonder.click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  // The photo that was refused still has its button `Kapat`, which is how the test sees that it
  // waits to be sent.
  await expect(kaldir).toHaveCount(1);

  // Without a path `istekler` gives the requests of all paths, which are then sorted out by the
  // member's code.
  const uyenin = async (kadi: string) =>
    (await servis.istekler()).filter(({ headers }) => headers['q-oturum-kodu'] === `ornek-${kadi}`);
  await hesabaGecildi(page, servis, 'emily');
  await page.getByRole('tab', { name: /Mesaj/ }).click();
  await expect(page.getByText('Perşembe Okurları')).toBeVisible();
  // Seeing the list of conversations must not ask for conversation 803 in emily's name.
  expect((await uyenin('emily')).filter(({ query }) => query.id === '803')).toEqual([]);

  await hesabaGecildi(page, servis, 'ayse');
  await git('/mesajlar/803');
  await expect(kaldir).toHaveCount(1);
  await gonder.click();
  await expect(page.getByRole('button', { name: 'Mesaj Resim' })).toHaveCount(1);
});

test('a late answer signs nobody in, and nobody else out', async ({ ac, page, servis }) => {
  const oturum = () => page.evaluate(() => localStorage.getItem('oturumkodu'));
  const menuden = async (...ogeler: string[]) => {
    await page.getByRole('button', { name: 'Menü' }).click();
    for (const oge of ogeler) await page.getByText(oge, { exact: true }).last().click();
  };
  await ac({ member: 'ayse' });
  await menuden('Ayarlar', 'Hesap');
  await page.getByText('Hesabımı dondur').click();
  await page.locator('input[type=password]').fill('lirevo');
  await servis.cevapla({ path: 'hesapKapat', hold: true, body: { bilgi: 1 } });
  // Begun before the click, so that the response can't be missed however soon it is let go.
  const kapandi = page.waitForResponse(/\/hesapKapat\?/);
  await page.getByRole('button', { name: 'HESABIMI KAPAT' }).click();
  await hesabaGec(page, 'emily');
  await servis.birak();
  await kapandi;
  await page.waitForTimeout(500);
  // The answer closes ayse's account. It arrives when emily is signed in and must leave her
  // session code in place.
  expect(await oturum()).toBe('ornek-emily');

  await servis.cevapla({ path: 'v2/hesap/coklu/gecisYap', hold: true });
  const gecti = page.waitForResponse(/\/gecisYap\?/);
  await hesabaGec(page, 'ayse');
  await page.mouse.click(195, 60);
  // Opened again, the sheet still waits: of two choices the first answer would win.
  await page.getByRole('tab', { name: 'Profil' }).click({ delay: 900 });
  await expect(page.getByRole('button', { name: 'ayse ayse' })).toBeDisabled();
  await page.mouse.click(195, 60);
  await menuden('Daha Fazla', 'Çıkış Yap');
  await expect.poll(oturum).toBeNull();
  await servis.birak();
  await gecti;
  await page.waitForTimeout(500);
  // The switch to ayse was under way when emily signed out. Its answer comes last and must not
  // write a session code again.
  expect(await oturum()).toBeNull();
});
