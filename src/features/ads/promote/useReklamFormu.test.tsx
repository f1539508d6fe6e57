/*
 * Sends ads through the hook to a fake service, then counts the requests or reads the toasts.
 */
import { act, waitFor } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import type { Gonderi } from '../../../records/gonderi';
import { sessionManager } from '../../../state/sessionManager';
import { useReklamFormu } from './useReklamFormu';

beforeAll(() => sessionManager.initialize());

/**
 * The id becomes part of the hook's key, so post 13 below is not held up by what the first test
 * leaves on its way for 12.
 */
const ac = (id = 12) => hookCiz(() => useReklamFormu({ id } as Gonderi, () => {}));
const kaydet = async ({ result }: ReturnType<typeof ac>) => {
  // Set in an act of its own, because kaydet reads the total of the render that follows.
  act(() => result.current.setToplam('300'));
  // The void keeps act from waiting for the request to end.
  await act(async () => void result.current.kaydet());
};

test('an ad on its way is not paid for again when its form is closed and opened', async () => {
  const servis = sahteServis();
  servis.cevap = {};
  const ilk = ac();
  await kaydet(ilk);
  ilk.unmount();
  const yeni = ac();
  expect(yeni.result.current.kaydediliyor).toBe(true);
  // The key is still taken, so this second save only asks for patience.
  await kaydet(yeni);
  expect(servis.gidenler).toHaveLength(1);
});

test.each([
  ['whoever got no answer hears that the ad may exist', { kopuk: true }, 'reklamlarınıza bakın'],
  ['a refused ad does not exist', { metin: '', status: 413 }, 'Bağlantıda bir hata'],
])('%s', async (_ad, cevap, beklenen) => {
  sahteServis().cevap = cevap;
  const form = ac(13);
  await kaydet(form);
  await waitFor(() =>
    expect(form.toastlar()).toEqual([[expect.stringContaining(beklenen), false]]),
  );
});
