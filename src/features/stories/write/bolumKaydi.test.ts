/*
 * Checks how a chapter's record saves, retries, merges and publishes, using a fake service whose
 * requests stay open until the test answers or refuses them. Each test starts a record with
 * baslat, types through yaz, and moves a fake clock with bekle, so that pauses cost no real time.
 * The usual order is type, let the pause pass, settle the request, then compare what was sent,
 * stored and kept on the phone. Calls that need an answer are not awaited before that answer is
 * given, since they would never finish.
 */
import { dbGetItem } from '../../../base/db';
import type { HikayemItem } from '../../../records/hikaye';
import {
  type BolumCevabi,
  type BolumIstegi,
  bolumKaydiYap,
  eksikMi,
  KAYIT_BEKLEMESI,
  TEKRAR_ARASI,
} from './bolumKaydi';
import { type BolumMetinleri, type KalanBolum, kalaniKat } from './bolumMetinleri';

const bos = { baslik: '', metinHtml: '' };
/**
 * The title is the same in all these texts, so the tests that use them differ in the body alone.
 */
const ekran = (deger = '') => ({ baslik: 'Fener', metinHtml: deger });

/** A service that answers when told to, and keeps chapters as the real one does. */
function sahteServis() {
  // Chapter id to stored body. Titles that are sent are not stored; oku reports durum.baslik
  // instead.
  const bolumler = new Map<string, string>();
  const bekleyenler: (() => void)[] = [];
  const gidenler: BolumIstegi[] = [];
  let enCokBirden = 0;
  const sessizler: boolean[] = [];
  const gonder = (istek: BolumIstegi, sessiz: boolean) =>
    new Promise<BolumCevabi>((coz) => {
      gidenler.push(istek);
      sessizler.push(sessiz);
      // Stores the words as the service would. A request without an id begins a chapter: the first
      // gets 41, and a second beside it would get 42, which makes a chapter begun twice visible.
      const al = () => {
        const id = istek.id || String(bolumler.size + 41);
        bolumler.set(id, istek.metinHtml);
        return Number(id);
      };
      // al() runs when the answer is given, not when the request is sent, so until then the
      // service still holds the old words.
      bekleyenler.push(() => coz({ bilgi: 1, item: { id: al(), isYayin: durum.isYayin } }));
      enCokBirden = Math.max(enCokBirden, bekleyenler.length);
      // Settles the newest request in one of three ways: no argument is a plain refusal, false a
      // lost answer whose words never arrived, true a lost answer whose words were stored.
      reddet = (vardiMi) => {
        bekleyenler.pop();
        if (vardiMi) al();
        coz({ hata: 1, ...(vardiMi !== undefined && { cevapsiz: 1 }) });
      };
    });
  // Does nothing until the first request puts its own function here.
  let reddet = (_vardiMi?: boolean) => {};
  const durum = { baslik: '', okunurMu: true, isYayin: 0 };
  // A deleted chapter reads as an empty body, and its id is missing from the story's list of
  // chapters.
  const oku = async (id: string) =>
    durum.okunurMu
      ? {
          kayitli: { baslik: durum.baslik, metinHtml: bolumler.get(id) ?? '' },
          yayindaMi: !!durum.isYayin,
          hikaye: { bolumler: [...bolumler.keys()].map((biri) => ({ id: biri })) } as HikayemItem,
        }
      : { red: '' };
  // Moving the clock by 0 ms lets promise callbacks and timers that are already due run before the
  // test looks.
  const dur = () => jest.advanceTimersByTimeAsync(0);
  return {
    bolumler,
    durum,
    gonder,
    oku,
    sessizler,
    metinler: () => gidenler.map(({ id, metinHtml }) => [id, metinHtml]),
    enCokBirden: () => enCokBirden,
    cevapla: async () => {
      bekleyenler.shift()?.();
      await dur();
    },
    /** Given `vardiMi`, the answer is lost; true: the words have arrived. */
    reddet: async (vardiMi?: boolean) => {
      reddet(vardiMi);
      await dur();
    },
  };
}

/**
 * A new story number for each start keeps the phone's stored entries of one test out of the next.
 */
let hikayeNo = 0;
const baslat = (ilk: Partial<Parameters<typeof bolumKaydiYap>[0]['ilk']> = {}) => {
  hikayeNo++;
  const hikayeId = String(hikayeNo);
  const servis = sahteServis();
  const anahtar = (id: string) => `${hikayeId}-${id || 'yeni'}`;
  // Can be called again within a test: the second record shares the service, story and storage
  // keys, like an editor opened anew. Its argument replaces ilk as a whole.
  const yap = (baslangic = ilk) =>
    bolumKaydiYap({
      hikayeId,
      anahtar,
      ilk: { id: '', metinler: bos, kayitli: bos, yayindaMi: false, ...baslangic },
      gonder: servis.gonder,
      oku: servis.oku,
    });
  const kalan = (id: string) => dbGetItem<KalanBolum>(anahtar(id));
  return { servis, kayit: yap(), yap, kalan };
};
const bekle = (ms = KAYIT_BEKLEMESI) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a pause saves once; an untouched or empty new chapter is never sent', async () => {
  const { servis, kayit } = baslat();
  kayit.yaz(bos);
  await bekle();
  // Each letter starts the wait over. Nothing has left 1000 ms after the last one, but 1200 ms
  // after it the save has.
  for (const harf of ['a', 'ab', 'abc']) {
    kayit.yaz({ metinHtml: harf });
    await bekle(1000);
  }
  expect(servis.metinler()).toEqual([]);
  await bekle(200);
  expect(servis.metinler()).toEqual([['', 'abc']]);
});

test('words typed during a slow first save follow it, into the same chapter', async () => {
  const { servis, kayit } = baslat();
  kayit.yaz({ metinHtml: 'bir' });
  await bekle();
  // Both texts come while the first request is open, so no second one starts. Its answer brings id
  // 41, and the newest text follows at once; 'bir iki' is never sent by itself.
  for (const metinHtml of ['bir iki', 'bir iki üç']) {
    kayit.yaz({ metinHtml });
    await bekle();
  }
  expect(servis.metinler()).toHaveLength(1);
  await servis.cevapla();
  expect(kayit.get()).toMatchObject({ id: '41', giden: 'taslak' });
  await servis.cevapla();
  await bekle();
  expect(servis.metinler()).toEqual([
    ['', 'bir'],
    ['41', 'bir iki üç'],
  ]);
  expect(servis.enCokBirden()).toBe(1);
  expect([...servis.bolumler]).toEqual([['41', 'bir iki üç']]);
  expect(eksikMi(kayit.get())).toBe(false);
});

test('after a failed save even the old text is sent again: nobody knows what arrived', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  kayit.yaz({ metinHtml: 'ab' });
  await bekle();
  await servis.reddet();
  expect(kayit.get().sonHataMi).toBe(true);
  // This equals the last confirmed text, so a plain comparison would find nothing to send. After a
  // failure the service might hold 'ab', and 'a' must go out to replace it.
  kayit.yaz({ metinHtml: 'a' });
  await bekle();
  await servis.cevapla();
  expect(servis.metinler().at(-1)).toEqual(['7', 'a']);
  expect(kayit.get().sonHataMi).toBe(false);
});

test('an open editor goes on with a save that has failed, though nobody types', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  // ac marks an editor as open and returns the function that closes it. The retry is tied to an
  // open editor.
  const birak = kayit.ac();
  kayit.yaz({ metinHtml: 'ab' });
  await bekle();
  await servis.reddet();
  // Publishing fails with it.
  void kayit.yayinla(async () => ({ bilgi: 1 }));
  await bekle(0);
  await servis.reddet();
  await bekle(TEKRAR_ARASI);
  await servis.cevapla();
  expect(servis.bolumler.get('7')).toBe('ab');
  birak();
  await bekle(TEKRAR_ARASI);
  // Three requests in all: after the pause, ahead of publishing, and the retry that succeeded.
  expect(servis.metinler()).toHaveLength(3);
});

test('after a refused save, a text that the service has stored its own way joins nothing', async () => {
  const ilk = ekran('<div>Bri.</div><div>Son.</div>');
  const { servis, kayit } = baslat({ id: '7', metinler: ilk, kayitli: ilk });
  // The same words as in ilk with other tags. Taken for a change from elsewhere, they would be
  // merged into the corrected text and could repeat its paragraphs.
  servis.bolumler.set('7', '<p>Bri.</p><p>Son.</p>');
  const metinHtml = '<div>Bir.</div><div>Son.</div>';
  kayit.yaz({ metinHtml });
  await bekle();
  await servis.reddet();
  await kayit.tazele();
  expect(kayit.get().metinler.metinHtml).toBe(metinHtml);
});

test('a new chapter whose first save arrived without an answer is not begun twice', async () => {
  const { servis, kayit, yap, kalan } = baslat();
  kayit.yaz({ metinHtml: 'bir' });
  await bekle();
  // The app may end here: the next one begins with what the phone has kept.
  const { metinler, cevapsiz } = (await kalan('')) ?? {};
  // The chapter now exists as 41, but the record has no id for it.
  await servis.reddet(true);
  servis.durum.okunurMu = false;
  // With the story unreadable the record can't tell whether its chapter was begun, so it sends
  // nothing and reports a failure. Once reading works, it finds 41 and saves into it.
  kayit.yaz({ metinHtml: 'bir iki' });
  await bekle();
  expect(servis.metinler()).toHaveLength(1);
  expect(kayit.get().sonHataMi).toBe(true);
  servis.durum.okunurMu = true;
  void kayit.kaydet();
  await bekle(0);
  await servis.cevapla();
  expect([...servis.bolumler]).toEqual([['41', 'bir iki']]);

  // The same case after a restart: this record has no id, just the words and the unanswered
  // request kept by the phone. It must find 41 as well, not begin 42.
  servis.bolumler.set('41', 'bir');
  const sonraki = yap({ metinler, cevapsiz });
  sonraki.yaz({ metinHtml: 'bir üç' });
  await bekle();
  await servis.cevapla();
  expect([...servis.bolumler]).toEqual([['41', 'bir üç']]);
});

test('a chapter that was deleted elsewhere says so, and keeps its words', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  servis.bolumler.set('7', 'a');
  // The save is refused in both rounds. What differs is the story's list of chapters, and
  // silindiMi turns true when 7 is no longer in it.
  for (const silindiMi of [false, true]) {
    if (silindiMi) servis.bolumler.delete('7');
    kayit.yaz({ metinHtml: `a ${silindiMi}` });
    await bekle();
    await servis.reddet();
    expect(kayit.gorunen.get()).toMatchObject({ silindiMi, eksik: true });
  }
  expect(kayit.get().metinler.metinHtml).toBe('a true');
});

test('only a save that the writer waits for tells of its failure', async () => {
  const { servis, kayit } = baslat();
  kayit.yaz({ metinHtml: 'a' });
  await bekle();
  await servis.reddet();
  void kayit.kaydet({ istendiMi: true });
  await bekle(0);
  // The flag is the second argument of gonder: true for the automatic save, false for the one
  // asked for with istendiMi.
  expect(servis.sessizler).toEqual([true, false]);
});

test('an editor left in the middle of a save hands in its last words, before the next one reads', async () => {
  const { servis, kayit, yap } = baslat();
  kayit.yaz({ metinHtml: 'bir' });
  await bekle();
  kayit.yaz({ metinHtml: 'bir iki' });
  // Opens and closes at once. Closing queues 'bir iki' behind the request still open, and the next
  // record of the same story waits for both, although it is a separate object.
  kayit.ac()();
  const sonraki = yap({ id: '41' });
  sonraki.yaz({ metinHtml: 'bir iki üç' });
  void sonraki.kaydet();
  // Each answer lets the next request out, so the three have to be answered one after another.
  for (let i = 0; i < 3; i++) await servis.cevapla();
  expect(servis.metinler()).toEqual([
    ['', 'bir'],
    ['41', 'bir iki'],
    ['41', 'bir iki üç'],
  ]);
});

test('publishing waits for the last words, is dropped without them, and ends the automatic saves', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  const istek = jest.fn(async () => {
    // Typed while the chapter is being published: not yet for readers.
    kayit.yaz({ metinHtml: 'abcd' });
    return { bilgi: 1 };
  });
  kayit.yaz({ metinHtml: 'ab' });
  void kayit.yayinla(istek);
  await bekle(0);
  // The save of 'ab' that precedes publishing fails, so the publishing request is dropped and not
  // kept for later.
  await servis.reddet();
  expect(istek).not.toHaveBeenCalled();

  kayit.yaz({ metinHtml: 'abc' });
  void kayit.yayinla(istek);
  await bekle(0);
  expect(istek).not.toHaveBeenCalled();
  await servis.cevapla();
  expect(istek).toHaveBeenCalledTimes(1);
  // A whole pause passes with 'abcd' unsaved, yet 'abc' stays the last text sent: once published,
  // a chapter changes for readers by an update alone.
  await bekle();
  expect(servis.metinler().at(-1)).toEqual(['7', 'abc']);
  expect(kayit.get().yayindaMi && eksikMi(kayit.get())).toBe(true);
});

test('an update says whether something was typed since, and takes back nothing of another phone', async () => {
  const ilk = { id: '7', metinler: ekran('a'), kayitli: ekran('a'), yayindaMi: true };
  const { servis, kayit } = baslat(ilk);
  kayit.yaz({ metinHtml: 'ab' });
  await bekle();
  expect(servis.metinler()).toEqual([]);
  // Not awaited, so that 'abc' can be typed while 'ab' is on its way. The update stores 'ab' but
  // resolves to false, because newer words remain.
  const ilkSonuc = kayit.guncelle();
  await bekle(0);
  kayit.yaz({ metinHtml: 'abc' });
  await servis.cevapla();
  expect(await ilkSonuc).toBe(false);
  const sonuc = kayit.guncelle();
  await bekle(0);
  await servis.cevapla();
  expect(await sonuc).toBe(true);

  // Unreadable, the chapter is not overwritten. Readable again, it turns out to have changed:
  // 'Tablette. abc' there and 'abcd' here, both from 'abc', become 'Tablette. abcd' in the editor.
  // That update also ends with false and sends nothing, so the count stays at two.
  servis.durum.okunurMu = false;
  kayit.yaz({ metinHtml: 'abcd' });
  expect(await kayit.guncelle()).toBe(false);
  servis.durum.okunurMu = true;
  servis.bolumler.set('7', 'Tablette. abc');
  expect(await kayit.guncelle()).toBe(false);
  expect(kayit.get()).toMatchObject({ giden: undefined, metinler: ekran('Tablette. abcd') });
  expect(servis.metinler()).toHaveLength(2);
});

test('the phone keeps what the service has not confirmed, and forgets it then', async () => {
  const { servis, kayit, kalan } = baslat();
  // What a new editor would begin with: the kept words joined with those the service returns.
  const sonrakiBaslangic = async (id: string, gelen: BolumMetinleri) =>
    kalaniKat((await kalan(id)) as KalanBolum, gelen).metinler;
  kayit.yaz({ metinHtml: 'bir' });
  await bekle();
  // The app ends here: the first save may have arrived or not.
  expect(await sonrakiBaslangic('', bos)).toMatchObject({ metinHtml: 'bir' });
  kayit.yaz({ metinHtml: 'bir iki' });
  // The answer brings the id, so the entry for a new chapter goes and the unsaved rest is kept
  // under 41.
  await servis.cevapla();
  expect(await kalan('')).toBeNull();
  const ilki = { baslik: '', metinHtml: 'bir' };
  expect(await sonrakiBaslangic('41', ilki)).toMatchObject({ metinHtml: 'bir iki' });
  await bekle();
  await servis.cevapla();
  expect(await kalan('41')).toBeNull();
});

test('a text that the service has stored its own way is no change from elsewhere', () => {
  const temel = { baslik: 'Gece ', metinHtml: '<div>“Kız&nbsp;geldi.”<br></div>' };
  const metinler = ekran('<div>“Kız geldi.” dedi.</div>');
  const sunucu = { baslik: 'Gece', metinHtml: '<p>&ldquo;K&#305;z geldi.&rdquo;</p>' };
  // Tags, entities, the no-break space and outer blanks don't count as differences. The typed
  // words stay as they are, and kayitli remains temel, not the service's spelling of it.
  expect(kalaniKat({ metinler, temel }, sunucu)).toEqual({ metinler, kayitli: temel });
});

// Each row holds the text both phones began with, the other phone's text, the text typed here, and
// the result. In the first, both add to 'A.', and the other phone's 'Tablet.' comes before
// 'Burada.'.
test.each([
  ['<p>A.</p>', '<p>A. Tablet.</p>', '<p>A. Burada.</p>', '<p>A. Tablet. Burada.</p>'],
  // Corrected here, gone on there.
  [
    '<p>Bri.</p><p>Orta.</p><p>Sno.</p>',
    '<p>Bri.</p><p>Orta.</p><p>Sno.</p><p>Yeni.</p>',
    '<p>Bir.</p><p>Orta.</p><p>Son.</p>',
    '<p>Bir.</p><p>Orta.</p><p>Son.</p><p>Yeni.</p>',
  ],
  // Taken away there, gone on here.
  ['<p>A.</p><p>B.</p>', '<p>A.</p>', '<p>A.</p><p>B.</p><p>C.</p>', '<p>A.</p><p>C.</p>'],
  // The service has stored the paragraphs its own way.
  [
    '<p>A.</p>\n<p>B.</p>\n<p>C.</p>',
    '<p>A.</p>\n<p>B. Tablet.</p>\n<p>C.</p>',
    '<p>A.</p><p>B.</p><p>C. Burada.</p>',
    '<p>A.</p><p>B. Tablet.</p><p>C. Burada.</p>',
  ],
  // The same words changed in both places: only they stand twice.
  [
    '<p>A.</p><p>gri</p><p>Z.</p>',
    '<p>A.</p><p>mavi</p><p>Z.</p>',
    '<p>A.</p><p>yeşil</p><p>Z.</p>',
    '<p>A.</p><p>mavi</p><p>yeşil</p><p>Z.</p>',
  ],
])(
  'words typed while those of another phone are on their way join them: %s',
  async (once, orada, burada, sonra) => {
    const { servis, kayit } = baslat({ id: '7', metinler: ekran(once), kayitli: ekran(once) });
    Object.assign(servis.durum, { baslik: 'Deniz Feneri' });
    servis.bolumler.set('7', orada);
    // The reading starts before the typing and ends after it, so the merge has to use the words
    // present when it ends. The title was not touched here, so the new one is taken over.
    const okundu = kayit.tazele();
    kayit.yaz({ metinHtml: burada });
    await okundu;
    expect(kayit.get().metinler).toEqual({ baslik: 'Deniz Feneri', metinHtml: sonra });
  },
);

test('whoever writes on after a pause writes on with the words of another phone', async () => {
  const { servis, kayit } = baslat({
    id: '7',
    metinler: ekran('<p>a</p>'),
    kayitli: ekran('<p>a</p>'),
  });
  // After so long a pause the record reads the chapter before it sends. That reading fails at
  // first, so nothing leaves; when it works, the other phone's paragraph is already part of the
  // first save.
  await bekle(60_000);
  servis.bolumler.set('7', '<p>a</p><p>tablette</p>');
  servis.durum.okunurMu = false;
  kayit.yaz({ metinHtml: '<p>a b</p>' });
  await bekle();
  expect(servis.metinler()).toEqual([]);
  servis.durum.okunurMu = true;
  kayit.yaz({ metinHtml: '<p>a b c</p>' });
  await bekle();
  expect(servis.metinler()).toEqual([['7', '<p>a b c</p><p>tablette</p>']]);
  // surum has gone up by one because words from elsewhere entered the text.
  expect(kayit.gorunen.get().surum).toBe(1);
});

test('a chapter that another phone has just published is saved by itself once, and no more', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  // The record still takes the chapter for a draft and sends 'ab'. The answer carries isYayin 1,
  // and from then on 'abc' waits for a requested update.
  servis.durum.isYayin = 1;
  for (const metinHtml of ['ab', 'abc']) {
    kayit.yaz({ metinHtml });
    await bekle();
    await servis.cevapla();
  }
  expect(servis.metinler()).toEqual([['7', 'ab']]);
  expect(kayit.get().yayindaMi).toBe(true);
});

test('after a publishing without an answer nothing is saved by itself until its end is known', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  servis.bolumler.set('7', 'a');
  servis.durum.isYayin = 1;
  for (const okunurMu of [false, true]) {
    servis.durum.okunurMu = okunurMu;
    // Nothing is unsaved yet, so no save precedes this. The lost answer leaves open whether
    // readers see the chapter, and typing sends nothing until a reading settles it.
    if (!okunurMu) await kayit.yayinla(async () => ({ hata: 1, cevapsiz: 1 }));
    kayit.yaz({ metinHtml: `a ${okunurMu}` });
    await bekle();
    expect(kayit.get().yayindaMi).toBe(okunurMu);
  }
  expect(servis.metinler()).toEqual([]);
  expect(kayit.get().metinler.metinHtml).toBe('a true');
});

test('what another phone has renamed, or taken back, is taken over', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  kayit.yaz({ metinHtml: 'ab' });
  await bekle();
  await servis.cevapla();
  servis.durum.baslik = 'Deniz Feneri';
  await kayit.tazele();
  expect(kayit.get().metinler).toEqual({ baslik: 'Deniz Feneri', metinHtml: 'ab' });
  // Nothing typed here is waiting now, so the shorter text is a change made elsewhere and replaces
  // 'ab'.
  servis.bolumler.set('7', 'a');
  await kayit.tazele();
  expect(kayit.get().metinler.metinHtml).toBe('a');
  expect(eksikMi(kayit.get())).toBe(false);
});

test('what its writer has cleared does not come back with a reading of the chapter', async () => {
  const { servis, kayit } = baslat({ id: '7', metinler: ekran('a'), kayitli: ekran('a') });
  servis.durum.baslik = 'Fener';
  servis.bolumler.set('7', 'a');
  // The service still returns what both sides began with, so the clearing is the only change and
  // stands. surum stays 0, as nothing foreign came in.
  for (const silinen of [{ baslik: '' }, { metinHtml: '' }]) {
    kayit.yaz(silinen);
    await kayit.tazele();
    expect(kayit.get()).toMatchObject({ surum: 0, metinler: silinen });
  }
});

test('words that left as the phone was put away stand once, though the other phone went on from them', async () => {
  const ilk = { id: '7', metinler: ekran('a'), kayitli: ekran('a') };
  const { servis, kayit, kalan } = baslat(ilk);
  kayit.yaz({ metinHtml: 'a b' });
  await bekle();
  // Read while 'a b' is under way, so it also holds that unanswered text.
  const kalani = (await kalan('7')) as KalanBolum;
  await servis.reddet(true);
  servis.bolumler.set('7', 'a b c');
  // Nothing is written over them while they can't be read.
  servis.durum.okunurMu = false;
  await kayit.tazele();
  void kayit.kaydet();
  await bekle(0);
  expect(servis.metinler()).toHaveLength(1);
  servis.durum.okunurMu = true;
  // The service's 'a b c' shows that 'a b' had arrived, which makes 'a b' the common ground: 'c'
  // came there and 'd' here. Measured from 'a', the 'b' would count as new on both sides.
  kayit.yaz({ metinHtml: 'a b d' });
  await kayit.tazele();
  expect(kayit.get().metinler.metinHtml).toBe('a b c d');
  expect(kalaniKat(kalani, ekran('a b c')).metinler).toEqual(ekran('a b c'));
  // The same for kept words, with an earlier paragraph changed elsewhere: gelen already contains
  // the sent 'b c', so it stands as it is.
  const giden = ekran('<p>a</p><p>b c</p>');
  const gelen = ekran('<p>z a</p>\n<p>b c</p>');
  const yolda = { metinler: giden, cevapsiz: giden, temel: ekran('<p>a</p><p>b</p>') };
  expect(kalaniKat(yolda, gelen).metinler).toEqual(gelen);
});

test('words changed elsewhere since stand beside those that waited', () => {
  // With an empty base both texts are new, so neither replaces the other; the service's paragraph
  // comes first.
  const kalan = { metinler: ekran('<p>telefonda</p>'), temel: bos };
  expect(kalaniKat(kalan, ekran('<p>başka yerde</p>')).metinler).toEqual(
    ekran('<p>başka yerde</p><p>telefonda</p>'),
  );
});

test.each([
  ['given up', true, null],
  ['typed while the editor closed', false, { metinler: ekran('ab') }],
])(
  'changes of a published chapter that were %s: what the phone keeps',
  async (_, vazgecildiMi, sonra) => {
    const ilk = { id: '7', metinler: ekran('a'), kayitli: ekran('a'), yayindaMi: true };
    const { kayit, kalan } = baslat(ilk);
    kayit.yaz({ metinHtml: 'ab' });
    // A published chapter is not saved by itself, so sakla puts its changes on the phone.
    kayit.sakla();
    await bekle(0);
    expect(await kalan('7')).toMatchObject({ metinler: ekran('ab') });
    if (vazgecildiMi) kayit.vazgec();
    // Closing must not bring back words that were given up, but must keep those that were not.
    kayit.ac()();
    await bekle(0);
    // null has to match exactly; an object is compared in part, since the kept entry may hold more
    // than the words.
    expect(await kalan('7')).toEqual(sonra && expect.objectContaining(sonra));
  },
);
