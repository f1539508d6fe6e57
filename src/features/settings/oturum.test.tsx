import { act } from '@testing-library/react';
import { hookCiz, type SahteCevap, sahteServis } from '../../api/testIstekleri';
import { cerezCek, cerezKaydet } from '../../base/cerez';
import { kasa } from '../../device/kasa';
import { cokluHesap, cokluHesapMenu, takiplerYeniVarMi } from '../../state/genelSlice';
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

test('a member leaves at once, also without a connection; a visitor has nothing to leave', async () => {
  const servis = sahteServis();
  const { result, toastlar } = hookCiz(useHesapCikisYap);
  const sonra = jest.fn();
  act(() => sessionManager.setOturumKodu(''));
  await act(() => result.current.cik(sonra));
  expect([servis.gidenler.length, sonra.mock.calls.length]).toEqual([0, 0]);

  const cevaplar: SahteCevap[] = [{}, { kopuk: true }, { metin: '{"hata":1,"hataTuru":"oturum"}' }];
  for (const [sira, cevap] of cevaplar.entries()) {
    servis.cevap = cevap;
    act(() => {
      sessionManager.setOturumKodu('ayse');
      uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as UyeBilgileri } });
      store.dispatch(takiplerYeniVarMi(true));
      store.dispatch(cokluHesap({ hesaplar: [{ id: 8 }] }));
    });
    const once = surum();
    await act(() => result.current.cik(sonra));
    // The service must know who leaves.
    expect(servis.gidenler[sira]?.istek.headers).toMatchObject({ 'Q-OTURUM-KODU': 'ayse' });
    expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['', null]);
    expect([surum(), sonra.mock.calls.length]).toEqual([once + 1, sira + 1]);
    expect(result.current.loading).toBe(false);
    const { genelCevap } = store.getState();
    expect([genelCevap.takiplerYeniVarMi, genelCevap.cokluHesapListe]).toEqual([false, {}]);
  }
  expect(mockLink).toHaveBeenLastCalledWith('akis');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect([toastlar(), result.current.loading]).toEqual([[], false]);
});

test('a sign-in that nobody has answered for, and that the phone does not delete, ends all the same', async () => {
  sahteServis();
  const { result } = hookCiz(useHesapCikisYap);
  await cerezKaydet('oturumkodu', 'ayse');
  act(() => sessionManager.setOturumKodu('ayse'));
  const sil = jest.spyOn(kasa, 'sil').mockRejectedValue(new Error('kapalı'));
  await act(() => result.current.cik());
  sil.mockRestore();
  expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['', null]);
});
