/*
 * Checks useOzelNot in a rendered hook, with fake timers and both ways to the service replaced by
 * mockGonder. Requests are noted as short texts, and their replies wait until cevapla lets the
 * oldest go. notAc stores kept words, opens the draft and renders the hook; `ac` then plays a
 * reload by new props, and `kapat` the closing of the view by unmounting.
 */
import { act, renderHook } from '@testing-library/react';
import { dbGetItem, dbSetItem } from '../../../base/db';
import { taslakAc } from '../../../forms/taslak';
import { type NotMetni, useOzelNot } from './useOzelNot';

type Cevap = { hata?: number };
/**
 * The names begin with `mock` because jest lifts jest.mock above the imports and lets its
 * factories use outer variables only under such names.
 */
const mockGidenler: string[] = [];
const mockBekleyenler: ((cevap: Cevap) => void)[] = [];
/** A service that answers when told to. */
const mockGonder = (ne: string) => {
  mockGidenler.push(ne);
  return new Promise<Cevap>((coz) => mockBekleyenler.push(coz));
};
type Istek = { data: NotMetni; noGirisPopup: boolean };
// A save is noted by its text only when it carries `noGirisPopup`. Without that it shows up as
// '(sorar)' and fails the check.
jest.mock('../../../api/useApiPost', () => ({
  // What saves itself asks nobody to sign in.
  useApiPostObj: () => (istek: Istek) =>
    mockGonder(istek.noGirisPopup ? istek.data.not : '(sorar)'),
}));
// The two labels tell a deletion sent with `noGirisPopup` from one sent without it.
jest.mock('../../../api/useApiGet', () => ({
  useApiGetObj: () => (istek: Istek) => mockGonder(istek.noGirisPopup ? '(sessizce sil)' : '(sil)'),
}));

/**
 * Wrapped in `act`, so that React has applied what the timers changed before the next check.
 */
const gec = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
let sira = 0;

async function notAc(kayitli = '', taslak?: [string, string]) {
  sira++;
  // Where the draft lies in the database: the first test has `taslak-not1-`. The number keeps the
  // drafts of the tests apart.
  const anahtar = `taslak-not${sira}-`;
  if (taslak) {
    const [not, eski] = taslak;
    // Stored before taslakAc opens the draft, with `eski` as the text over which the words were
    // typed.
    await dbSetItem(anahtar, [{ kayitli: { not: eski }, yazilan: { not } }]);
  }
  const acilan = await taslakAc<NotMetni>(`not${sira}`);
  const props = { kitapId: 4, taslak: acilan, gelen: kayitli, soruldu: Date.now() };
  const { result, rerender, unmount } = renderHook(useOzelNot, { initialProps: props });
  const cevapla = (cevap: Cevap = {}) =>
    act(async () => {
      mockBekleyenler.shift()?.(cevap);
      await jest.advanceTimersByTimeAsync(1);
    });
  const sil = () => {
    // The promise is carried out of `act` without being awaited, because the tests let its reply
    // go only later.
    let silme: Promise<boolean> | undefined;
    act(() => {
      silme = result.current.sil();
    });
    return silme;
  };
  return {
    not: () => result.current,
    yaz: (yazi: string) => act(() => result.current.yaz(yazi)),
    ac: (gelen: string, soruldu = Date.now()) => rerender({ ...props, gelen, soruldu }),
    sil,
    kapat: unmount,
    cevapla,
    giden: () => mockGidenler.splice(0),
    saklanan: () => dbGetItem(anahtar),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The arrays outlive a test, and a reply left in them would be taken for the first one of the
  // next. Setting the length empties them in place, so the mocks keep the same arrays.
  mockBekleyenler.length = 0;
  mockGidenler.length = 0;
});
afterEach(() => jest.useRealTimers());

test('a pause in the typing saves once, and the saved text not again', async () => {
  const { yaz, cevapla, giden } = await notAc('eski');
  yaz('eski n');
  await gec(900);
  yaz('eski not');
  await gec(900);
  expect(giden()).toEqual([]);
  await gec(100);
  expect(giden()).toEqual(['eski not']);
  await cevapla();
  // Back at the saved text before the pause ends, so there is nothing to send.
  yaz('eski no');
  yaz('eski not');
  await gec(1000);
  expect(giden()).toEqual([]);
  // An emptied field is sent as a deletion, not as a save of an empty text.
  yaz('');
  await gec(1000);
  expect(giden()).toEqual(['(sessizce sil)']);
});

test('what is typed during a save or a deletion follows it', async () => {
  const { not, yaz, sil, cevapla, giden } = await notAc();
  yaz('a');
  await gec(1000);
  yaz('ab');
  await gec(1000);
  expect(giden()).toEqual(['a']);
  await cevapla();
  expect(giden()).toEqual(['ab']);
  await cevapla();
  const silme = sil();
  await gec(1);
  // These words go out as soon as the deletion is answered, without another pause, and the
  // deletion reports false since the field is not empty.
  yaz('abc');
  await cevapla();
  expect(giden()).toEqual(['(sil)', 'abc']);
  await cevapla();
  expect([await silme, not().yazi]).toEqual([false, 'abc']);
});

test('closing saves at once; the older reply of a reload takes nothing back', async () => {
  const { not, yaz, ac, kapat, cevapla, giden } = await notAc('eski');
  yaz('yeni');
  act(() => void not().kaydet());
  expect(giden()).toEqual(['yeni']);
  // The clock is read before the reply comes, so the reload with this time is older than the save
  // and must not bring 'eski' back.
  const soruldu = Date.now();
  await gec(5);
  await cevapla();
  ac('eski', soruldu);
  expect(not().yazi).toBe('yeni');
  ac('başka yerden');
  expect(not().yazi).toBe('başka yerden');
  yaz('son');
  // No time passes after the typing: unmounting alone sends 'son'.
  kapat();
  expect(giden()).toEqual(['son']);
});

test('a deletion follows a running save and drops a waiting one', async () => {
  const { not, yaz, sil, cevapla, giden } = await notAc();
  yaz('a');
  await gec(1000);
  yaz('ab');
  // 'a' is unanswered and 'ab' still waits for its pause. The deletion goes out after the reply to
  // 'a', and 'ab' is not sent.
  const silme = sil();
  await gec(2000);
  expect(giden()).toEqual(['a']);
  await cevapla();
  expect(giden()).toEqual(['(sessizce sil)']);
  await cevapla();
  expect(await silme).toBe(true);
  await gec(2000);
  expect([not().yazi, giden()]).toEqual(['', []]);
});

test('a refused deletion keeps the note and still saves what was not saved', async () => {
  const { not, yaz, sil, cevapla, giden } = await notAc('a');
  yaz('ab');
  const silme = sil();
  await gec(1);
  // The refusal leaves the text in the field, and 'ab' follows after the pause.
  await cevapla({ hata: 1 });
  expect([await silme, not().yazi]).toEqual([false, 'ab']);
  await gec(1000);
  expect(giden()).toEqual(['(sil)', 'ab']);
});

test('refused words are kept on the phone until the service has them, and can be thrown away', async () => {
  const { not, yaz, cevapla, saklanan } = await notAc();
  yaz('ab');
  await gec(1000);
  await cevapla({ hata: 1 });
  expect(await saklanan()).toMatchObject([{ yazilan: { not: 'ab' } }]);
  // No reply is let go here: the service has taken no note yet, so the deletion ends without one
  // and clears the kept words too.
  await act(async () => expect(await not().sil()).toBe(true));
  expect(await saklanan()).toBeNull();
});

test.each([
  ['the note as it was', 'a', 'ab'],
  ['the words, whose reply was lost', 'ab', 'ab'],
  ['another text from another phone', 'x', 'x\n\nab'],
])('kept words meet %s', async (_ne, kayitli, beklenen) => {
  // 'ab' was typed over 'a'. If the service still has 'a', the words simply replace it; if it has
  // 'x', both texts are kept with an empty line between them.
  const { not } = await notAc(kayitli, ['ab', 'a']);
  expect(not().yazi).toBe(beklenen);
});

test('a note that was emptied here and rewritten elsewhere is not deleted', async () => {
  // The field was emptied over 'a', but the service now holds 'x'. The newer text wins, and no
  // deletion is sent.
  const { not, giden } = await notAc('x', ['', 'a']);
  expect([not().yazi, giden()]).toEqual(['x', []]);
});
