/*
 * Checks how a post's card behaves: the double tap, the spoiler cover, the quoted post, a text
 * without its long form and the row of buttons. The posts are fetched straight from the service,
 * changed where a case needs it, and planted as its first rows or as a fixed reply. This has to
 * happen before the member's app is opened, as the page then loads what was planted.
 */
import { expect, test } from './temel';

/**
 * Posts are chosen by their distance from this id, so adding 15 asks for post 3016.
 */
const HAZIR = 3001;

/** What the app has told the service about a post. */
const anlatilanlar = (istekler: { body: [string, string][] }[]) =>
  istekler.map(({ body }) => Object.fromEntries(body)).map((b) => b.turu ?? b.gosterimTuru);

test('two taps like a post; what the member saw and did is told', async ({ ac, page, servis }) => {
  await ac();
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=${HAZIR + 15}`)).json();
  await servis.ilkSatirlar([gonderi]);
  await ac({ member: 'ayse' });
  const yazi = page.getByText('Kütüphanedeki ortak masada');
  await yazi.dblclick();
  await expect(page.getByRole('button', { name: /^Beğenmekten Vazgeç/ })).toBeVisible();
  const [begeni] = await servis.istekler('gonderi_begen');
  // The like is marked as made by two taps, and the query holds text, so the id is compared as a
  // string.
  expect(begeni?.query).toMatchObject({ id: String(gonderi.id), islem: 'begen', cift: '1' });
  // One double tap is told as two events, the like and the way it was made, in this order.
  await expect
    .poll(async () => anlatilanlar(await servis.istekler('v2/gonderiler/analiz/etkilesimEkle')))
    .toEqual(['begen', 'begenCift']);
  await expect
    .poll(async () => anlatilanlar(await servis.istekler('v2/gonderiler/analiz/gosterimEkle')))
    .toEqual(['stats', 'gorme']);
});

test('a warning opens and closes; a quoted post leads to its own page', async ({
  ac,
  page,
  servis,
  sayfada,
}) => {
  await ac();
  const al = async (id: number) =>
    (await (await fetch(`${servis.adres}/gonderi?islemid=${id}`)).json()).gonderi;
  const [alintilayan, uyarili] = [await al(HAZIR + 1), await al(HAZIR + 3)];
  // The covered post goes first, the quoting one after it.
  await servis.ilkSatirlar([uyarili, alintilayan]);
  await ac({ member: 'ayse' });
  const yazi = page.getByText('son otuz sayfasını');
  await expect(page.getByText('Sürprizbozan içerebilir')).toBeVisible();
  await expect(yazi).toBeHidden();
  await page.getByText('Göster', { exact: true }).click();
  await expect(yazi).toBeVisible();
  await page.getByText('Gizle', { exact: true }).click();
  await expect(yazi).toBeHidden();

  const { gonderi } = alintilayan.alt.gonderi_alintilamalar;
  // Clicks a point just inside the quoted text by its coordinates, so whatever lies there gets the
  // tap as it would from a finger.
  const kutu = await page.getByText(gonderi.alt.sozler.sozParse.parse[0]).boundingBox();
  await page.mouse.click((kutu?.x ?? 0) + 20, (kutu?.y ?? 0) + 10);
  // The id is the quoted post's, not that of the post around it.
  await sayfada(`gonderi/${gonderi.id}`);
});

test('a quote that has no full form keeps its words when the whole text is asked for', async ({
  ac,
  page,
  servis,
}) => {
  await ac();
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=2`)).json();
  // Without the long form the page must fall back to the short text when the link asks for all of
  // it.
  delete gonderi.alt.sozler.sozUzunParse;
  await servis.cevapla({ path: 'gonderi', body: { bilgi: 1, gonderi, gonderiler: [] } });
  await ac({ member: 'ayse', link: '/gonderi/2?oku=1' });
  await expect(page.getByText(/^Şimdiye kadar tesadüf ettiğim/).last()).toBeInViewport();
});

test('the buttons under a post stand in one row on small phones, in any language', async ({
  ac,
  page,
  servis,
}) => {
  const { gonderi } = await (await fetch(`${servis.adres}/gonderi?islemid=7`)).json();
  // The everyday counts leave paylasimSayisi as the post has it, while the popular ones replace it
  // too and are longer.
  const olagan = { begeniSayisi: 940, yorumSayisi: 140, gosterimSayisi: 9800 };
  const populer = {
    begeniSayisi: 12_345,
    paylasimSayisi: 345,
    yorumSayisi: 1234,
    gosterimSayisi: 234_567,
  };
  for (const [width, locale, member, begen, kaydet, sayilar] of [
    [360, 'en-GB', 'emily', /^Like /, 'Save', olagan],
    [360, 'tr-TR', 'ayse', /^Beğen /, 'Kaydet', populer],
    [320, 'tr-TR', 'ayse', /^Beğen /, 'Kaydet', olagan],
    [390, 'tr-TR', 'ayse', /^Beğen /, 'Kaydet', olagan],
  ] as const) {
    // Clears what the previous round planted, so each size starts afresh.
    await servis.sifirla();
    await servis.ilkSatirlar([{ ...gonderi, ...sayilar }]);
    await page.setViewportSize({ width, height: 640 });
    await ac({ locale, member });
    const ilk = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
    await expect(ilk(begen)).toBeVisible();
    const [sol, sag] = [await ilk(begen).boundingBox(), await ilk(kaydet).boundingBox()];
    // Tops less than 10 pixels apart count as one row. If both buttons had no box, 0 and 99 would
    // fail.
    expect(Math.abs((sol?.y ?? 0) - (sag?.y ?? 99))).toBeLessThan(10);
    // The word beside the count stands there whole or not at all.
    const kelime = page.getByText(/^(Yorum|Comments)$/);
    // Only the widest screen has room for the word. On the others not even a part of it may show.
    if (width === 390) await expect(kelime).toBeInViewport({ ratio: 1 });
    else await expect(kelime).not.toBeInViewport();
  }
});
