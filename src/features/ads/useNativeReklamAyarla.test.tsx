/*
 * Replaces the ad network's calls with fakes and follows the flags in the store. Nothing may start
 * before a banner asks, the form shows only where it exists and is required, and the loaded flag
 * comes after a delay. The start itself fails in all rows, which must not hold back that flag.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../../api/testIstekleri';
import { reklamAgi } from '../../device/system/reklamAgi';
import { disReklamIstek, reklamKisisel, reklamSDKLoaded } from '../../state/genelSlice';
import { store } from '../../state/store';
import { useNativeReklamAyarla } from './useNativeReklamAyarla';

const hata = () => Promise.reject(new Error('x'));
const sonuc = (formVarMi: boolean, durum: string) => async () => ({ formVarMi, durum });

beforeEach(() => {
  jest.useFakeTimers();
  // The store outlives a test, so its flags are put back by hand.
  store.dispatch(disReklamIstek(false));
  store.dispatch(reklamSDKLoaded(false));
  store.dispatch(reklamKisisel(true));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// The number is how often the form shows, the last value the expected reklamKisisel. An answer of
// {} counts as true, since only an explicit false turns it off; where nothing answers, the true
// set before the test remains.
test.each([
  ['consent is due', sonuc(true, 'REQUIRED'), 1, async () => ({ kisisel: false }), false],
  ['there is no form', sonuc(false, 'REQUIRED'), 0, async () => ({}), true],
  ['consent was given', sonuc(true, 'OBTAINED'), 0, async () => ({ kisisel: true }), true],
  ['nothing answers', hata, 0, hata, true],
])('ads start when a banner asks for them: %s', async (_ad, guncelle, formlar, tercih, kisisel) => {
  jest.spyOn(reklamAgi, 'baslat').mockImplementation(hata);
  jest.spyOn(reklamAgi, 'rizayiGuncelle').mockImplementation(guncelle);
  jest.spyOn(reklamAgi, 'rizaTercihleri').mockImplementation(tercih);
  const form = jest.spyOn(reklamAgi, 'rizaFormunuGoster').mockResolvedValue(true);
  hookCiz(useNativeReklamAyarla);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(reklamAgi.baslat).not.toHaveBeenCalled();
  await act(async () => store.dispatch(disReklamIstek(true)));
  // 400 ms falls short of the hook's 500; the 200 further down make it 600.
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(store.getState().genelCevap.reklamSDKLoaded).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(form).toHaveBeenCalledTimes(formlar);
  expect(store.getState().genelCevap).toMatchObject({
    reklamSDKLoaded: true,
    reklamKisisel: kisisel,
  });
});
