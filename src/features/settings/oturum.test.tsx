import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { cerezCek } from '../../base/cerez';
import { cokluHesapMenu } from '../../state/genelSlice';
import { sessionManager } from '../../state/sessionManager';
import { store } from '../../state/store';
import type { UyeBilgileri } from '../../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../../state/uyeKutusu';
import { useHesapCikisYap } from './useHesapCikisYap';
import { useHesapGirisYap } from './useHesapGirisYap';

const mockLink = jest.fn((_sayfa: string) => ({ onPress: () => {} }));
jest.mock('../../nav/links/useLinkDynamic', () => ({ useLinkDynamic: () => mockLink }));

const surum = () => store.getState().genelCevap.nativeNavSurum;

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a login is stored, and 100 ms later the app starts afresh', async () => {
  const { result } = hookCiz(useHesapGirisYap);
  store.dispatch(cokluHesapMenu(true));
  const once = surum();
  await act(() => result.current({ kod: 'yeni' }));
  expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['yeni', 'yeni']);
  expect(surum()).toBe(once);
  act(() => jest.advanceTimersByTime(100));
  expect(surum()).toBe(once + 1);
  expect(store.getState().genelCevap.cokluHesapMenu).toBe(false);
});

test('a member leaves also without a connection; a visitor has nothing to leave', async () => {
  const servis = sahteServis();
  servis.cevap = { kopuk: true };
  const { result } = hookCiz(useHesapCikisYap);
  const sonra = jest.fn();
  await act(() => result.current.cik(sonra));
  expect([servis.gidenler.length, sonra.mock.calls.length]).toEqual([0, 0]);

  act(() => uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as UyeBilgileri } }));
  const once = surum();
  await act(() => result.current.cik(sonra));
  expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['', null]);
  expect([surum(), sonra.mock.calls.length]).toEqual([once + 1, 1]);
  expect(result.current.loading).toBe(false);
  expect(mockLink.mock.calls).toEqual([['akis']]);
});

test('a logout that the service answers late runs once, and leaves the next account signed in', async () => {
  const servis = sahteServis();
  servis.cevap = {};
  act(() => uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as UyeBilgileri } }));
  const menu = hookCiz(useHesapCikisYap);
  act(() => void menu.result.current.cik());
  menu.unmount();
  // The menu opens again.
  const { result } = hookCiz(useHesapCikisYap);
  expect(result.current.loading).toBe(true);
  act(() => void result.current.cik());
  act(() => sessionManager.setOturumKodu('baska'));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([servis.gidenler.length, sessionManager.getOturumKodu()]).toEqual([1, 'baska']);
  expect(result.current.loading).toBe(false);
});
