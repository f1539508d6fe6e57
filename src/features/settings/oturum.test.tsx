/*
 * Tests signing in and out through the real store, session manager and cookie functions, against a
 * fake service. Each test compares the session code in memory with the stored one, because both
 * must agree after a change. The navigation version shows whether the app was started afresh.
 */
import { act } from '@testing-library/react';
import { hookCiz, type SahteCevap, sahteServis } from '../../api/testIstekleri';
import { cerezCek, cerezKaydet } from '../../base/cerez';
import { kasa } from '../../base/platform/kasa';
import { cokluHesap, cokluHesapMenu, takiplerYeniVarMi } from '../../state/genelSlice';
import { sessionManager } from '../../state/sessionManager';
import { store } from '../../state/store';
import type { UyeBilgileri } from '../../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../../state/uyeKutusu';
import { useHesapCikisYap } from './useHesapCikisYap';
import { useHesapGirisYap } from './useHesapGirisYap';

/**
 * Jest lifts the mock call above the imports and lets its factory use outside names that begin
 * with mock. The variable is read only when the hook is called, by which time it is set.
 */
const mockLink = jest.fn((_sayfa: string) => ({ onPress: () => {} }));
jest.mock('../../links/useLinkDynamic', () => ({ useLinkDynamic: () => mockLink }));

/**
 * Compared before and after an action: one more means one fresh start.
 */
const surum = () => store.getState().genelCevap.nativeNavSurum;

beforeAll(() => sessionManager.initialize());
// Fake timers let the sign-out test pass a minute without waiting.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a login starts the app afresh at once and is stored; one that comes after another does nothing', async () => {
  const { result } = hookCiz(useHesapGirisYap);
  // Opened beforehand so that the test can see the login close it.
  store.dispatch(cokluHesapMenu(true));
  const once = surum();
  let bitis: unknown;
  act(() => {
    bitis = result.current({ kod: 'yeni' });
  });
  // Checked before bitis is awaited, which shows that the change does not wait for the storing.
  expect([sessionManager.getOturumKodu(), surum()]).toEqual(['yeni', once + 1]);
  expect(store.getState().genelCevap.cokluHesapMenu).toBe(false);
  await act(async () => void (await bitis));
  // Uses the same hook result again: the second code must reach neither memory nor storage.
  await act(() => result.current({ kod: 'gec' }));
  expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['yeni', 'yeni']);
});

test('a member leaves at once, also without a connection; a visitor has nothing to leave', async () => {
  const servis = sahteServis();
  const sonra = jest.fn();
  act(() => sessionManager.setOturumKodu(''));
  const ziyaretci = hookCiz(useHesapCikisYap).result.current;
  await act(() => ziyaretci.cik(sonra));
  // A visitor's cik sends no request and does not call sonra.
  expect([servis.gidenler.length, sonra.mock.calls.length]).toEqual([0, 0]);

  // A plain reply, a broken connection and a refusal over the session must all end in the same
  // signed-out state.
  const cevaplar: SahteCevap[] = [{}, { kopuk: true }, { metin: '{"hata":1,"hataTuru":"oturum"}' }];
  for (const [sira, cevap] of cevaplar.entries()) {
    servis.cevap = cevap;
    // Each round signs the member in again and refills what signing out should clear: the follow
    // mark and the list of accounts.
    act(() => {
      sessionManager.setOturumKodu('ayse');
      uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as UyeBilgileri } });
      store.dispatch(takiplerYeniVarMi(true));
      store.dispatch(cokluHesap({ hesaplar: [{ id: 8 }] }));
    });
    const once = surum();
    const { result, toastlar } = hookCiz(useHesapCikisYap);
    // cik runs twice per round, yet the checks below allow one fresh start and one call of sonra.
    await act(() => result.current.cik(sonra));
    // A late reply signs nobody else out.
    await act(() => result.current.cik(sonra));
    // The service must know who leaves.
    expect(servis.gidenler[sira]?.istek.headers).toMatchObject({ 'Q-OTURUM-KODU': 'ayse' });
    expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['', null]);
    // sonra is shared by the rounds, so its count adds up: 1, 2 and 3 calls. The version is read
    // anew each round.
    expect([surum(), sonra.mock.calls.length]).toEqual([once + 1, sira + 1]);
    expect(result.current.loading).toBe(false);
    const { genelCevap } = store.getState();
    expect([genelCevap.takiplerYeniVarMi, genelCevap.cokluHesapListe]).toEqual([false, {}]);
    // A minute later no message has appeared and nothing is loading, so a failed request does not
    // surface afterwards.
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect([toastlar(), result.current.loading]).toEqual([[], false]);
  }
  expect(mockLink).toHaveBeenLastCalledWith('akis');
});

test('a sign-in that nobody has answered for, and that the phone does not delete, ends all the same', async () => {
  sahteServis();
  await cerezKaydet('oturumkodu', 'ayse');
  act(() => sessionManager.setOturumKodu('ayse'));
  const { result } = hookCiz(useHesapCikisYap);
  // Set up after the code was stored, so only the deletion fails. The real function is back before
  // the last check, which must still find no stored code.
  const sil = jest.spyOn(kasa, 'sil').mockRejectedValue(new Error('kapalı'));
  await act(() => result.current.cik());
  sil.mockRestore();
  expect([sessionManager.getOturumKodu(), await cerezCek('oturumkodu')]).toEqual(['', null]);
});
