/*
 * Tests the usage reports with a fake clock and a fake service. gec moves the clock by seconds,
 * onPlan sends the app to the background or back, and bildirilen lists the bodies that were sent.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../api/testIstekleri';
import { appFocus } from '../state/genelSlice';
import { sessionManager } from '../state/sessionManager';
import { store } from '../state/store';
import { UyeGunlukKullanimEkle } from './UyeGunlukKullanimEkle';

let servis: ReturnType<typeof sahteServis>;
const gec = (saniye: number) => act(() => jest.advanceTimersByTimeAsync(saniye * 1000));
const onPlan = (acik: boolean) => act(async () => void store.dispatch(appFocus(acik)));
const bildirilen = () => servis.gidenler.map(({ istek }) => istek.body);

const alindi = { metin: '{"bilgi":1,"_sonuc":{"tamam":1}}' };
/**
 * Without tamam the service has answered but not accepted the seconds.
 */
const alinmadi = { metin: '{"bilgi":1,"_sonuc":{}}' };

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  jest.useFakeTimers();
  servis = sahteServis();
  servis.cevap = alindi;
  store.dispatch(appFocus(true));
});
afterEach(() => jest.useRealTimers());

test('reports the seconds in the foreground, and none of those in the background', async () => {
  hookCiz(UyeGunlukKullanimEkle);
  await gec(75);
  await onPlan(false);
  await gec(600);
  await onPlan(true);
  await gec(30);
  // The 75 s give two full intervals and a rest of 15 s, sent on leaving. The 600 s away add
  // nothing, and the count starts anew on the return.
  expect(bildirilen()).toEqual(['saniye=30', 'saniye=30', 'saniye=15', 'saniye=30']);
});

test('what was not accepted goes with the next report, silently', async () => {
  const { toastlar } = hookCiz(UyeGunlukKullanimEkle);
  servis.cevap = alinmadi;
  await gec(30);
  servis.cevap = { kopuk: true };
  await gec(30);
  servis.cevap = alindi;
  await gec(60);
  // The refused 30 s and the lost 60 s stay in the count, so the third report carries 90 s. Once
  // that is accepted, the next one is back to 30 s.
  expect(bildirilen()).toEqual(['saniye=30', 'saniye=60', 'saniye=90', 'saniye=30']);
  expect(toastlar()).toEqual([]);
});

test('a reply that comes after the return does not count the time away', async () => {
  hookCiz(UyeGunlukKullanimEkle);
  const { fetch } = globalThis;
  globalThis.fetch = async (...istek) => {
    const cevap = await fetch(...istek);
    // The report sent at 30 s is answered at 80 s, after the return at 70 s. The next one, at 100
    // s, must say 30 and not 70.
    await new Promise((coz) => setTimeout(coz, 50_000));
    return cevap;
  };
  await gec(30);
  await onPlan(false);
  await gec(40);
  await onPlan(true);
  await gec(30);
  expect(bildirilen()).toEqual(['saniye=30', 'saniye=30']);
});
