/*
 * Presses the buttons of posts and comments and checks what they show before the reply, after it,
 * and when it is a refusal or gets lost. Replies are mostly held back with `servis.cevapla` and
 * let go with `servis.birak`, and the screen is read in between. `ikiYerde` puts one post in two
 * places, so a change must reach both. The buttons are found by their labels, which change with
 * the state, so finding one is already a check.
 */
import type { Locator, Page } from '@playwright/test';
import { ilkListe } from '../src/features/feed/ilkListe';
import { expect, menuDisinaBas, type Servis, test } from './temel';

type Kayit = { id: number; begeniSayisi: number; arti1Sayisi: number };

/** Fills the first screen with a post, once as a card and once in a strip. */
async function ikiYerde(servis: Servis, id: number, member = 'ayse'): Promise<Kayit> {
  // The record is asked for in the member's name, so it holds what that member would be given.
  // Pass the member the app is opened as afterwards, as the deletion test does with 'mehmet'.
  const headers = { 'Q-OTURUM-KODU': `ornek-${member}` };
  const { gonderi } = await (
    await fetch(`${servis.adres}/gonderi?islemid=${id}`, { headers })
  ).json();
  const serit = { renderTuru: 'icerikWidgetV2', turu: 'gonderiler', isYatay: true };
  // The same record goes in twice, alone and inside the strip's `liste`, so both places carry one
  // id.
  await servis.ilkSatirlar([gonderi, { ...serit, baslik: 'Şerit', liste: [gonderi] }]);
  return gonderi;
}

const dugme = (page: Page, name: RegExp) => page.getByRole('button', { name }).first();
/**
 * The bracket belongs to the label of a post's button. The like button of a comment is called
 * plainly 'Beğen' and is not matched.
 */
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
  // The text before the like is the measure for the rest: it must differ after the like, be back
  // while the withdrawal waits for its reply, and differ again once that is refused.
  const once = await etkilesim.textContent();

  await begen(page).click();
  await expect(begenildi(page)).toBeVisible();
  await expect(etkilesim).not.toHaveText(once ?? '');
  // The first like comes with a hint.
  await page.getByText('Tamam').click();

  await servis.cevapla({
    path: 'gonderi_begen',
    hold: true,
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  await begenildi(page).click();
  await expect(etkilesim).toHaveText(once ?? '');
  await servis.birak();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(begenildi(page)).toBeVisible();
  await expect(etkilesim).not.toHaveText(once ?? '');
});

test('a late repost leaves a like made meanwhile, and a save is there on the next visit', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac({ member: 'ayse', link: '/gonderi/7' });
  await sayfada('gonderi/7');
  // The repost's reply is held while the like and the save are made. It was sent before them, and
  // must not put the post back to how it stood then.
  await servis.cevapla({ path: 'gonderi_paylas', hold: true });
  await dugme(page, /^Tekrar paylaş/).click();
  await page.getByText('Tekrar paylaş').click();
  await expect(dugme(page, /^Paylaşımı geri al/)).toBeVisible();
  await begen(page).click();
  await page.getByText('Tamam').click();
  await dugme(page, /^Kaydet$/).click();
  await expect(page.getByText('Gönderi kaydedildi.')).toBeVisible();
  await servis.birak();
  // The three labels are right even before the late reply has been dealt with, so without this
  // pause the checks could pass too early.
  await page.waitForTimeout(500);
  const hepsi = [/^Beğenmekten Vazgeç/, /^Paylaşımı geri al/, /^Kaydetmekten Vazgeç/];
  for (const ad of hepsi) await expect(dugme(page, ad)).toBeVisible();

  await ac({ member: 'ayse', link: '/gonderi/7' });
  for (const ad of hepsi) await expect(dugme(page, ad)).toBeVisible();
});

test('a deleted post is gone at once, and back when the service refuses', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  await ikiYerde(servis, 1, 'mehmet');
  await ac({ member: 'mehmet' });
  const kart = page.getByText('Uçakta okunacak').filter({ visible: true });
  const sil = async () => {
    // The second tap of a double tap closes nothing, and presses nothing that has risen under the finger.
    await dugme(page, /^Gönderi Seçenekleri$/).dblclick();
    await page.getByText('Gönderiyi sil').click();
    await page.getByText('Tamam').click();
  };
  // While the refusal is held, the post must be gone from the card and the strip alike; once it is
  // let go, both must be back, hence the count of 2.
  await servis.cevapla({ path: 'iletiKaldir', hold: true, body: { hata: 1 } });
  await sil();
  await expect(kart).toHaveCount(0);
  await servis.birak();
  await expect(kart).toHaveCount(2);
  await sil();
  await expect(kart).toHaveCount(0);
  // A post that comes back after a deletion would do so a moment later, so its absence is checked
  // again after a pause.
  await page.waitForTimeout(500);
  await expect(kart).toHaveCount(0);
});

test("a post's menu says what the service holds, wherever the post was changed", async ({
  ac,
  page,
  servis,
  git,
  sayfada,
}) => {
  await ac();
  await ikiYerde(servis, 4);
  await ac({ member: 'ayse' });
  const menuAc = () =>
    dugme(page, /^Gönderi Seçenekleri$/)
      .and(page.locator(':visible'))
      .click();
  // The first text offers to turn notices on, the second says that they are on. The cast tells the
  // compiler that there are exactly two, which `map` alone doesn't.
  const [ac1, acildi] = ['Yorum bildirimlerini aç', 'Yorum bildirimleri açıldı'].map((ad) =>
    page.getByText(ad, { exact: true }),
  ) as [Locator, Locator];
  await menuAc();
  await menuDisinaBas(page, ac1);
  await expect(ac1).toBeHidden();

  await git('/gonderi/4');
  await sayfada('gonderi/4');
  await page.getByRole('button', { name: 'Gönderi Seçenekleri' }).last().click();
  await servis.cevapla({ path: 'gonderi_takipet', hold: true });
  await ac1.click();
  // Opened again before the reply.
  await page.getByRole('button', { name: 'Gönderi Seçenekleri' }).last().click();
  await expect(acildi).toBeVisible();
  await servis.birak();
  await expect(page.getByText('Yeni yorumları bildirim olarak alacaksınız.')).toBeVisible();
  await expect(acildi).toBeVisible();
  await menuDisinaBas(page, acildi);
  await expect(acildi).toBeHidden();

  // The list, read anew, brings a record that knows nothing of the change.
  await dugme(page, /^Geri$/).click();
  // Counting the reads so far lets the drag below prove itself: pulling the list from 300 down to
  // 700 must cause exactly one more. The steps in between make it a drag instead of a jump.
  const okunan = (await servis.istekler(ilkListe.url)).length;
  await page.mouse.move(150, 300);
  await page.mouse.down();
  await page.mouse.move(150, 700, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => (await servis.istekler(ilkListe.url)).length).toBe(okunan + 1);
  await menuAc();
  await expect(acildi).toBeVisible();
});

test('a press that arrived though its answer was lost shows so: a save, a row of the menu, a like of a comment', async ({
  ac,
  page,
}) => {
  // `fetch` lets the request reach the service, which does its work, and `abort` then hides the
  // answer from the app. It holds for one request, so it has to be set up anew before each press
  // that is to be lost.
  const kaybet = (yol: string) =>
    page.route(`**/${yol}?*`, (giden) => giden.fetch().then(() => giden.abort()), { times: 1 });
  await ac({ member: 'ayse', link: '/gonderi/7' });
  await kaybet('kaydet');
  await dugme(page, /^Kaydet$/).click();
  await expect(dugme(page, /^Kaydetmekten Vazgeç/)).toBeVisible();

  const menu = page.getByRole('button', { name: 'Gönderi Seçenekleri' }).last();
  await kaybet('gonderi_takipet');
  await menu.click();
  await page.getByText('Yorum bildirimlerini aç', { exact: true }).click();
  await menu.click();
  const acildi = page.getByText('Yorum bildirimleri açıldı', { exact: true });
  await expect(acildi).toBeVisible();
  await menuDisinaBas(page, acildi);

  const sayi = page.getByText(/^\d+ Beğeni$/).first();
  const once = Number.parseInt((await sayi.textContent()) ?? '', 10);
  const kalp = page.getByRole('button', { name: 'Beğen', exact: true }).first();
  await kaybet('gonderi_yorum_begen');
  // The wait starts together with the press, so the failure can't slip by before anyone listens.
  await Promise.all([page.waitForEvent('requestfailed'), kalp.click()]);
  await expect(sayi).toHaveText(`${once} Beğeni`);
  // With 3 likes at first, the count is still 3 after the lost answer and must be 4 after this
  // second press, although the service has by then had two requests for the same comment.
  await kalp.click();
  await page.waitForTimeout(500);
  await expect(sayi).toHaveText(`${once + 1} Beğeni`);
});
