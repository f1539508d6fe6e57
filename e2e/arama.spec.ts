/*
 * Checks the search in a browser: its results, the list of recent searches, and the scanner for
 * codes, typed or on a photo. The tests steer the service through servis and judge both what is
 * shown and which requests were made, as an unneeded request can't be seen on the page. The last
 * test holds an answer back, so that it arrives after the reader has cleared the list it belongs
 * to.
 */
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
  // The box still holds falaka from before the book was opened, so Enter searches for it without
  // new typing.
  await kutu.press('Enter');
  await sayfada('AramaSonuclar2i');

  await page.getByRole('tab', { name: 'Kitaplar' }).last().click();
  await page.getByText('En ilgililer', { exact: true }).click();
  await page.getByText('En çok okunanlar', { exact: true }).click();
  // Opening the results, changing the section and changing the order ask once each, and the
  // section keeps its own order until one is chosen.
  await expect
    .poll(async () =>
      (await servis.istekler('arama')).map(({ query }) => `${query.bolum} ${query.s}`),
    )
    .toEqual(['kesfet en-yeniler', 'kitaplar yukselenler', 'kitaplar en-cok-okunanlar']);

  await page.getByRole('button', { name: 'falaka', exact: true }).click();
  await page.getByRole('button', { name: 'Temizle' }).last().click();
  const sonlar = page.getByRole('button', { name: /^falaka/i });
  // Two entries begin with falaka in either case: the search itself and the book opened from it.
  // Only visible ones count, as a page underneath may still be in the document.
  await expect(sonlar.filter({ visible: true })).toHaveCount(2);
  await page.getByRole('button', { name: 'Sil', exact: true }).first().click();
  await expect(sonlar.filter({ visible: true })).toHaveCount(1);
  // This one is the text that empties the whole list, and it has to be confirmed; the button of
  // the same name above emptied the box.
  await page.getByText('Temizle', { exact: true }).click();
  await page.getByText('Tamam', { exact: true }).click();
  await expect(page.getByText('Yakınlarda aramanız yok').last()).toBeVisible();
  // Asks only that each kind of request was made, in any order and any number.
  expect((await servis.istekler('sonAramalar')).map(({ query }) => query.islem)).toEqual(
    expect.arrayContaining(['cek', 'ekle', 'sil', 'temizle']),
  );
});

test('an address with another search searches again', async ({ ac, git, page, servis }) => {
  // Looks at the latest request alone, and reads the list anew at each poll.
  const aranan = async () => (await servis.istekler('arama')).at(-1)?.query.q;
  await ac({ link: '/ara?q=roman' });
  await expect.poll(aranan).toBe('roman');
  await git('/ara?q=falaka');
  await expect.poll(aranan).toBe('falaka');
  await expect(page.getByRole('button', { name: 'falaka', exact: true })).toBeVisible();
});

test('a scanned code is looked up once; a link opens only when the reader agrees', async ({
  ac,
  page,
  sayfada,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/ara?q=roman' });
  await page.getByRole('button', { name: 'Barkod tara' }).click();
  // Typing a code and pressing Enter takes the place of the camera.
  const okut = async (kod: string) => {
    await page.getByPlaceholder('ISBN / QR').fill(kod);
    await page.getByPlaceholder('ISBN / QR').press('Enter');
  };
  await okut('bilinmeyen');
  await expect(page.getByText('Bu kodla bir kayıt bulunamadı.').first()).toBeVisible();
  // The same code again must not reach the service, which the list at the end shows.
  await okut('bilinmeyen');
  await okut('https://example.org/');
  // Refused, so the link stays unopened and the scanner takes the next code.
  await page.getByRole('button', { name: 'Hayır' }).click();
  await okut('9789750719004');
  await sayfada('kitap/[idSeo]');
  // Four scans but three requests: the repeated code is left out, while the link was looked up
  // like any other code.
  expect((await servis.istekler('isbnAra')).map(({ query }) => query.kod)).toEqual([
    'bilinmeyen',
    'https://example.org/',
    '9789750719004',
  ]);
});

test('a book is found by the barcode on a photo of its back cover', async ({
  ac,
  page,
  sayfada,
}) => {
  // Drawn inside the page, where there is a canvas to draw on.
  const resim = await page.evaluate(() => {
    const cizgiler =
      '10101110110001001001011101110110111001000110101010100010011001101110100111001011100101011100101';
    const tuval = Object.assign(document.createElement('canvas'), { width: 3024, height: 4032 });
    const kalem = tuval.getContext('2d') as CanvasRenderingContext2D;
    kalem.fillStyle = '#8a5a3c';
    kalem.fillRect(0, 0, tuval.width, tuval.height);
    // From here on the label's middle is the origin. It lies away from the middle of the photo and
    // is then turned by 0.2 radians, about 11 degrees, so the code is neither centred nor
    // straight.
    kalem.translate(1900, 2900);
    kalem.rotate(0.2);
    kalem.fillStyle = '#ddd8cc';
    // The light panel reaches 400 to each side and the bars about 332, which leaves a bright
    // margin around them.
    kalem.fillRect(-400, -200, 800, 400);
    kalem.fillStyle = '#2b2724';
    // Each character is a strip 7 wide, and a run of ones is drawn as one bar: the run of three at
    // index 4 starts at 4 × 7 − 332 = −304 and is 21 wide. The 95 characters take 665, so starting
    // at −332 centres them.
    for (const { 0: cizgi, index } of cizgiler.matchAll(/1+/g))
      kalem.fillRect(index * 7 - 332, -170, cizgi.length * 7, 300);
    // Everything up to the comma is cut off, which leaves the plain base64 that Buffer.from is
    // given below.
    return tuval.toDataURL('image/jpeg', 0.8).replace(/^.*,/, '');
  });
  await ac({ member: 'ayse', link: '/ara?q=roman' });
  await page.getByRole('button', { name: 'Barkod tara' }).click();
  const sec = async (buffer: Buffer) => {
    // Watched for before the click and awaited after it, since the event could otherwise pass
    // unseen.
    const secici = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Fotoğrafı Tara' }).click();
    await (await secici).setFiles({ name: 'arka-kapak.jpg', mimeType: 'image/jpeg', buffer });
  };
  // Bytes that are no picture have to end in a message, and leave the scanner ready for the next
  // file.
  await sec(Buffer.from('not a picture'));
  await expect(page.getByText('Görselde kod bulunamadı.')).toBeVisible();
  await sec(Buffer.from(resim, 'base64'));
  await sayfada('kitap/[idSeo]');
});

test('what was searched last stands first, and what was cleared stays away', async ({
  ac,
  page,
  servis,
}) => {
  const kitap = (id: number, adi: string) => ({
    id,
    turu: 'kitap',
    icerik: { id, adi, seo_adi: 'kitap' },
  });
  const liste = [kitap(1, 'Bir'), kitap(2, 'İki'), kitap(3, 'Üç')];
  const sonlar = page.getByRole('button', { name: /^(Bir|İki|Üç)$/ }).filter({ visible: true });
  const geri = page.getByRole('button', { name: 'Geri', exact: true }).last();
  const aramayiAc = () => page.getByRole('button', { name: 'Ara', exact: true }).first().click();
  await ac({ member: 'ayse' });
  // Set before the search is opened, which is when the list is read.
  await servis.cevapla({ path: 'sonAramalar', body: { bilgi: 1, liste } });
  await aramayiAc();
  await sonlar.last().click();
  await geri.click();
  // Üç stood last and moved to the front by being opened; the other two keep their order.
  await expect(sonlar).toHaveText(['Üç', 'Bir', 'İki']);

  await page.reload();
  // Held, so that the saved list is still on its way while the reader opens a book and then clears
  // everything.
  await servis.cevapla({ path: 'sonAramalar', body: { bilgi: 1, liste }, hold: true });
  await aramayiAc();
  // Watched for from here, so that the answer cannot slip by between its release and the wait for
  // it.
  const gelen = page.waitForResponse(/sonAramalar.*cek/);
  await page.getByPlaceholder("Lirevo'da Ara").fill('falaka');
  await page.getByRole('button', { name: 'Falaka Ömer Seyfettin' }).click();
  await geri.click();
  // Empties the box first, which brings the list of recent entries back with its own Temizle.
  await page.getByRole('button', { name: 'Temizle' }).last().click();
  await page.getByText('Temizle', { exact: true }).click();
  await page.getByText('Tamam', { exact: true }).click();
  // Only now do the three old entries arrive, after the list was cleared.
  await servis.birak();
  await gelen;
  // Gives a late list the time to be drawn: without it the checks below could pass before anything
  // had a chance to come back.
  await page.waitForTimeout(300);
  await expect(page.getByText('Yakınlarda aramanız yok').last()).toBeVisible();
  await expect(sonlar).toHaveCount(0);
});
