/*
 * Checks what a reply of the counter request leaves in the store: linked accounts, the sum of
 * waiting counts and the flag for new follows. The last two tests replace the global fetch, one to
 * let replies cross and one to change the session while a request is on its way.
 */
import { act } from '@testing-library/react';
import { cokluHesap, takiplerYeniVarMi } from '../state/genelSlice';
import { sessionManager } from '../state/sessionManager';
import { store } from '../state/store';
import { hookCiz, sahteServis } from './testIstekleri';
import { useSayilariYenile } from './useSayilariYenile';

const hesaplar = { 7: { kadi: 'ayse' } };
/**
 * Each row gives the reply and the accounts that must remain after it.
 */
const cevaplar: [durum: string, cevap: object, kalan: object][] = [
  ['a reply without accounts clears them', { bilgi: 1 }, {}],
  ['a lost sign-in clears them', { hata: 1, hataTuru: 'oturum' }, {}],
  ['a failure keeps them', { hata: 1, hataMesaji: 'x' }, hesaplar],
];

beforeAll(() => sessionManager.initialize());

test.each(cevaplar)('linked accounts: %s, without a word', async (_durum, cevap, kalan) => {
  sahteServis().cevap = { metin: JSON.stringify(cevap) };
  store.dispatch(cokluHesap(hesaplar));
  const { result, toastlar, soru } = hookCiz(() => useSayilariYenile('deneme'));
  await act(() => result.current());
  expect(store.getState().genelCevap.cokluHesapListe).toEqual(kalan);
  // Neither a toast nor a question may appear, whatever the reply says.
  expect([toastlar(), soru()]).toEqual([[], null]);
});

test('the waiting counts carry their sum, and a false flag counts as an answer', async () => {
  // The text "3" counts as 3 and null as 0, so the sum is 2 + 3 + 0 = 5.
  const sayilar = { a: 2, b: '3', c: null };
  const cevap = { bilgi: 1, yonetimAcilSayilar: sayilar, takiplerYeniVarMi: false };
  sahteServis().cevap = { metin: JSON.stringify(cevap) };
  // Starts as true, so the test fails if a false in the reply is passed over.
  store.dispatch(takiplerYeniVarMi(true));
  const { result } = hookCiz(() => useSayilariYenile('deneme'));
  await act(() => result.current());
  expect(store.getState().genelCevap).toMatchObject({
    yonetimAcilSayilar: { ...sayilar, toplamBekleyen: 5 },
    takiplerYeniVarMi: false,
  });
});

test('an account that was unlinked does not come back with an older reply', async () => {
  const servis = sahteServis();
  const { result } = hookCiz(() => useSayilariYenile('deneme'));
  const { fetch } = globalThis;
  let eskiGelsin = () => {};
  // The request goes out at once; just its reply is held until eskiGelsin is called.
  globalThis.fetch = async (...istek) => {
    const cevap = fetch(...istek);
    await new Promise<void>((coz) => {
      eskiGelsin = coz;
    });
    return cevap;
  };
  servis.cevap = { metin: JSON.stringify({ bilgi: 1, cokluHesapListe: hesaplar }) };
  const eski = result.current();
  // Lets the first call get as far as the held fetch before the normal one is put back.
  await act(async () => {});
  globalThis.fetch = fetch;
  servis.cevap = { metin: JSON.stringify({ bilgi: 1, cokluHesapListe: {} }) };
  await act(() => result.current());
  // The older reply, which still lists the account, arrives after the newer empty one.
  eskiGelsin();
  await act(() => eski);
  expect(store.getState().genelCevap.cokluHesapListe).toEqual({});
});

test('an answer to the account that has left is not kept for the next one', async () => {
  const servis = sahteServis();
  servis.cevap = { metin: JSON.stringify({ bilgi: 1, cokluHesapListe: hesaplar }) };
  store.dispatch(cokluHesap({}));
  const { result } = hookCiz(() => useSayilariYenile('deneme'));
  const { fetch } = globalThis;
  globalThis.fetch = (...istek) => {
    // The session changes just as the request leaves, so its reply belongs to the former account.
    sessionManager.setOturumKodu('baska');
    return fetch(...istek);
  };
  await act(() => result.current());
  // Shows that the request was really sent and its reply dropped.
  expect(servis.gidenler).toHaveLength(1);
  expect(store.getState().genelCevap.cokluHesapListe).toEqual({});
});
