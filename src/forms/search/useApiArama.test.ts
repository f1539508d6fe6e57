/*
 * Runs `useApiArama` against a fake service and checks both the requests sent and the results
 * held. The steps build on one another: what an earlier one left in the cache decides whether a
 * later one sends anything.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { sessionManager } from '../../state/sessionManager';
import { useApiArama } from './useApiArama';

const servis = sahteServis();
/**
 * 250 ms outlasts the hook's pause of 200 ms, so a waiting request has gone out by then.
 */
const bekle = (ms = 250) => act(() => new Promise((coz) => setTimeout(coz, ms)));
const cevap = (adi: string) => ({
  metin: JSON.stringify({ bilgi: 1, sonuclar: [{ turu: 'kitap', icerik: { id: adi, adi } }] }),
});
beforeAll(() => sessionManager.initialize());

test('a pause in typing sends one search; what was found is not asked again', async () => {
  // Changed in place by `yaz`; the hook reads a fresh copy on every render.
  const istek = { query: '', sadece: undefined as string | undefined };
  const { result, rerender } = hookCiz(() => useApiArama({ ...istek }));
  const yaz = (query: string) => {
    istek.query = query;
    rerender();
  };
  const bulunan = () => result.current.dataRef2.current.map(({ icerik }) => icerik?.adi);
  await bekle();
  // An empty text without a kind sends nothing.
  expect(servis.gidenler).toEqual([]);

  servis.cevap = cevap('Abc');
  for (const query of ['a', 'ab', 'abc']) yaz(query);
  expect(result.current.loading).toBe(true);
  await bekle();
  expect(servis.gidenler.map(({ adres }) => new URL(adres).searchParams.get('q'))).toEqual(['abc']);
  expect([result.current.loading, bulunan()]).toEqual([false, ['Abc']]);

  yaz('');
  expect(bulunan()).toEqual([]);
  yaz('abc');
  await bekle();
  // Still one request in all: the second 'abc' was answered from the cache.
  expect([servis.gidenler.length, bulunan()]).toEqual([1, ['Abc']]);

  servis.cevap = { metin: JSON.stringify({ hata: 1 }) };
  yaz('abcd');
  await bekle();
  expect([result.current.loading, bulunan()]).toEqual([false, []]);
  servis.cevap = cevap('Abcd');
  // The failed 'abcd' was not remembered, so the retry really asks again.
  act(() => result.current.yenidenDene?.());
  await bekle();
  expect([result.current.yenidenDene, bulunan()]).toEqual([undefined, ['Abcd']]);
});
