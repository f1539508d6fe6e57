/*
 * Checks the timing and effects of useTakiplerListeYenile with fake timers and a fake service
 * whose sent requests are counted. baslat mounts the hook and waits for the first check; each test
 * then scrolls, moves time or changes the app state and compares the count. The page, the focus
 * and the app state are global, so they are set again before each test.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import { mevcutSayfayiYaz } from '../../../links/page/mevcutSayfayiYaz';
import { appStateBox } from '../../../state/appStateBox';
import { appFocus, takiplerYeniVarMi } from '../../../state/genelSlice';
import { sessionManager } from '../../../state/sessionManager';
import { store } from '../../../state/store';
import { useTakiplerListeYenile } from './useTakiplerListeYenile';

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(appFocus(true));
  appStateBox.set(true);
  mevcutSayfayiYaz('takipler', 'takipler');
});
afterEach(() => jest.useRealTimers());

/**
 * Moves the fake clock inside act and lets pending promises settle, so replies and the timers they
 * start are handled before the next expectation.
 */
const bekle = (saniye: number) => act(() => jest.advanceTimersByTimeAsync(saniye * 1000));

async function baslat(cevap: object = {}) {
  const servis = sahteServis();
  servis.cevap = { metin: JSON.stringify({ bilgi: 1, ...cevap }) };
  const yenileSade = jest.fn();
  const listIslemRef = { current: { yenileSade } };
  // An object, so that a test can change kanalMi and have the next rerender read the new value.
  const durum = { kanalMi: true };
  const hook = hookCiz(() => useTakiplerListeYenile(listIslemRef, durum.kanalMi));
  // No time passes, yet the request sent on mount is answered. Each test therefore starts from a
  // count of 1.
  await bekle(0);
  const sayi = () => servis.gidenler.length;
  expect(sayi()).toBe(1);
  return { ...hook, servis, sayi, yenileSade, durum };
}

/**
 * 300 and 301 lie on either side of the limit: 300 still counts as the top.
 */
const aralar: [yer: string, sayfa: string, y: number, saniye: number][] = [
  ['at the top', 'takipler', 300, 7],
  ['further down', 'takipler', 301, 15],
  ['on another page', 'akis', 0, 60],
];
test.each(aralar)('%s the channels are checked in time', async (_yer, sayfa, y, saniye) => {
  mevcutSayfayiYaz(sayfa, sayfa);
  const { result, sayi } = await baslat();
  act(() => result.current.onScroll(y));
  // The wait that began before the list was scrolled keeps its length.
  await bekle(sayfa === 'akis' ? 60 : 7);
  expect(sayi()).toBe(2);
  // One second short there must be no new request, and the next second must bring it. Further down
  // that means 14 seconds with two requests, then the third at 15.
  await bekle(saniye - 1);
  expect(sayi()).toBe(2);
  await bekle(1);
  expect(sayi()).toBe(3);
});

test('a changed list is read again at the top only, and the flag follows the reply', async () => {
  store.dispatch(takiplerYeniVarMi(false));
  const { result, yenileSade } = await baslat({ yenile: true, takiplerYeniVarMi: true });
  expect(yenileSade).toHaveBeenCalledTimes(1);
  expect(store.getState().genelCevap.takiplerYeniVarMi).toBe(true);
  // The next reply still says yenile, but 400 is past the limit of 300, so the count of refreshes
  // stays at 1.
  act(() => result.current.onScroll(400));
  await bekle(7);
  expect(yenileSade).toHaveBeenCalledTimes(1);
});

test('nothing is asked in the background, and at once when the app is back', async () => {
  const { sayi } = await baslat();
  // Both are switched because the hook reads both: kontrolEt looks at appStateBox, while the
  // effect and planla depend on the focus in the store.
  act(() => {
    appStateBox.set(false);
    store.dispatch(appFocus(false));
  });
  // Longer than the longest wait of 60 seconds, so a timer left running would have shown itself.
  await bekle(200);
  expect(sayi()).toBe(1);
  act(() => {
    appStateBox.set(true);
    store.dispatch(appFocus(true));
  });
  await bekle(0);
  expect(sayi()).toBe(2);
});

test('a failed check is not told, and a list that is no longer of channels asks no more', async () => {
  // hata is added to the usual reply, so the first check fails, and so does the one after 7
  // seconds: a failure does not end the cycle.
  const { sayi, toastlar, soru, durum, rerender } = await baslat({
    hata: 1,
    hataMesaji: 'Olmadı',
  });
  await bekle(7);
  expect(sayi()).toBe(2);
  expect([toastlar(), soru()]).toEqual([[], null]);
  // The rerender runs the effect's cleanup, which clears the waiting timer, and no new one starts.
  durum.kanalMi = false;
  rerender();
  await bekle(100);
  expect(sayi()).toBe(2);
});
