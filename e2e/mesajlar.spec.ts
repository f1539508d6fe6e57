/*
 * Plays a member's messaging in the browser against a sample service and checks that nothing sent
 * is lost, doubled or put out of order. Messages are written through the page or put straight into
 * the service, while replies are held back, delayed, refused or dropped on the way. The outcome is
 * read from two sides: what the page shows, and which requests the service has recorded. A fault
 * has to be set up before the step that runs into it, and a held reply blocks its request until it
 * is released.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { expect, menuDisinaBas, type Servis, test } from './temel';

/**
 * A route registered with this catches one request and then expires, so a second try reaches the
 * service undisturbed.
 */
const bir = { times: 1 };
/** The service does what it is asked; nobody hears of it. */
const cevabiKaybet = (yol: Route) => yol.fetch().then(() => yol.abort());

/**
 * Filling replaces whatever the field held, so a text that came back into it has to be repeated by
 * a caller who wants to keep it. The last match is taken because screens below the current one can
 * stay mounted with a field of their own.
 */
const yaz = async (page: Page, yazi: string) => {
  await page.getByPlaceholder('Mesaj yaz...').last().fill(yazi);
  await page.getByRole('button', { name: 'Mesaj Gönder' }).last().click();
};

/**
 * Stores a message as the other reader and then announces it with the stored object from the
 * reply, so that the event and a later reading of the thread speak of the same message. The text
 * goes into the address as it is: an & or # in it would cut it short.
 */
async function mehmetYazar(servis: Servis, yazi: string) {
  const cevap = await fetch(`${servis.adres}/mesajKaydet?id=801&mesaj=${yazi}`, {
    headers: { 'q-oturum-kodu': 'ornek-mehmet' },
  });
  const { mesaj } = await cevap.json();
  await fetch(`${servis.adres}/_control/emit`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ event: 'yeniMesaj', args: [mesaj] }),
  });
}

test('two readers write to each other, also across a cut connection; nothing is lost or doubled', async ({
  ac,
  page,
  browser,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  // A page from the browser itself has a storage of its own, so the two readers can be signed in
  // side by side. The start parameters are put together by hand because the fixture steers only
  // the first page.
  const diger = await browser.newPage();
  const adres = new URLSearchParams({
    locale: 'tr-TR',
    member: 'mehmet',
    link: `${servis.adres}/mesajlar/801`,
  });
  await diger.goto(`${servis.adres}/?${adres}`);
  await expect(diger.getByPlaceholder('Mesaj yaz...')).toBeVisible();

  await yaz(page, 'Perşembe uyar mı?');
  await expect(diger.getByText('Perşembe uyar mı?')).toHaveCount(1);
  await expect(page.getByText('görüldü').last()).toBeVisible();
  // A smaller number is higher up on the screen. A text without a box yields 0, so a missing
  // "görüldü" fails the comparison below instead of passing it.
  const yeri = async (yazi: string) => (await page.getByText(yazi).last().boundingBox())?.y ?? 0;
  expect(await yeri('görüldü')).toBeGreaterThan(await yeri('Perşembe uyar mı?'));

  // What was taken back is quoted by nobody.
  await yaz(page, 'Silinecek söz');
  const silinen = diger.getByText('Silinecek söz');
  // Holding the button down for 900 ms makes the click a long press, which opens the menu of the
  // message.
  const yanitla = async () => {
    await silinen.last().click({ delay: 900 });
    await diger.getByText('Yanıtla', { exact: true }).click();
  };
  await yanitla();
  // Two now: the message, and its quote above the field. Once the answer is sent and a second one
  // begun there are three, with the quote inside the sent answer added.
  await expect(silinen).toHaveCount(2);
  await yaz(diger, 'Duydum');
  await yanitla();
  await expect(silinen).toHaveCount(3);
  // The writer's own page has no answer under way, so it shows the message and the quote in the
  // answer received.
  await expect(page.getByText('Silinecek söz')).toHaveCount(2);
  await page.getByText('Silinecek söz').last().click({ delay: 900 });
  await page.getByText('Gönderimi Geri Al').click();
  // The message, the quote in the sent answer and the one still waiting above the field must all
  // go, on both pages.
  await expect(silinen).toHaveCount(0);
  await expect(page.getByText('Silinecek söz')).toHaveCount(0);

  // The connection is cut before the other reader writes, so the text must still turn up, and
  // exactly once, whether it comes as an event or by reading the thread again.
  await fetch(`${servis.adres}/_control/disconnect`, { method: 'POST' });
  await yaz(diger, 'Uyar, getiriyorum');
  await expect(page.getByText('Uyar, getiriyorum')).toHaveCount(1);

  // A refused text is back in its field, before what was typed since.
  await servis.cevapla({
    path: 'mesajKaydet',
    hold: true,
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  await yaz(page, 'Bir de');
  await page.getByPlaceholder('Mesaj yaz...').last().fill('çay');
  await servis.birak();
  await expect(page.getByPlaceholder('Mesaj yaz...').last()).toHaveValue('Bir de\nçay');
  await diger.close();
});

test('a hundred messages that come at once all show', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  // The thread must have been read before the flood begins, so that the messages come in on top of
  // an open conversation and are not simply part of its first reading.
  await expect.poll(async () => (await servis.istekler('mesajlarOku')).length).toBeGreaterThan(0);
  await expect(page.getByPlaceholder('Mesaj yaz...')).toBeVisible();
  const gelen = { konusmaid: 801, uye: { id: 2, adi: 'Mehmet Kaya' }, renderTuru: 'mesajOkuOge' };
  // Ids 9001 to 9100 make a hundred messages. They are only announced, never stored, so the page
  // can know them from the events alone.
  for (let id = 9001; id <= 9100; id++) {
    const mesaj = { ...gelen, id, turu: 'bilgi', mesaj: `Söz ${id}`, durum: '0' };
    await fetch(`${servis.adres}/_control/emit`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ event: 'yeniMesaj', args: [mesaj] }),
    });
  }
  await expect(page.getByText('Söz 9100')).toBeVisible();
  // The last one could show by itself if events in between were dropped; a near neighbour is
  // checked as well.
  await expect(page.getByText('Söz 9095')).toBeVisible();
});

test('a message that is answered at once never counts as unread', async ({ ac, page, servis }) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  // Emily's.
  const sekme = page.getByRole('tab', { name: 'Mesajlar, 1 okunmamış' }).locator('visible=true');
  await expect(sekme).toBeVisible();
  await mehmetYazar(servis, 'Geliyor musun');
  await expect(page.getByText('Geliyor musun')).toBeVisible();
  await yaz(page, 'Yoldayım');
  // Keeps what followed the last message sent. After a, mesajKaydet, okudum, mesajKaydet, okudum,
  // uye-bilgileri the slice starts at the second mesajKaydet, and the last two remain. The other
  // reader's message is a mesajKaydet too, hence the last index and not the first.
  const sonrakiler = async () => {
    const yollar = (await servis.istekler()).map(({ path }) => path);
    const cevaptanSonra = yollar.slice(yollar.lastIndexOf('mesajKaydet'));
    return cevaptanSonra.filter((yol) => /okudum|uye-bilgileri/.test(yol));
  };
  // Both kinds of request must be in before their order means anything, so it waits for at least
  // two.
  await expect.poll(async () => (await sonrakiler()).length).toBeGreaterThan(1);
  // The thread is marked as read before the member's data is asked for again; the other way round,
  // the answer could still count this conversation as unread.
  expect((await sonrakiler())[0]).toBe('v2/mesajlar/okudum');
  await expect(sekme).toBeVisible();
});

test('texts written quickly arrive in their order; a refused one is back in its field and holds up none', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const yazilar = ['Bir', 'İki', 'Üç', 'Dört'];
  const gonderiler = page.getByText(new RegExp(`^(${yazilar.join('|')})$`));
  // The prepared replies are used up in order: "Bir" is held, "İki" refused, "Üç" delayed by half
  // a second, and "Dört" gets the ordinary answer. Sent side by side, "Dört" could overtake "Üç".
  await servis.cevapla({ path: 'mesajKaydet', hold: true });
  await servis.cevapla({ path: 'mesajKaydet', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await servis.cevapla({ path: 'mesajKaydet', delay: 500 });
  for (const yazi of yazilar) await yaz(page, yazi);
  await servis.birak();
  await expect(page.getByPlaceholder('Mesaj yaz...')).toHaveValue('İki');
  await expect.poll(async () => (await servis.istekler('mesajKaydet')).length).toBe(4);
  // After a reload the thread comes from the service, so this shows the order in which the texts
  // were stored. The refused one must survive the reload in its field.
  await page.reload();
  // The newest first, and the field.
  await expect(gonderiler).toHaveText(['Dört', 'Üç', 'Bir', 'İki']);
});

test('a message that was stored though its reply was lost is neither typed again nor doubled', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  await expect(page.getByPlaceholder('Mesaj yaz...')).toBeVisible();
  // The next reading of the thread is made to fail before the reply is dropped. The app then
  // learns at first neither from the reply nor from the thread that its message was stored.
  const ikiCevabiKaybet = async (yol: Route) => {
    await page.route(/mesajlarOku/, (okuma) => okuma.abort(), bir);
    await cevabiKaybet(yol);
  };
  await page.route(/mesajKaydet/, ikiCevabiKaybet, bir);
  await yaz(page, 'Kahveler benden');
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await expect(page.getByText('Kahveler benden', { exact: true })).toHaveCount(1);
  await expect(page.getByPlaceholder('Mesaj yaz...')).toHaveValue('');
  // The other reader is still notified, and only once, although the sending itself looked like a
  // failure.
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/push')).length).toBe(1);

  // Whoever presses again at once, while the thread has still to tell, sends nothing twice. A gateway's answer is none.
  const agGecidi = (yol: Route) =>
    yol.fetch().then(() => yol.fulfill({ json: { message: 'No upstream' } }));
  await page.route(/mesajKaydet/, agGecidi, bir);
  // While this reading is held the app cannot know that "Pasta da" was stored, so the text is back
  // in the field and can be pressed again.
  await servis.cevapla({ path: 'mesajlarOku', hold: true });
  await yaz(page, 'Pasta da');
  await expect(page.getByPlaceholder('Mesaj yaz...')).toHaveValue('Pasta da');
  await page.getByRole('button', { name: 'Mesaj Gönder' }).click();
  await yaz(page, 'Görüşürüz');
  await servis.birak();
  const yazilanlar = async () =>
    (await servis.istekler('mesajKaydet')).map(({ body }) => Object.fromEntries(body).mesaj);
  // Three requests for four presses: the second press for "Pasta da" was settled by the thread and
  // never went out.
  await expect.poll(yazilanlar).toEqual(['Kahveler benden', 'Pasta da', 'Görüşürüz']);
  await expect(page.getByText('Pasta da', { exact: true })).toHaveCount(1);
});

test('a text pressed again behind another that is still on its way is not sent twice, had it arrived', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const alan = page.getByPlaceholder('Mesaj yaz...');
  await expect(alan).toBeVisible();
  // Holds one release function for each sending that has reached its route, so the length tells
  // how many are on their way and the index which one to let go.
  const birakilanlar: (() => void)[] = [];
  const beklet = () => new Promise<void>((coz) => birakilanlar.push(coz));
  // Of two matching routes Playwright runs the one registered last. "Bir" therefore meets the
  // second handler, which stores it and loses the reply, and "İki" meets this one, which passes it
  // on.
  await page.route(/mesajKaydet/, (yol) => beklet().then(() => yol.continue()), bir);
  await page.route(/mesajKaydet/, (yol) => beklet().then(() => cevabiKaybet(yol)), bir);
  await yaz(page, 'Bir');
  await yaz(page, 'İki');
  // Has to be in place before the first sending is let go, since its failure is what makes the app
  // look into the thread.
  await servis.cevapla({ path: 'mesajlarOku', hold: true });
  // Only one is on its way although two were written: the second waits for the first to end.
  await expect.poll(() => birakilanlar.length).toBe(1);
  birakilanlar[0]?.();
  await expect(alan).toHaveValue('Bir');
  // "Bir" now stands in line behind "İki", though the service already has it.
  await page.getByRole('button', { name: 'Mesaj Gönder' }).click();
  await expect.poll(() => birakilanlar.length).toBe(2);
  // The thread hears of the first one while the second is under way.
  await servis.birak();
  // The notification shows that the app has found "Bir" in the thread, while "İki" is still held.
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/push')).length).toBe(1);
  birakilanlar[1]?.();
  await expect(page.getByText('İki', { exact: true })).toHaveCount(1);
  // A marker at the end of the line: once "Üç" has arrived, a second "Bir" would have gone out
  // before it. One look at the list is then enough.
  await yaz(page, 'Üç');
  const yazilanlar = async () =>
    (await servis.istekler('mesajKaydet')).map(({ body }) => Object.fromEntries(body).mesaj);
  await expect.poll(yazilanlar).toContain('Üç');
  expect(await yazilanlar()).toEqual(['Bir', 'İki', 'Üç']);
  await expect(page.getByText('Bir', { exact: true })).toHaveCount(1);
});

test('a text without an answer is looked for behind the messages of others, also by whoever has left the thread', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const alan = page.getByPlaceholder('Mesaj yaz...');
  await expect(alan).toBeVisible();
  // Stores the member's text, puts forty messages of the other reader on top of it and only then
  // drops the reply. The text is pushed off the first page of the thread, so finding it takes an
  // older one.
  const araya = async (yol: Route) => {
    await yol.fetch();
    for (let sira = 1; sira <= 40; sira++) {
      await fetch(`${servis.adres}/mesajKaydet?id=801&mesaj=Söz ${sira}`, {
        headers: { 'q-oturum-kodu': 'ornek-mehmet' },
      });
    }
    await yol.abort();
  };
  await page.route(/mesajKaydet/, araya, bir);
  const ikinciSayfa = /mesajlarOku.*sayfa=2/;
  await page.route(ikinciSayfa, (yol) => yol.abort());
  // Listening starts before the text is sent; a failure that came earlier would otherwise be
  // missed and the wait would never end.
  const gelmeyen = page.waitForEvent('requestfailed', (istek) => ikinciSayfa.test(istek.url()));
  await yaz(page, 'Pasta benden');
  await gelmeyen;
  // An older page that does not come takes no field away.
  await expect(alan).toHaveValue('Pasta benden');
  await expect(alan).toBeVisible();

  // What was written below it leaves without it.
  await page.unroute(ikinciSayfa);
  // The field is filled with the returned text and a new line below it, then the thread is left at
  // once. The first line turns out to be stored, so only "Görüşürüz" may be sent.
  await yaz(page, 'Pasta benden\nGörüşürüz');
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // Gathers every value named mesaj from every request, so a text sent twice, or both lines sent
  // as one, would show in the list.
  const yazilanlar = async () =>
    (await servis.istekler('mesajKaydet')).flatMap(({ body }) =>
      body.filter(([ad]) => ad === 'mesaj').map(([, yazi]) => yazi),
    );
  await expect.poll(yazilanlar).toEqual(['Pasta benden', 'Görüşürüz']);
});

test('a photo that was stored though its reply was lost shows once, and can be taken back on the smallest phone', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const gonder = page.getByRole('button', { name: 'Mesaj Gönder' });
  const hata = page.getByText('Bir hata oluştu');
  const fotografGonder = async () => {
    // What the last one said has gone.
    await expect(hata).toBeHidden();
    await page.route(/resimGonder/, cevabiKaybet, bir);
    // The wait for the file dialog begins before the press that opens it, and is awaited only
    // afterwards.
    const secici = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Galeri' }).click();
    await (await secici).setFiles('assets/icon.png');
    await gonder.click();
    await expect(hata).toBeVisible();
  };
  await fotografGonder();
  const foto = page.getByRole('button', { name: 'Mesaj Resim' });
  await expect(foto).toHaveCount(1);
  await expect(page.getByPlaceholder('Mesaj yaz...')).toBeVisible();

  await page.setViewportSize({ width: 320, height: 568 });
  await foto.click({ delay: 900 });
  // With a ratio of 1 the whole entry has to be inside the 320 by 568 screen, not just an edge of
  // it.
  await expect(page.getByText('Gönderimi Geri Al')).toBeInViewport({ ratio: 1 });
  await page.getByText('Gönderimi Geri Al').click();
  await expect(foto).toHaveCount(0);

  // Pressed again while the thread has still to tell, it is not sent twice.
  await servis.cevapla({ path: 'mesajlarOku', hold: true });
  await fotografGonder();
  await gonder.click();
  await servis.birak();
  await expect(gonder).toBeHidden();
  await expect(foto).toHaveCount(1);
  // One request from each of the two rounds; the extra press in the second round added none.
  expect(await servis.istekler('v2/mesajlar/resimGonder')).toHaveLength(2);

  // Nor is one that waited below a text while another was picked and sent.
  const alan = page.getByPlaceholder('Mesaj yaz...');
  // Two readings are held, one for each of the two photos whose fate the thread has yet to tell.
  await servis.cevapla({ path: 'mesajlarOku', hold: true, times: 2 });
  // The text is typed while the photo is on its way, so the photo comes back to a field that is
  // already in use and has to wait beneath it.
  await page.route(/resimGonder/, (yol) => alan.fill('Bir de').then(() => cevabiKaybet(yol)), bir);
  const cek = async () => {
    const secici = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Kamera' }).click();
    await (await secici).setFiles('assets/icon.png');
    await gonder.click();
  };
  await cek();
  // Still the one from the round before: the new photo is not shown as sent while nobody knows
  // whether it was.
  await expect(foto).toHaveCount(1);
  await expect(alan).toHaveValue('Bir de');
  await cek();
  await servis.birak();
  // The earlier photo and the two new ones, each once.
  await expect(foto).toHaveCount(3);
  // Emptying the field would bring a photo still waiting below it back into view, and the send
  // button with it. The count of four, two before and two now, confirms that none was sent again.
  await alan.fill('');
  await expect(alan).toBeVisible();
  await expect(gonder).toBeHidden();
  expect(await servis.istekler('v2/mesajlar/resimGonder')).toHaveLength(4);
});

test('a message on its way when the phone ended the app is typed again, unless it had arrived', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const alan = page.getByPlaceholder('Mesaj yaz...');
  // Reloads the page in the middle of a sending. The route never answers, so the page cannot learn
  // the outcome; the flag decides whether the service got the message first.
  const gonderilirken = async (yazi: string, ulasir: boolean) => {
    const yolda = new Promise<void>((coz) => {
      const tut = async (yol: Route) => {
        if (ulasir) await yol.fetch();
        coz();
      };
      void page.route(/mesajKaydet/, tut, { times: 1 });
    });
    await yaz(page, yazi);
    // Without this wait the reload could come before the request had left, which would be a
    // different case.
    await yolda;
    await page.reload();
  };
  await gonderilirken('Yolda kaldı', false);
  await expect(alan).toHaveValue('Yolda kaldı');
  await gonderilirken('Ulaştı', true);
  await expect(page.getByText('Ulaştı', { exact: true })).toHaveCount(1);
  // The text was kept for the field as before, but the thread already contains it, so it is not
  // offered again.
  await expect(alan).toHaveValue('');
});

test('whoever gets a message is told of it, also when its sender signs out at once', async ({
  ac,
  git,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', os: 'android' });
  // A screen that has lain over the others takes nothing of theirs with it.
  await page.getByRole('button', { name: 'Yeni gönderi' }).last().click();
  await page.getByText('İleti Paylaş', { exact: true }).click();
  await page.getByPlaceholder('Ne düşünüyorsunuz?').click();
  await page.keyboard.press('Escape');
  await git('/mesajlar/801');
  await yaz(page, 'Çıkıyorum');
  // The message must have reached the service before the member leaves and signs out; what is
  // tested is the notification that follows it.
  await expect.poll(async () => (await servis.istekler('mesajKaydet')).length).toBe(1);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await page.getByRole('button', { name: 'Menü', exact: true }).last().click();
  await page.getByRole('button', { name: 'Daha Fazla' }).click();
  await page.getByText('Çıkış Yap').click();
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/push')).length).toBe(1);
  const [push] = await servis.istekler('v2/mesajlar/push');
  // The notification still carries the session of the sender, although the sign-out was pressed
  // before it was seen.
  expect(push?.headers['q-oturum-kodu']).toBe('ornek-ayse');
});

test('a conversation that has just been begun stands in the list, begun once', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar' });
  const alan = page.getByPlaceholder('Mesajınız...');
  const yeniMesaj = async (okur: string) => {
    await page.getByRole('button', { name: 'Yeni Mesaj Gönder' }).first().click();
    await page.getByText(okur).last().click();
  };
  await yeniMesaj('Can Aksoy');
  await alan.fill('Selam Can');
  // With the reply held, the sheet can be closed and opened again while the conversation is still
  // being created.
  await servis.cevapla({ path: 'yeniMesaj', hold: true });
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  // Left and opened again meanwhile, the sheet waits and leads to the thread.
  await menuDisinaBas(page, alan);
  await expect(alan).toBeHidden();
  await yeniMesaj('Can Aksoy');
  await servis.birak();
  await expect(page.getByText('Selam Can', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Geri' }).last().click();
  const gonderilenler = page.getByText('şimdi gönderildi');
  // A single row, although the sheet was opened twice for the same reader.
  await expect(gonderilenler).toHaveCount(1);

  // Whoever has left the sheet for good finds it in the list.
  await yeniMesaj('Thomas Reed');
  await alan.fill('Selam Thomas');
  await servis.cevapla({ path: 'yeniMesaj', hold: true });
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  await menuDisinaBas(page, alan);
  await expect(alan).toBeHidden();
  await servis.birak();
  await expect(gonderilenler).toHaveCount(2);

  // Stored, though the reply was lost: whoever presses again is led to it.
  await page.route(/yeniMesaj/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await yeniMesaj('Oliver Hughes');
  await alan.fill('Selam Oliver');
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  // This hint belongs to the field of the thread, not to that of the sheet, so the second press
  // has led there. The field is empty because the text is already stored.
  await expect(page.getByPlaceholder('Mesaj yaz...')).toHaveValue('');
  // One for each of the three readers; the second press for the last one sent no request.
  expect(await servis.istekler('yeniMesaj')).toHaveLength(3);
});

test('a conversation that the new message could not be told of is not begun once more', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar' });
  // The sheet asks here whether a conversation exists already. With the question dropped it cannot
  // know, and must find out before it begins one.
  await page.route(/mesajKonusmaId/, (yol) => yol.abort(), { times: 1 });
  await page.getByRole('button', { name: 'Yeni Mesaj Gönder' }).first().click();
  await page.getByText('@emily').click();
  await page.getByPlaceholder('Mesajınız...').fill('Selam Emily');
  await page.getByRole('button', { name: 'GÖNDER', exact: true }).click();
  // The text is carried over into the existing thread and waits in its field, unsent.
  await expect(page.getByPlaceholder('Mesaj yaz...')).toHaveValue('Selam Emily');
  expect(await servis.istekler('yeniMesaj')).toHaveLength(0);
});

test('messages that came while there was no connection show in the list', async ({
  ac,
  page,
  servis,
}) => {
  // Not even the first reading was answered.
  await servis.cevapla({ path: 'mesajlar', status: 502, text: 'No upstream' });
  await ac({ member: 'ayse', link: '/mesajlar' });
  await expect(page.getByText('1 yeni mesaj')).toHaveCount(2);
  // Emily has unread ones already: as many conversations as before are unread.
  await fetch(`${servis.adres}/mesajKaydet?id=802&mesaj=Bir`, {
    headers: { 'q-oturum-kodu': 'ornek-emily' },
  });
  await expect(async () => {
    // The first cut may come before there is a connection.
    await fetch(`${servis.adres}/_control/disconnect`, { method: 'POST' });
    await expect(page.getByText('2 yeni mesaj')).toBeVisible({ timeout: 7000 });
  }).toPass();

  // Mehmet's is read during a cut, and he writes once more: that one is not read yet.
  await servis.cevapla({ path: 'v2/mesajlar/okudum', status: 502, text: 'No upstream' });
  await page.route(/mesajlarOku/, (yol) => yol.abort());
  await page.getByText('Mehmet Kaya').locator('visible=true').click();
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/okudum')).length).toBe(1);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await expect(page.getByText('1 yeni mesaj')).toHaveCount(0);
  await fetch(`${servis.adres}/mesajKaydet?id=801&mesaj=Bir`, {
    headers: { 'q-oturum-kodu': 'ornek-mehmet' },
  });
  // The repeated mark is answered late, so its reply can arrive after the list has been read with
  // the newer message in it.
  await servis.cevapla({ path: 'v2/mesajlar/okudum', delay: 500 });
  const okundu = page.waitForResponse(/okudum/);
  await fetch(`${servis.adres}/_control/disconnect`, { method: 'POST' });
  await okundu;
  // Gives the late reply time to take effect; a badge checked sooner could still be wiped out
  // afterwards.
  await page.waitForTimeout(300);
  await expect(page.getByText('1 yeni mesaj')).toBeVisible();
});

test('a conversation that was removed unread is back with the next message, on top until another gets one', async ({
  ac,
  page,
  servis,
}) => {
  // Puts an advertising row at the head of the list, so that moving a conversation to the top is
  // tested with a row that is no conversation.
  await page.route(/\/mesajlar\?/, async (yol) => {
    const json = await (await yol.fetch()).json();
    json.gonderiler.unshift({ renderTuru: 'nativeKonusmaReklam' });
    await yol.fulfill({ json });
  });
  await ac({ member: 'ayse', link: '/mesajlar' });
  const konusma = page.getByText('Mehmet Kaya').locator('visible=true');
  await konusma.click({ delay: 900 });
  await page.getByText('Konuşmayı Kaldır', { exact: true }).click();
  await page.getByText('Evet', { exact: true }).click();
  await expect(konusma).toHaveCount(0);
  await expect.poll(async () => (await servis.istekler('mesajSil')).length).toBe(1);
  await mehmetYazar(servis, 'Yine ben');
  await expect(konusma).toBeVisible();

  // Where somebody has just written stands on top.
  const grup = page.getByText('Perşembe Okurları').locator('visible=true');
  // A row without a box yields 0 and would pass for the topmost, so both rows must be showing when
  // their places are compared.
  const yeri = async (satir: Locator) => (await satir.last().boundingBox())?.y ?? 0;
  const ustteMi = async () => (await yeri(grup)) < (await yeri(konusma));
  await expect.poll(ustteMi).toBe(false);
  const geri = () => page.getByRole('button', { name: 'Geri' }).last().click();
  await grup.click();
  await expect(page.getByText('Yer ayırttım', { exact: false })).toBeVisible();
  await geri();
  await expect(konusma).toBeVisible();
  // Merely opening a conversation does not move it up; only the message written next does.
  expect(await ustteMi()).toBe(false);
  await grup.click();
  await yaz(page, 'Ben de geliyorum');
  await geri();
  await expect(page.getByText('şimdi gönderildi')).toBeVisible();
  await expect.poll(ustteMi).toBe(true);
});

test('an archived conversation leaves the inbox, and comes back when that is refused', async ({
  ac,
  page,
  servis,
  git,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar' });
  const yeniler = page.getByText('1 yeni mesaj');
  await servis.cevapla({
    path: 'mesajArsivle',
    hold: true,
    body: { hata: 1, hataMesaji: 'Olmadı' },
  });
  const arsivle = async () => {
    await page.getByText('Emily Carter').last().click({ delay: 900 });
    await page.getByText('Arşivle', { exact: true }).click();
    // The badge goes from two to one while the service has not answered yet: the row leaves at
    // once and returns only on a refusal.
    await expect(yeniler).toHaveCount(1);
  };
  await arsivle();
  await servis.birak();
  await expect(yeniler).toHaveCount(2);
  await servis.cevapla({ path: 'mesajArsivle', hold: true });
  await arsivle();
  await expect.poll(async () => (await servis.istekler('mesajArsivle')).length).toBe(2);
  // The inbox that opens meanwhile is read without it: another press would undo the first.
  const okunan = (await servis.istekler('mesajlar')).length;
  await git('/akis');
  await git('/mesajlar');
  await expect.poll(async () => (await servis.istekler('mesajlar')).length).toBeGreaterThan(okunan);
  await expect(page.getByText('Mehmet Kaya').last()).toBeVisible();
  await servis.birak();
  await expect(page.getByText('Emily Carter')).toHaveCount(0);

  // Archived, though the reply was lost: another press does not undo it.
  await page.route(/mesajArsivle/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  const grup = page.getByText('Perşembe Okurları').locator('visible=true');
  // The first press is stored but its reply lost, so the row stays and the count is 1. The second
  // is answered and the row goes, count 0. Had it switched the archive off again, the row would be
  // missing from the archive below.
  for (const sonra of [1, 0]) {
    await grup.click({ delay: 900 });
    await page.getByText('Arşivle', { exact: true }).click();
    await expect(page.getByText('Arşivle', { exact: true })).toBeHidden();
    await expect(grup).toHaveCount(sonra);
  }
  await git('/mesajlar/arsiv');
  await expect(grup).toBeVisible();
});

test('a conversation that is muted and unmuted at once is not muted', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801/bilgiler' });
  const yol = 'v2/mesajlar/mesajSessizeAl';
  // Only the first of the two requests is delayed, so its answer could come after that of the
  // second and mute the conversation again.
  await servis.cevapla({ path: yol, delay: 1500 });
  await page.getByText('Bildirimleri sessize al').click();
  await page.getByText('8 saat sessize al').click();
  await page.getByText('Bildirimlerin sesini aç').click();
  await expect.poll(async () => (await servis.istekler(yol)).length).toBe(2);
  // Waits as long as the delayed answer takes, so that the reload shows the final state.
  await page.waitForTimeout(1500);
  await page.reload();
  await expect(page.getByText('Bildirimleri sessize al')).toBeVisible();
});

test('a message swiped to its side is answered, to the other side it stays', async ({
  ac,
  page,
}) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const mesaj = page.getByText('incelemeni çok beğendim', { exact: false }).last();
  // Hovering may scroll the message, so its box is measured afterwards. The drag starts 100 points
  // inside: with -90 it ends at x + 10, with 90 at x + 190, in twelve steps of 7.5.
  const cek = async (uzaklik: number) => {
    await mesaj.hover();
    const { x, y } = (await mesaj.boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 100, y + 8);
    // Without a pause: on a slow machine it would be a long press.
    await Promise.all([
      page.mouse.down(),
      page.mouse.move(x + 100 + uzaklik, y + 8, { steps: 12 }),
    ]);
    await page.mouse.up();
  };
  const alan = page.getByPlaceholder('Mesaj yaz...');
  await cek(-90);
  await expect(alan).not.toBeFocused();
  await cek(90);
  await expect(alan).toBeFocused();
  // The message itself and its quote above the field; the swipe to the left added none.
  await expect(page.getByText('incelemeni çok beğendim', { exact: false })).toHaveCount(2);
});

test('a message is reacted to and answered', async ({ ac, git, page, servis }) => {
  await ac({ member: 'ayse', link: '/mesajlar/801' });
  const mesaj = page.getByText('incelemeni çok beğendim', { exact: false }).last();
  await mesaj.click({ delay: 900 });
  await page.getByRole('button', { name: '😍' }).click();
  await expect.poll(async () => (await servis.istekler('v2/mesajlar/emojile')).length).toBe(1);
  await mesaj.click({ delay: 900 });
  await page.getByText('Yanıtla', { exact: true }).click();
  await yaz(page, 'Sağ ol');
  // The body is a list of name and value pairs. As long as no request has come the result is
  // undefined, and the poll goes on.
  const cevaplanan = async () => {
    const [istek] = await servis.istekler('mesajKaydet');
    return Object.fromEntries(istek?.body ?? []).cevapVerilenMesajId;
  };
  await expect.poll(cevaplanan).toMatch(/^\d+$/);
  // The group's last message is the member's own, too.
  await git('/mesajlar');
  await expect(page.getByText(/gönderildi$/)).toHaveCount(2);
});

test('a post that was sent as a message is opened from there', async ({ ac, page, sayfada }) => {
  const gonderi = page.getByText('Topluluk Gönderisi').locator('visible=true');
  await ac({ member: 'ayse', link: '/gonderi/4' });
  await page.getByRole('button', { name: 'Gönderi seçenekleri' }).last().click();
  await page.getByText('Mesaj Olarak Gönder', { exact: true }).click();
  await page.getByText('@mehmet').locator('visible=true').last().click();
  await sayfada('mesajlar/[id]');
  await page.getByRole('button', { name: 'Mesaj Gönder' }).last().click();
  const baglanti = page.getByText('#4', { exact: true });
  // The press and its result are repeated together. The link is pressed only while it shows, since
  // a press from the round before may already have opened the post.
  await expect(async () => {
    // It leads nowhere before the service has read it.
    if (await baglanti.isVisible()) await baglanti.click({ timeout: 1000 });
    await expect(gonderi).toBeVisible({ timeout: 2000 });
  }).toPass();
});
