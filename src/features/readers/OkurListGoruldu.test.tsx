/*
 * Checks with fake time when a reader on screen is reported to the service. The mocked request
 * collects what is sent, and the test itself plays the list that says when the row comes and goes.
 */
import { act } from '@testing-library/react';
import type { EkranIzle } from '../../lists/listeTurleri';
import { bosUyeBilgileri } from '../../state/uyeBilgileri';
import { uyeKutusu } from '../../state/uyeKutusu';
import { ekranda } from '../../ui/testEkrani';
import { OkurListGoruldu } from './OkurListGoruldu';

const mockGidenler: unknown[] = [];
jest.mock('../../api/useIstekPost', () => ({
  useIstekPost: () => (_url: string, veri: unknown) => mockGidenler.push(veri),
}));
afterEach(() => void jest.useRealTimers());

test('in a list a reader counts as seen once for each stay of three seconds', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const uye = { ...bosUyeBilgileri, id: 1 };
  uyeKutusu.set({ ham: uye, uye, isLoading: false, ziyaretciMi: false });
  let degisti = (_isOnEkran: boolean) => {};
  // Keeps the component's callback, so that `kalsin` can move the row on and off screen.
  const ekranIzle: EkranIzle = (bildir) => {
    degisti = bildir;
    return () => {};
  };
  await ekranda(<OkurListGoruldu uye={{ id: 7 }} ekranIzle={ekranIzle} />);
  const kalsin = (ekrandaMi: boolean, ms: number) =>
    act(async () => {
      degisti(ekrandaMi);
      jest.advanceTimersByTime(ms);
    });
  await kalsin(true, 2900);
  // Leaving at 2900 ms clears the timer before its 3000 ms are up.
  await kalsin(false, 5000);
  expect(mockGidenler).toEqual([]);
  // Ten seconds in one stay still give one report; leaving then opens the next count.
  await kalsin(true, 10_000);
  expect(mockGidenler).toEqual([{ id: 7 }]);
  await kalsin(false, 100);
  await kalsin(true, 3100);
  expect(mockGidenler).toHaveLength(2);
});
