/*
 * Checks what a reader meets when the app starts: the language, a stored sign-in, failed loads and
 * how much code runs before the first row. Several tests are made from tables, one test for each
 * row, with the row's values in the title. The address of the first list is imported from the
 * app's own source, so the test follows it when it changes. Where an answer is prepared, this
 * happens before `ac`, because the app asks as soon as it opens.
 */
import { ilkListe } from '../src/features/feed/ilkListe';
import { expect, test } from './temel';

/**
 * Each row holds the phone's locale, the language the app should choose, a page title and the text
 * of the follow button. German has no texts of its own here, so 'de-DE' expects 'tr'.
 */
const diller = [
  ['en-GB', 'en', 'Readers', 'Follow'],
  ['az-AZ', 'az', 'Oxucular', 'İzlə'],
  ['de-DE', 'tr', 'Okurlar', 'Takip Et'],
] as const;

for (const [locale, dil, baslik, takipEt] of diller) {
  test(`a visitor with a phone in ${locale} gets the app and its content in "${dil}"`, async ({
    ac,
    page,
    servis,
  }) => {
    await ac({ locale, link: '/okurlar' });
    await expect(page.getByText(baslik, { exact: true }).last()).toBeVisible();
    await expect(page.getByRole('button', { name: takipEt, exact: true }).last()).toBeVisible();
    const [istek, ...fazlasi] = await servis.istekler(ilkListe.url);
    // The rest of the list has to be empty: a start asks for the first list once, already in the
    // right language.
    expect(fazlasi).toEqual([]);
    expect(istek?.query).toMatchObject({ hl: dil, sayfa: '1', kume: '-1', z: '0' });
    expect(istek?.headers['q-oturum-kodu']).toBeFalsy();
  });
}

test('an English reader is asked in English', async ({ ac, page }) => {
  await ac({ locale: 'en-US', member: 'ayse', link: '/okurlar' });
  await page.getByRole('button', { name: 'Following', exact: true }).first().click();
  await expect(page.getByText('Are you sure you want to unfollow?')).toBeVisible();
  await expect(page.getByText('Continue', { exact: true })).toBeVisible();
});

test('a stored sign-in is there after a restart', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse' });
  await expect(page.getByText('@ayse').first()).toBeAttached();
  await page.reload();
  await expect(page.getByText('@ayse').first()).toBeAttached();
  const istekler = await servis.istekler('v2/hesap/uye-bilgileri');
  // One request before the reload and at least one after it. This check is needed beside the next,
  // since `every` is also true for an empty list.
  expect(istekler.length).toBeGreaterThan(1);
  expect(istekler.every(({ headers }) => headers['q-oturum-kodu'] === 'ornek-ayse')).toBe(true);
});

test('a start that the service does not answer says so, and can be tried again', async ({
  ac,
  page,
  git,
  sayfada,
  servis,
}) => {
  // Many failures rather than one: the app asks again on its own and with each screen, and a
  // single one would be used up at once.
  await servis.cevapla({ path: 'v2/hesap/uye-bilgileri', times: 99, status: 503 });
  await ac({ member: 'ayse' });
  const yenidenDene = page.getByRole('button', { name: 'Yeniden Dene', exact: true });
  for (const sekme of [/^Profil/, /^Kitaplığım/, /^Mesajlar/]) {
    await page.getByRole('tab', { name: sekme }).click();
    await expect(yenidenDene).toBeVisible();
  }
  for (const form of ['hikayeler/ekle', 'ileti-paylas']) {
    await git(`/${form}`);
    // Waits for the form's own page; otherwise the last button could still be that of the screen
    // before.
    await sayfada(form);
    await expect(yenidenDene.last()).toBeInViewport();
  }
  // Once the service is well the app may ask again by itself: then the button is gone already.
  const dugme = await yenidenDene.last().elementHandle();
  await servis.sifirla();
  // The handle is bound to one element, and a dispatched event does not wait for it to be visible.
  // A normal click would wait for a button that may never return.
  await dugme?.dispatchEvent('click');
  await expect(page.getByPlaceholder('Ne düşünüyorsunuz?')).toBeVisible();
  await page.getByRole('button', { name: 'Kapat' }).last().click();
  await page.getByRole('tab', { name: /^Mesajlar/ }).click();
  await expect(page.getByText('Mehmet Kaya').last()).toBeVisible();
});

/**
 * Each row holds the page to open, the request that fails once, and a text that appears only when
 * its content has loaded.
 */
const sayfalar = [
  ['/kitaplar', 'v2/kesfet/kitapListeleri', 'En çok okunan kitaplar'],
  ['/geri-bildirim', 'v2/genel/geriBildirimler/formCek', 'En çok neyi seviyorsunuz?'],
] as const;

for (const [link, path, icerik] of sayfalar) {
  test(`${link} says at once that it did not load, and can be tried again`, async ({
    ac,
    page,
    servis,
  }) => {
    await servis.cevapla({ path, status: 503 });
    await ac({ member: 'ayse', link });
    await page.getByText('YENİDEN DENE').click();
    await expect(page.getByText(icerik)).toBeVisible();
  });
}

test('a dark phone gets a dark app from the first picture on', async ({ ac, page }) => {
  await ac({ scheme: 'dark', link: '/okurlar' });
  await expect(page.getByText('Mehmet Kaya').last()).toHaveCSS('color', 'rgb(255, 255, 255)');
});

/**
 * Only the first row sets an error status. The others have to be noticed by the content itself or
 * by the missing connection.
 */
const arizalar = [
  ['an HTML page', { text: '<html>Bad gateway</html>', status: 502 }],
  ['broken JSON', { text: '{"bilgi":1,' }],
  ['an empty body', { text: '' }],
  ['JSON null', { text: 'null' }],
  ['a dropped connection', { drop: true }],
] as const;

for (const [ad, ariza] of arizalar) {
  test(`${ad} in the place of a list is told, and trying again works`, async ({
    ac,
    page,
    servis,
  }) => {
    await servis.cevapla({ path: 'v2/okurlar/genel-bakis', times: 9, ...ariza });
    await ac({ link: '/okurlar' });
    const yenidenDene = page.getByText('YENİDEN DENE');
    await expect(yenidenDene).toBeVisible();
    // Has to come before the click, or trying again would meet the next of the nine prepared
    // failures.
    await servis.sifirla();
    await yenidenDene.click();
    await expect(page.getByText('@mehmet').last()).toBeVisible();
  });
}

const ilkSatir = { renderTuru: 'metin', metin: 'İlk satır' };

/**
 * The same word is used in each kind of refusal, so one search at the end covers them all.
 */
const retler = [
  ['a sign-in', { hataTuru: 'oturum', hataMesaji: 'Ret' }],
  ['a message', { hataMesaji: 'Ret' }],
  ['an alert', { alertMesaji: 'Ret' }],
] as const;

for (const [ad, ret] of retler) {
  test(`${ad} in reply to what the reader did not ask for shows nothing`, async ({
    ac,
    page,
    servis,
  }) => {
    const headers = { 'Q-OTURUM-KODU': 'ornek-ayse', 'Api-V2': '1' };
    // The member's real data is fetched first and then given as a fixed answer, because the '*'
    // below refuses the rest. Without it the app would not know who is signed in.
    const uye = await (await fetch(`${servis.adres}/v2/hesap/uye-bilgileri`, { headers })).json();
    await servis.cevapla({ path: 'v2/hesap/uye-bilgileri', times: 99, body: uye });
    await servis.ilkSatirlar([ilkSatir]);
    await servis.cevapla({ path: '*', times: 99, body: { hata: 1, ...ret } });
    await ac({ member: 'ayse' });
    await expect(page.getByText(ilkSatir.metin)).toBeVisible();
    await expect.poll(() => servis.istekler('v2/uyeler/noktalar/cek')).toHaveLength(1);
    // A count of zero is true at once, so the test first waits for the request and then gives a
    // message half a second to appear.
    await page.waitForTimeout(500);
    await expect(page.getByText('Ret')).toHaveCount(0);
  });
}

/**
 * `ilkSatirda` is a copy of the numbers at the moment the first row appears, and is missing until
 * then.
 */
type Sayilar = { dosya: number; ilkSatirda?: { dosya: number; gorunum: number } };

test('a start runs and draws little before its first row; the code of other screens waits for them', async ({
  ac,
  page,
  servis,
  git,
}) => {
  await servis.ilkSatirlar([ilkSatir]);
  // Runs in the page before its own scripts. It cannot see variables of the test, so the text of
  // the row is passed in as an argument.
  await page.addInitScript((satir) => {
    // Counts the source files that have run.
    const pencere = window as unknown as Record<string, unknown> & { sayilar: Sayilar };
    const sayilar: Sayilar = { dosya: 0 };
    pencere.sayilar = sayilar;
    let tanimla: (dosya: (...a: unknown[]) => unknown, ...kalan: unknown[]) => void;
    // `__d` is how the bundle registers its modules. The setter keeps the real function, and the
    // getter hands out one that wraps each module. The count rises when a module runs, not when it
    // is registered, so code that is loaded but unused does not count.
    Object.defineProperty(window, '__d', {
      set: (islev) => {
        tanimla = islev;
      },
      get:
        () =>
        (dosya: (...a: unknown[]) => unknown, ...kalan: unknown[]) =>
          tanimla(
            (...a: unknown[]) => {
              sayilar.dosya++;
              return dosya(...a);
            },
            ...kalan,
          ),
    });
    // Looks once per frame until the row is in the document. The `?.` is needed because the first
    // looks may come before there is a body.
    requestAnimationFrame(function bak() {
      if (!document.body?.textContent?.includes(satir)) return requestAnimationFrame(bak);
      const gorunum = document.querySelectorAll('#root *').length;
      sayilar.ilkSatirda = { dosya: sayilar.dosya, gorunum };
    });
  }, ilkSatir.metin);
  const say = () => page.evaluate(() => (window as unknown as { sayilar: Sayilar }).sayilar);
  await ac({ member: 'ayse' });
  await expect(page.getByText('Keşfet')).toBeAttached();
  // Read after the drawer is there, so that its modules belong to the start and not to the page
  // opened next.
  const { dosya: once, ilkSatirda } = await say();
  // Today 1291 files, most of them the libraries'; the member is known by then, and brings 25 of them. What a feature
  // adds here, every start waits for.
  expect(ilkSatirda?.dosya).toBeLessThan(1310);
  expect(ilkSatirda?.gorunum).toBeLessThan(170);
  await git('/okurlar');
  await expect(page.getByText('@mehmet').last()).toBeVisible();
  // A higher count shows that the code of this page had not run before it was opened.
  expect((await say()).dosya).toBeGreaterThan(once);
});
