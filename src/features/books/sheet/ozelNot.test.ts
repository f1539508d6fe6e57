/*
 * Checks the note store with fake timers and a service whose replies are let go by hand. notAc
 * opens a note, with kept words in the database if a test gives them. Each request is noted in
 * `gidenler` and stays unanswered until cevapla lets the oldest go, so a test can type, delete or
 * reload in between.
 */
import { dbGetItem, dbSetItem } from '../../../base/db';
import { ozelNot } from './ozelNot';

type Cevap = { hata?: number };
/**
 * ozelNot keeps its notes in a map for the whole module; a new number gives each test a note
 * without a past.
 */
let sira = 0;

/** A service that answers when told to. */
async function notAc(kayitli = '', taslak?: [string, string]) {
  sira++;
  // Has to be stored before the first `ac`, the one that reads the kept words.
  if (taslak) await dbSetItem(`not${sira}`, taslak);
  const not = ozelNot(`not${sira}`);
  const gidenler: string[] = [];
  const bekleyenler: ((cevap: Cevap) => void)[] = [];
  const gonder = (ne: string) => {
    gidenler.push(ne);
    return new Promise<Cevap>((coz) => bekleyenler.push(coz));
  };
  const istekler = { kaydet: (yazi: string) => gonder(yazi), sil: () => gonder('(sil)') };
  const gec = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
  const ac = async (yazi: string, soruldu = Date.now()) => {
    // Not awaited: `ac` ends with a save, and with kept words to send it would wait for a reply
    // that only cevapla gives.
    void not.ac(yazi, soruldu, istekler);
    await gec(1);
  };
  const cevapla = async (cevap: Cevap = {}) => {
    bekleyenler.shift()?.(cevap);
    await gec(1);
  };
  await ac(kayitli);
  // `giden` empties the record as it reads it, so each check sees just the requests since the last
  // one.
  return { not, ac, gec, cevapla, giden: () => gidenler.splice(0), anahtar: `not${sira}` };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a pause in the typing saves once, and the saved text not again', async () => {
  const { not, gec, cevapla, giden } = await notAc('eski');
  not.yaz('eski n');
  await gec(900);
  not.yaz('eski not');
  await gec(900);
  expect(giden()).toEqual([]);
  // The second key set the clock back: after 1800 ms in all, only 900 have passed since it, and
  // these 100 make the full 1000.
  await gec(100);
  expect(giden()).toEqual(['eski not']);
  await cevapla();
  // Typing back to the saved text still starts the timer, but the save then finds nothing that
  // differs.
  not.yaz('eski no');
  not.yaz('eski not');
  await gec(1000);
  expect(giden()).toEqual([]);
});

test('what is typed during a save or a deletion follows it', async () => {
  const { not, gec, cevapla, giden } = await notAc();
  not.yaz('a');
  await gec(1000);
  // This pause ends while 'a' is unanswered, so the save is only marked as due and goes out with
  // the reply.
  not.yaz('ab');
  await gec(1000);
  expect(giden()).toEqual(['a']);
  await cevapla();
  expect(giden()).toEqual(['ab']);
  await cevapla();
  const silme = not.sil();
  await gec(1);
  // The deletion began with 'ab' in the field. Finding 'abc' afterwards, it reports false and
  // leaves the new words to the timer.
  not.yaz('abc');
  await cevapla();
  expect(await silme).toBe(false);
  expect(not.oku().yazi).toBe('abc');
  await gec(1000);
  expect(giden()).toEqual(['(sil)', 'abc']);
});

test('closing saves at once; the older reply of a reload takes nothing back', async () => {
  const { not, ac, gec, cevapla, giden } = await notAc('eski');
  not.yaz('yeni');
  void not.kaydet();
  expect(giden()).toEqual(['yeni']);
  // Taken before the save is answered, so the reload below counts as older than that save and is
  // passed over.
  const soruldu = Date.now();
  await gec(5);
  await cevapla();
  await ac('eski', soruldu);
  expect(not.oku().yazi).toBe('yeni');
  await ac('başka yerden');
  expect(not.oku().yazi).toBe('başka yerden');
});

test('a confirmed deletion waits for a running save and drops a waiting one', async () => {
  const { not, gec, cevapla, giden } = await notAc();
  not.yaz('a');
  await gec(1000);
  not.yaz('ab');
  // Stops the timer of 'ab' and waits for the reply to 'a'. That is why 2000 ms bring no request.
  const silme = not.sil();
  await gec(2000);
  expect(giden()).toEqual(['a']);
  await cevapla();
  expect(giden()).toEqual(['(sil)']);
  await cevapla();
  expect(await silme).toBe(true);
  await gec(2000);
  expect([not.oku().yazi, giden()]).toEqual(['', []]);
});

test('a refused deletion keeps the note and still saves what was not saved', async () => {
  const { not, gec, cevapla, giden } = await notAc('a');
  not.yaz('ab');
  void not.sil();
  await gec(1);
  // Refused, so 'a' still counts as stored, and 'ab' goes out after the usual pause.
  await cevapla({ hata: 1 });
  await gec(1000);
  expect([not.oku().yazi, giden()]).toEqual(['ab', ['(sil)', 'ab']]);
});

test('refused words are kept on the phone until the service has them', async () => {
  const { not, gec, cevapla, anahtar } = await notAc('a');
  not.yaz('ab');
  await gec(1000);
  await cevapla({ hata: 1 });
  // The second text is what the service held; the next opening compares it with the note that
  // arrives.
  expect(await dbGetItem(anahtar)).toEqual(['ab', 'a']);
  void not.kaydet();
  await cevapla();
  expect(await dbGetItem(anahtar)).toBeNull();
});

test.each([
  ['the note as it was', 'a', 'ab'],
  ['the words, whose reply was lost', 'ab', 'ab'],
  ['another text from another phone', 'x', 'x\n\nab'],
])('kept words meet %s', async (_ne, kayitli, beklenen) => {
  const { not } = await notAc(kayitli, ['ab', 'a']);
  expect(not.oku().yazi).toBe(beklenen);
});
