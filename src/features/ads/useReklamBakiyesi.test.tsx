/*
 * Lets the hook poll a fake service and notes the balance before each new reply takes effect.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { sessionManager } from '../../state/sessionManager';
import { uyeKutusu } from '../../state/uyeKutusu';
import { useReklamBakiyesi } from './useReklamBakiyesi';

beforeAll(() => sessionManager.initialize());

test('the balance follows the service, down to nothing; a failure leaves it, without a word', async () => {
  jest.useFakeTimers();
  const servis = sahteServis();
  const { uye } = uyeKutusu.get();
  // The hook asks nothing unless somebody is signed in.
  uyeKutusu.set({ ...uyeKutusu.get(), uye: { ...uye, id: 7 }, ziyaretciMi: false });
  servis.cevap = { metin: '{"bilgi":1,"bakiye":50}' };
  const { result, toastlar } = hookCiz(useReklamBakiyesi);
  const gorulenler: unknown[] = [];
  // A reply set here is fetched by the next poll and read in the round after it: 50 from the first
  // request, 50 after the error, 50 after a reply without a balance, and 0 at the end.
  for (const metin of ['{"hata":1,"hataMesaji":"x"}', '{"bilgi":1}', '{"bilgi":1,"bakiye":0}']) {
    await act(() => jest.advanceTimersByTimeAsync(10));
    gorulenler.push(result.current);
    servis.cevap = { metin };
    await act(() => jest.advanceTimersByTimeAsync(60_000));
  }
  expect([...gorulenler, result.current]).toEqual([50, 50, 50, 0]);
  expect(toastlar()).toEqual([]);
  jest.useRealTimers();
});
