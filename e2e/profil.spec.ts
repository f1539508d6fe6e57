/*
 * Drives the profile screens in a browser: the tabs, the menu, the edit form and the links of a
 * member. Many tests prepare a reply with `servis.cevapla`, which can fail, come late or be held
 * until `servis.birak`, and then press on while it is pending. What counts afterwards is what the
 * screen shows or which requests `servis.istekler` has recorded. A reply has to be prepared before
 * the press that asks for it, and a wait for a response or a file chooser has to begin before the
 * step that causes it.
 */
import type { Locator } from '@playwright/test';
import { expect, gorunurluk, menuDisinaBas, test } from './temel';

test('a profile keeps its tabs on the screen; sections and searches ask for their rows', async ({
  ac,
  page,
  servis,
  kaydirarakBul,
}) => {
  await ac({ member: 'ayse', link: '/mehmet' });
  // Gives the query of the latest profile request. It is a function so that `expect.poll` can read
  // the list anew on each try.
  const son = async () => (await servis.istekler('okurCekV2')).at(-1)?.query;
  await expect(page.getByText('2018 yılında katıldı')).toBeVisible();
  await page.getByPlaceholder('profilde').fill('şeytan');
  await expect.poll(son).toMatchObject({ id: 'mehmet', bolum: '', q: 'şeytan' });
  await page.getByRole('tab', { name: 'Alıntılar' }).click();
  await expect.poll(son).toMatchObject({ id: 'mehmet', bolum: 'alintilar' });
  // `toMatchObject` lets extra keys pass, so it takes a check of its own to show that the search
  // word was dropped with the change of section.
  expect(await son()).not.toHaveProperty('q');

  const duvar = page.getByRole('tab', { name: 'Duvar' });
  await duvar.click();
  await expect.poll(son).toMatchObject({ bolum: '' });
  // The search box passes under the tabs.
  const y = async (oge: Locator) => (await oge.boundingBox())?.y ?? Number.NaN;
  // The wheel turns whatever lies under the pointer, so the pointer is put over the page's content
  // first.
  await page.mouse.move(195, 500);
  // Each round measures the gap between the search box and the tab, scrolls by it, and passes only
  // if the gap was already under 8 before that scroll. A gap of 120 scrolls by 120 and fails; the
  // next round finds about 0 and passes. An element without a box gives NaN, which fails the
  // comparison too.
  await expect(async () => {
    const uzaklik = (await y(page.getByPlaceholder('profilde'))) - (await y(duvar));
    await page.mouse.wheel(0, uzaklik);
    expect(Math.abs(uzaklik)).toBeLessThan(8);
  }).toPass({ intervals: [300] });
  // Both now lie at the same place, so visibility alone would not tell which is on top. The
  // topmost element at the centre of the tab must be the tab or something inside it.
  const ustteMi = await duvar.evaluate((sekme) => {
    const { x, y, width, height } = sekme.getBoundingClientRect();
    return sekme.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  expect(ustteMi).toBe(true);
  await kaydirarakBul(page.getByText('Okur Takip Önerileri'), 60);
  await expect(duvar).toBeInViewport();
  // The head of the profile has scrolled away while the tab is still in view, so the tabs do not
  // simply scroll along with the rest.
  await expect(page.getByText('2018 yılında katıldı')).not.toBeInViewport();
  expect(await servis.istekler('okurTakipOnerileri')).toHaveLength(1);
});

test('a section that is pressed before the profile has come opens with it', async ({
  ac,
  page,
  servis,
}) => {
  // With the first reply held, the tab below is pressed while no profile data has come.
  await servis.cevapla({ path: 'okurCekV2', hold: true });
  await ac({ member: 'ayse', link: '/mehmet' });
  await page.getByRole('tab', { name: 'Alıntılar' }).click();
  await servis.birak();
  await expect(page.getByText('2018 yılında katıldı')).toBeVisible();
  const sonuncu = async () => (await servis.istekler('okurCekV2')).at(-1)?.query;
  // The section must be asked for although the press came before there was a profile to apply it
  // to.
  await expect.poll(sonuncu).toMatchObject({ id: 'mehmet', bolum: 'alintilar' });
});

test('a profile that did not come says so, tells nothing of its reader, and comes when tried again', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/okurlar' });
  // The failure is prepared only after the list of readers has opened, and meets the request that
  // the press on a name sends.
  await servis.cevapla({ path: 'okurCekV2', status: 503 });
  await page.getByText('Can Aksoy').last().click();
  const yeniden = page.getByRole('button', { name: 'YENİDEN DENE' });
  await expect(yeniden).toBeVisible();
  // Either text would claim something about the reader that is unknown until the reply is there.
  // After the retry the list must hold exactly one of them, so the private notice is ruled out as
  // well.
  const uydurma = page.getByText(/^(Bu Hesap Gizli|Takip edilen)$/);
  await expect(uydurma).toHaveCount(0);
  await yeniden.click();
  await expect(uydurma).toHaveText(['Takip edilen']);

  // Both sections hold posts: with the reader's comment, and with their goals.
  await page.getByRole('tab', { name: 'Yorumlar' }).click();
  await expect(page.getByText('Yanıtla', { exact: true }).first()).toBeVisible();
});

test("the member's own profile, too, says that it did not come at a start without a connection", async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  // The first start has to succeed and show the member, because the name expected after the reload
  // can only come from what that start left behind.
  await expect(page.getByText('@ayse').first()).toBeAttached();
  // Both sources of the member's data fail, and 99 times over, so that requests repeated by the
  // app do not get through either.
  for (const path of ['v2/hesap/uye-bilgileri', 'okurCekV2']) {
    await servis.cevapla({ path, times: 99, status: 503 });
  }
  await page.reload();
  await page.getByRole('tab').last().click();
  await expect(page.getByRole('button', { name: 'YENİDEN DENE' }).last()).toBeInViewport();
  await expect(page.getByText('Ayşe Yıldız').last()).toBeInViewport();
  // Inviting the member to add a goal would imply that there is none, which nobody can know
  // without the profile.
  await expect(page.getByText('Okuma hedefini ekle')).toHaveCount(0);
});

test('a private profile opens once its reader is followed; a request waits', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/zeynep_okur' });
  await expect(page.getByText('Bu Hesap Gizli')).toBeVisible();
  // The tabs lead to the reader's posts, so a private profile does not offer them.
  await expect(page.getByRole('tab', { name: 'Duvar' })).toHaveCount(0);
  await page.getByText('Takip Et', { exact: true }).click();
  await expect(page.getByText('İstek gönderildi')).toBeVisible();
  expect(await servis.istekler('okurTakipEt')).toHaveLength(1);
});

test('the menu asks for the rights until they come, then no more; blocking changes the profile', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/mehmet' });
  const menu = page.getByRole('button', { name: 'Profil seçenekleri' });
  // The first opening of the menu meets this failure. The menu is then closed and opened again,
  // which must lead to a new request.
  await servis.cevapla({ path: 'okurlar/menu', status: 503 });
  await menu.click();
  await expect(page.getByText('Bağlantıda bir hata oldu.')).toBeVisible();
  await menuDisinaBas(page, page.getByText('Okuru engelle'));
  await menu.click();
  await expect(page.getByText('Okuru kaydet')).toBeVisible();
  await page.getByText('Okuru engelle').click();
  await page.getByText('Evet', { exact: true }).click();
  await expect(page.getByText('Bu okur artık sizinle etkileşim kuramayacak.')).toBeVisible();
  await expect(page.getByText('2018 yılında katıldı')).toHaveCount(0);
  await menu.click();
  await expect(page.getByText('Okur engellendi')).toBeVisible();
  // Three openings make two requests: the one that failed and the one that brought the rights. The
  // third opening uses what is already there.
  expect(await servis.istekler('okurlar/menu')).toHaveLength(2);
});

test('a press on a reader holds, though another phone was first, or an older reply comes after it', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse', link: '/deniz' });
  // Calls the service directly with the same member's session, as a second device would. The open
  // page hears nothing of it.
  const baskaTelefondan = (yol: string) =>
    fetch(`${servis.adres}/${yol}`, { headers: { 'Q-OTURUM-KODU': 'ornek-ayse' } });
  const kayit = async () => (await (await baskaTelefondan('okurCekV2?id=deniz')).json()).okur;
  const menuden = async (oge: string) => {
    await page.getByRole('button', { name: 'Profil seçenekleri' }).click();
    await page.getByText(oge, { exact: true }).click();
  };
  // Read before any press, this record shows the reader as neither followed nor muted. It becomes
  // the body of the held reply, which is therefore out of date by the time it arrives.
  const okur = await kayit();
  await servis.cevapla({ path: 'okurTakipEt', hold: true, body: { bilgi: 1, okur } });
  await page.getByRole('button', { name: 'Takip Et', exact: true }).click();
  await menuden('Okuru sessize al');
  await expect(page.getByText('Okur sessize alındı.')).toBeVisible();
  // The wait is set up before the release; otherwise the reply could pass before anyone listens
  // for it.
  const takip = page.waitForResponse(/okurTakipEt/);
  await servis.birak();
  await takip;
  // This item is found by its exact text, so the press succeeds only if the mute has outlived the
  // older record that has just come in.
  await menuden('Sessize alındı');

  // The block is made elsewhere first, while the page still offers to block. The press must then
  // leave the reader blocked, as the last check asks of the service, and not switch the block off
  // again.
  await baskaTelefondan(`okurEngelle?id=${okur.id}`);
  await menuden('Okuru engelle');
  await page.getByText('Evet', { exact: true }).click();
  await expect(page.getByText('Bu okur artık sizinle etkileşim kuramayacak.')).toBeVisible();
  expect(await kayit()).toMatchObject({ engelledimMi: 1 });
});

test('a press that arrived though its answer was lost shows on the reader, a topic and a book', async ({
  ac,
  git,
  page,
}) => {
  // The request is let through to the service and takes effect there; only the answer is thrown
  // away. With `times: 1` the next request to the same path is answered as usual.
  const kaybet = (yol: string) =>
    page.route(`**/${yol}?*`, (giden) => giden.fetch().then(() => giden.abort()), { times: 1 });
  const menu = page.getByRole('button', { name: 'Profil seçenekleri' });
  await ac({ member: 'ayse', link: '/deniz' });
  // Each row holds the path whose answer is lost, the menu item that is pressed, and the text that
  // the item must show when the menu is opened again.
  for (const [yol, basilan, olan] of [
    ['okurSessizeAl', 'Okuru sessize al', 'Sessize alındı'],
    ['kaydet', 'Okuru kaydet', 'Okur kaydedildi'],
  ] as const) {
    await kaybet(yol);
    await menu.click();
    await page.getByText(basilan, { exact: true }).click();
    await menu.click();
    await expect(page.getByText(olan, { exact: true })).toBeVisible();
    await menuDisinaBas(page, page.getByText(olan, { exact: true }));
  }
  // The last value is the button's name once the topic or book is followed. It has to match
  // exactly, since 'Takip' is also the beginning of 'Takip Et', the name before the press.
  for (const [sayfa, yol, name] of [
    ['/konu/siir', 'konuTakipEt', 'Takip'],
    ['/kitap/falaka--4', 'kitapTakipEt', 'Takiptesin'],
  ] as const) {
    await git(sayfa);
    await kaybet(yol);
    await page.getByRole('button', { name: 'Takip Et', exact: true }).last().click();
    await expect(page.getByRole('button', { name, exact: true }).last()).toBeVisible();
  }
});

test('a portrait on its way stays, though its screen was left and opened again', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  await page.getByRole('tab').last().click();
  const duzenle = async () => {
    await page.getByText('Düzenle', { exact: true }).click();
    await page.getByText('Profilimi Düzenle').click();
  };
  await duzenle();
  // The upload stays pending while the form is left, opened again and asked for another photo.
  await servis.cevapla({ path: 'resimYukle', hold: true });
  await page.getByRole('button', { name: 'Profil fotoğrafını değiştir' }).click();
  const secici = page.waitForEvent('filechooser');
  await page.getByText('Galeriden seç').click();
  await (await secici).setFiles('assets/icon.png');
  const portre = page.getByRole('img', { name: 'Ayşe Yıldız' }).last();
  // A `blob:` address belongs to the browser itself, so the chosen picture is shown before the
  // service has answered.
  await expect(portre).toHaveAttribute('src', /^blob:/);
  await page.getByRole('button', { name: 'Geri' }).last().click();
  await duzenle();
  // A second one would race with it.
  await page.getByRole('button', { name: 'Profil fotoğrafını değiştir' }).last().click();
  await page.getByText('Galeriden seç').click();
  await expect(page.getByText('Lütfen bekleyiniz.')).toBeVisible();
  const yuklendi = page.waitForResponse(/resimYukle/);
  await servis.birak();
  await yuklendi;
  await page.getByRole('button', { name: 'Geri' }).last().click();
  // Only when the form is gone does `portre`, which is looked up anew at each use, stand for the
  // portrait on the profile.
  await expect(page.getByRole('textbox', { name: 'Mini biyografiniz' })).toHaveCount(0);
  // The local picture may stay or give way to the stored file; the check accepts either.
  await expect(portre).toHaveAttribute('src', /^blob:|dosyalar/);
});

test('the account tab shows the member, whose edited profile is up to date at once', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'ayse' });
  const duzenle = async () => {
    await page.getByText('Düzenle', { exact: true }).click();
    await page.getByText('Profilimi Düzenle').click();
  };
  await page.getByRole('tab').last().click();
  await duzenle();
  const ad = page.getByRole('textbox', { name: 'Adınız ve soyadınız' });
  await ad.fill('Ayşe Yıldız Ak');
  await page.getByRole('textbox', { name: 'Mini biyografiniz' }).fill('Vapurda okurum.');
  // The service refuses the first save with a message of its own. The form must stay open and keep
  // the typed name.
  await servis.cevapla({ path: 'profilDuzenle', body: { hata: 1, hataMesaji: 'Olmadı' } });
  await page.getByText('PROFİLİMİ GÜNCELLE').click();
  await expect(page.getByText('Olmadı')).toBeVisible();
  await expect(ad).toHaveValue('Ayşe Yıldız Ak');
  // The second save is held, so the form can be closed and opened while it is still under way.
  await servis.cevapla({ path: 'profilDuzenle', hold: true });
  await page.getByText('PROFİLİMİ GÜNCELLE').click();
  // Left and opened again meanwhile, the form holds what is being saved, not the old name.
  const geri = page.getByRole('button', { name: 'Geri' }).last();
  await geri.click();
  await expect(ad).toBeHidden();
  await duzenle();
  await expect(ad).toHaveValue('Ayşe Yıldız Ak');
  await geri.click();
  // The reply comes when the form is already closed. The account tab must show the new name and
  // biography all the same.
  await servis.birak();
  await expect(page.getByText('@ayse').first()).toBeVisible();
  await expect(page.getByText('Ayşe Yıldız Ak').first()).toBeVisible();
  await expect(page.getByText('Vapurda okurum.')).toBeVisible();
});

test('what another phone has changed comes into the open profile form, and disturbs neither typing nor saving', async ({
  ac,
  page,
  servis,
}) => {
  const yol = 'v2/okurlar/profil/duzenleBilgiler';
  await ac({ member: 'ayse' });
  await page.getByRole('tab').last().click();
  await page.getByText('Düzenle', { exact: true }).click();
  await page.getByText('Profilimi Düzenle').click();
  const ad = page.getByRole('textbox', { name: 'Adınız ve soyadınız' });
  const sehir = page.getByRole('textbox', { name: 'Yaşadığınız yer' });
  await ad.fill('Ayşe');
  const headers = { 'Q-OTURUM-KODU': 'ornek-ayse' };
  // The current record serves as the base of the prepared replies, so they differ from it in the
  // city alone.
  const { okur } = await (await fetch(`${servis.adres}/${yol}`, { headers })).json();
  // Hides and shows the page, which makes the open form ask for its data again. It returns once
  // that request is out, with the reply still held, so the caller decides what happens before
  // `servis.birak`.
  const oneGel = async (yeniSehir: string) => {
    const body = { bilgi: 1, okur: { ...okur, sehir: yeniSehir } };
    await servis.cevapla({ path: yol, hold: true, body });
    const sorulan = page.waitForRequest(/duzenleBilgiler/);
    await gorunurluk(page, 'hidden');
    await gorunurluk(page, 'visible');
    await sorulan;
  };
  await oneGel('Van');
  // The name is typed in two halves around the arrival of the new city: 'Ayşe' and ' Ak' before
  // it, 'ın' after it. The second half goes to whatever has the focus, so 'Ayşe Akın' proves that
  // the focus, the caret and the typed text were all left alone.
  await ad.press('End');
  await page.keyboard.type(' Ak');
  await servis.birak();
  await expect(sehir).toHaveValue('Van');
  await page.keyboard.type('ın');
  await expect(ad).toHaveValue('Ayşe Akın');

  await oneGel('Muş');
  // The save takes a second, which leaves room for the held reply to arrive in the middle of it.
  // The form must still close when the save is done.
  await servis.cevapla({ path: 'profilDuzenle', delay: 1000 });
  await page.getByText('PROFİLİMİ GÜNCELLE').click();
  await servis.birak();
  await expect(ad).toHaveCount(0);
});

test('unsaved changes of a profile are back after a new start, and can be dropped', async ({
  ac,
  page,
}) => {
  // Begins with `ac`, so calling it a second time is a new start of the app and not just a return
  // to the form.
  const duzenle = async () => {
    await ac({ member: 'ayse' });
    await page.getByRole('tab').last().click();
    await page.getByText('Düzenle', { exact: true }).click();
    await page.getByText('Profilimi Düzenle').click();
  };
  const biyografi = page.getByRole('textbox', { name: 'Mini biyografiniz' });
  await duzenle();
  // Read before anything is typed: this is the text that 'Temizle' has to bring back.
  const eski = await biyografi.inputValue();
  await biyografi.fill('Sabahları okurum.');
  await duzenle();
  await expect(biyografi).toHaveValue('Sabahları okurum.');
  // Only the biography was changed. The fields that were not touched must still be filled when the
  // draft is put back.
  await expect(page.getByRole('textbox', { name: 'Adınız ve soyadınız' })).toHaveValue(/Ayşe/);
  await page.getByText('Temizle', { exact: true }).click();
  await expect(biyografi).toHaveValue(eski);
});

test('a link is added, moved up and deleted; a refused one keeps what was typed', async ({
  ac,
  page,
  servis,
}) => {
  await ac({ member: 'emily', locale: 'en-GB', link: '/emily' });
  await page.getByText('Edit', { exact: true }).click();
  await page.getByText('Edit Links').click();
  await page.getByText('Add', { exact: true }).click();
  await page.getByText('Web address').click();
  const deger = page.getByPlaceholder('Example:');
  // Without a scheme the address is refused, and the field must keep it so that it can be
  // corrected.
  await deger.fill('okuma.example');
  await page.getByText('Send', { exact: true }).click();
  await expect(deger).toHaveValue('okuma.example');
  await deger.fill('https://okuma.example');
  // It is added, and its answer lost.
  await page.route(/baglantilar.ekle/, (yol) => yol.fetch().then(() => yol.abort()), { times: 1 });
  await page.getByText('Send', { exact: true }).click();
  await expect(page.getByText('Link added.')).toBeVisible();

  const yeni = page.getByText('https://okuma.example');
  await yeni.scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Move up' }).last().click();
  // One move makes two requests. Both are awaited before the deletion begins.
  await expect.poll(() => servis.istekler('v2/uyeler/baglantilar/siraDuzenle')).toHaveLength(2);
  // After the move the new link stands last but one, so its button is the second from the end.
  await page.getByRole('button', { name: 'Delete' }).nth(-2).click();
  await page.getByText('Are you sure').waitFor();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(yeni).toHaveCount(0);
});

test('links that are deleted stay away, though their replies cross', async ({
  ac,
  page,
  servis,
}) => {
  const link = (id: number) => ({ id, tur: 'baslik', deger: `Link ${id}` });
  // Deletes the first link that can still be deleted; `cek` is the list of remaining links that
  // the service will answer with. A link whose deletion is pending has a disabled button and is
  // skipped, so the second call reaches link 2 while link 1 is under way.
  const sil = async (cek: object[], hold = false) => {
    await servis.cevapla({ path: 'v2/uyeler/baglantilar/sil', hold, body: { bilgi: 1, cek } });
    await page.getByRole('button', { name: 'Delete', disabled: false }).first().click();
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    await expect(page.getByText('Are you sure')).toHaveCount(0);
  };
  await ac({ member: 'emily', locale: 'en-GB', link: '/emily' });
  await page.getByText('Edit', { exact: true }).click();
  await servis.cevapla({
    path: 'v2/uyeler/baglantilar/cek',
    body: { bilgi: 1, cek: [link(1), link(2), link(3)] },
  });
  await page.getByText('Edit Links').click();
  const eski = page.waitForResponse(/sil.*id=1&/);
  // The reply for link 1 still lists link 2 and is held; the reply for link 2 leaves only link 3
  // and comes at once. When the older one is released, it must not bring link 2 back.
  await sil([link(2), link(3)], true);
  await sil([link(3)]);
  await expect(page.getByText(/^Link /)).toHaveText(['Link 3']);
  await servis.birak();
  await eski;
  // The list is right already, so the check below would pass before a late redraw. The pause gives
  // the older reply time to do its harm.
  await page.waitForTimeout(300);
  await expect(page.getByText(/^Link /)).toHaveText(['Link 3']);
});

test('a link that is stored late leaves the next one alone', async ({ ac, page, servis }) => {
  await ac({ member: 'emily', locale: 'en-GB', link: '/emily' });
  await page.getByText('Edit', { exact: true }).click();
  await page.getByText('Edit Links').click();
  await page.getByText('Add', { exact: true }).click();
  await page.getByText('GitHub').click();
  const deger = page.getByPlaceholder('Example:');
  await deger.fill('emily');
  await servis.cevapla({ path: 'v2/uyeler/baglantilar/ekle', hold: true });
  await page.getByText('Send', { exact: true }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // Opened again meanwhile, it is not sent twice.
  await page.getByText('GitHub').last().click();
  await expect(deger).toHaveValue('emily');
  // While the link is being sent the field shows it but takes no changes.
  await expect(deger).not.toBeEditable();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Heading' }).click();
  await deger.fill('Where I write');
  // The reply for the first link comes while another is being typed. It may announce its success,
  // but must not empty or close the form that is now open.
  await servis.birak();
  await expect(page.getByText('Link added.')).toBeVisible();
  await expect(deger).toHaveValue('Where I write');
});
