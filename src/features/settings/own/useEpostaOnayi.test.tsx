/*
 * Runs useEpostaOnayi against a fake service with a broken connection: the mail requested on mount
 * fails silently, while the same failure after a press shows a toast.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import { sessionManager } from '../../../state/sessionManager';
import type { UyeBilgileri } from '../../../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../../../state/uyeKutusu';
import { useEpostaOnayi } from './useEpostaOnayi';

test('a mail that nobody asked for fails without a word; a press hears of it', async () => {
  await sessionManager.initialize();
  const servis = sahteServis();
  servis.cevap = { kopuk: true };
  uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7, epostaOnayi: 0 } as UyeBilgileri } });
  const { result, toastlar } = hookCiz(useEpostaOnayi);
  // Lets the request of the effect and its failure settle before the counts are compared.
  await act(async () => {});
  expect([servis.gidenler.length, toastlar()]).toEqual([1, []]);
  await act(() => result.current.gonder());
  expect(toastlar()).toEqual([['Bağlantıda bir hata oldu.', true]]);
});
