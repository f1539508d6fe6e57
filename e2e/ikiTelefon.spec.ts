/*
 * Checks that a form, a post edit or a private note left open in the app takes in what the same
 * member has saved elsewhere and gives none of it back. The other phone is played by a direct POST
 * that borrows the headers of a request the page made itself, sent while the page is hidden. A
 * table of forms feeds one shared test, while the post and the note have their own because they
 * take in the change differently. In each case the field must be open before the other phone
 * writes.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, gorunurluk, type Servis, test } from './temel';

/** While the app is behind others on this phone, the member's other phone sends something. */
async function digerTelefon(
  page: Page,
  servis: Servis,
  yol: string,
  alanlar: Record<string, string>,
) {
  // Once it has noticed, the app tells how long it was used, from a second on.
  await page.waitForTimeout(1500);
  // The page has to be hidden before the write and shown after it, since the return is what the
  // tests rely on for the app to catch up.
  await gorunurluk(page, 'hidden');
  const kullanimlar = () => servis.istekler('v2/uyeler/diger/gunlukKullanimEkle');
  // The usage report proves that the app has noticed being hidden. Writing earlier would race with
  // that.
  await expect.poll(async () => (await kullanimlar()).length).toBeGreaterThan(0);
  const [istek] = await servis.istekler('v2/hesap/uye-bilgileri');
  // These four belong to the borrowed request's own connection and body. The new fetch sets its
  // own, with a form content type taken from URLSearchParams.
  const basliklar = Object.entries(istek?.headers ?? {}).filter(
    ([ad]) => !['host', 'connection', 'content-length', 'content-type'].includes(ad),
  );
  const cevap = await fetch(`${servis.adres}/${yol}`, {
    method: 'POST',
    headers: Object.fromEntries(basliklar),
    body: new URLSearchParams(alanlar),
  });
  // A refusal comes as a field in the JSON, so a reply that parses is not enough to know that the
  // write was taken.
  expect(await cevap.json()).not.toHaveProperty('hata');
  await gorunurluk(page, 'visible');
}
/**
 * Gives an empty object while nothing has been sent, so a poll on it simply tries again.
 */
const sonGiden = async (servis: Servis, yol: string) =>
  Object.fromEntries((await servis.istekler(yol)).at(-1)?.body ?? []);

/**
 * Computed so that the tab pressed and the year sent agree whenever the tests run.
 */
const sene = String(new Date().getFullYear() + 1);
const secimler = { konularId: '2', kategoriId: '2', telifId: '1', hedefKitleId: '1', dilId: '1' };
const baslik = (page: Page) => page.getByPlaceholder('Başlık');
const menudenDuzenle = async (page: Page) => {
  await page.getByRole('button', { name: 'Sayfa seçenekleri' }).last().click();
  await page
    .getByText(/ düzenle$/i)
    .last()
    .click();
};
/**
 * One row of the shared test. The expected result is oradan with the single field of buradan laid
 * over it, and each oradan holds the text "Tabletten.", which the test waits for on the page.
 */
type Form = {
  ad: string;
  member?: string;
  link?: string;
  /** What a reader presses to get to the form. */
  formuAc?: (page: Page) => Promise<void>;
  /**
   * Both the other phone and the form itself post here, so their requests are counted together.
   */
  yol: string;
  oradan: Record<string, string>;
  buradan: [alan: string, yazilan: string];
  alan: (page: Page) => Locator;
  gonder: string;
};
const formlar: Form[] = [
  {
    ad: 'a story',
    link: '/hikayeler/ekle?id=2',
    yol: 'v2/hikayeler/ekle',
    oradan: { id: '2', baslik: 'Ada', aciklama: 'Tabletten.', ...secimler },
    buradan: ['baslik', 'Buradan'],
    alan: (page) => page.getByRole('textbox', { name: 'Başlık' }),
    gonder: 'GÜNCELLE',
  },
  {
    ad: 'a video',
    link: '/videolar/ekle?id=2',
    yol: 'v2/videolar/ekle',
    oradan: { id: '2', baslik: 'Raflar', aciklama: 'Tabletten.', konuId: '2' },
    buradan: ['baslik', 'Buradan'],
    alan: baslik,
    gonder: 'GÜNCELLE',
  },
  {
    ad: 'a reading goal',
    formuAc: async (page) => {
      await page.getByRole('button', { name: 'Yeni gönderi' }).click();
      await page.getByText('Okuma Hedefi', { exact: true }).click();
      await page.getByRole('tab', { name: sene }).click();
    },
    yol: 'okumaHedefiKaydet',
    oradan: { sene, hedef: '12', metin: 'Tabletten.' },
    buradan: ['hedef', '24'],
    alan: (page) => page.getByLabel('Hedefiniz'),
    gonder: 'HEDEFİ GÜNCELLE',
  },
  {
    ad: 'a group',
    link: '/mesajlar/803/bilgiler',
    formuAc: (page) => page.getByRole('button', { name: 'Düzenle', exact: true }).click(),
    yol: 'v2/mesajlar/gruplar/duzenle',
    oradan: { grupId: '803', baslik: 'Cuma', aciklama: 'Tabletten.', herkesDavetEtsin: '0' },
    buradan: ['baslik', 'Buradan'],
    alan: (page) => page.getByRole('textbox', { name: 'Grup adı' }),
    gonder: 'Kaydet',
  },
  {
    ad: 'a topic',
    link: '/konular/olustur?id=2',
    // Nothing is pressed here. It waits for a name of at least one character, so the stored topic
    // is in the form before the other phone changes it.
    formuAc: (page) => expect(page.getByPlaceholder(/^Örneğin/)).toHaveValue(/./),
    yol: 'konuOlustur',
    oradan: { id: '2', adi: 'Ada', aciklama: 'Tabletten.', kategorilerId: '1,2' },
    buradan: ['adi', 'Buradan'],
    alan: (page) => page.getByPlaceholder(/^Örneğin/),
    gonder: 'Gönder',
  },
  {
    ad: 'a book',
    member: 'mehmet',
    link: '/kitap/falaka--4',
    formuAc: menudenDuzenle,
    yol: 'kutuphanecilik/kitaplar/duzenle',
    oradan: { id: '4', adi: 'Falaka', yazarid: '9,11', sayfasayisi: '96', bilgi: 'Tabletten.' },
    buradan: ['yayinevi', 'Buradan'],
    alan: (page) => page.getByRole('textbox', { name: 'Yayınevi' }),
    gonder: 'GÖNDER',
  },
];

for (const { ad, member = 'ayse', link, formuAc, yol, oradan, buradan, alan, gonder } of formlar) {
  test(`the form of ${ad}, open since before, takes back nothing that another phone has changed`, async ({
    ac,
    page,
    servis,
  }) => {
    await ac({ member, ...(link && { link }) });
    await formuAc?.(page);
    await expect(alan(page)).toBeVisible();
    await digerTelefon(page, servis, yol, oradan);
    await expect(page.getByText('Tabletten.').last()).toBeVisible();
    const [alanAdi, yazilan] = buradan;
    await alan(page).fill(yazilan);
    await page.getByRole('button', { name: gonder, exact: true }).click();
    // One request is the other phone's and the second is the form's own.
    await expect.poll(async () => (await servis.istekler(yol)).length).toBe(2);
    // For the group, baslik goes from "Cuma" to "Buradan", while aciklama must still be
    // "Tabletten." and herkesDavetEtsin "0". For the book, yayinevi is not in oradan and is simply
    // added.
    expect(await sonGiden(servis, yol)).toMatchObject({ ...oradan, [alanAdi]: yazilan });
  });
}

test('an unsent edit of a post stands beside what another phone has sent since', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  const ileti = page.getByPlaceholder('Ne düşünüyorsunuz?');
  const duzenle = async () => {
    await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
    await page.getByText('Düzenle', { exact: true }).last().click();
  };
  await ac({ member: 'ayse' });
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('İleti Paylaş', { exact: true }).click();
  await ileti.fill('İlk hali');
  await page.getByRole('button', { name: 'PAYLAŞ' }).last().click();
  await sayfada('gonderi/[id]');
  await duzenle();
  await expect(ileti).toHaveValue('İlk hali');
  await ileti.fill('Buradan');
  // The post was made in this test, so its id is read from the app's own last request for it.
  const id = (await servis.istekler('v2/gonderiler/iletiler/bilgiler')).at(-1)?.query.id ?? '';
  await digerTelefon(page, servis, 'iletiDuzenle', { id, ileti: 'Tabletten' });
  // Both sides changed the same text, so neither wins: the other phone's words come first, then an
  // empty line, then the unsent ones.
  await expect(ileti).toHaveValue('Tabletten\n\nBuradan');
});

test('a private note that is open follows another phone, and takes nothing back', async ({
  ac,
  page,
  servis,
}) => {
  const not = page.getByPlaceholder('Notunuz');
  await ac({ member: 'ayse', link: '/kitap/falaka--4' });
  await page.getByRole('button', { name: 'Ekle', exact: true }).click();
  await page.getByText('Özel not ekle').click();
  await expect(not).toBeVisible();
  await digerTelefon(page, servis, 'kitapNotKaydet?id=4', { not: 'Tabletten' });
  await expect(not).toHaveValue('Tabletten');
  // Typing at the end adds to the text that came in, where fill would replace it and prove nothing
  // about the merge.
  await not.press('End');
  await not.pressSequentially(' ve buradan');
  // No button is pressed, as the note is sent by itself some time after the typing.
  await expect
    .poll(() => sonGiden(servis, 'kitapNotKaydet'))
    .toMatchObject({ not: 'Tabletten ve buradan' });
});
