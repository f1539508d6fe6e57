/*
 * Runs the real providers on fake timers and reads from the page which toasts can be seen. A
 * component inside each provider hands its message functions to the tests, which raise toasts from
 * the screen or the modal and then move the clock. The waits are tied to the default durations,
 * 3500 and 6000 ms, so changing those means working the steps out again.
 */
import { act, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MevcutTemaContext } from '../../style/temaContext';
import { GenislikContext } from '../../style/windowSizeContext';
import { ToastProvider } from '../../ui/message/ToastProvider';
import { appStateBox } from '../appStateBox';
import { useMesaj } from './useMesaj';

type Mesajlar = ReturnType<typeof useMesaj>;
/**
 * Lives outside React, so a test can still call the functions of a modal that has been unmounted.
 */
const mesajlar: Record<string, Mesajlar> = {};
function Yer({ ad }: { ad: string }) {
  mesajlar[ad] = useMesaj();
  return null;
}

const ekran = (pencere?: ReactNode) => (
  <GenislikContext value={390}>
    <MevcutTemaContext value="gunduz">
      <ToastProvider>
        <Yer ad="ekran" />
        {pencere}
      </ToastProvider>
    </MevcutTemaContext>
  </GenislikContext>
);
const pencere = (
  <ToastProvider>
    <Yer ad="pencere" />
  </ToastProvider>
);

/**
 * A toast may be in the page while it is transparent; full opacity is what counts as visible.
 */
const gorunenler = () =>
  screen
    .queryAllByLabelText(/./)
    .filter((toast) => getComputedStyle(toast).opacity === '1')
    .map((toast) => toast.getAttribute('aria-label'));
const bekle = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const goster = (yer: string, ...istekler: Parameters<Mesajlar['mesajBilgi']>[0][]) =>
  act(() => {
    for (const istek of istekler) mesajlar[yer]?.mesajBilgi(istek);
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast shows for its time, a long one longer, a missing text not at all', () => {
  render(ekran());
  goster('ekran', 'kısa', { mesaj: 'uzun', uzun: true }, null, undefined, '');
  expect(gorunenler()).toEqual([]);
  bekle(10);
  expect(gorunenler()).toEqual(['kısa', 'uzun']);
  bekle(3180);
  expect(gorunenler()).toEqual(['kısa', 'uzun']);
  // The short toast is visible at 3190 ms and gone at 3210, before its 3500 are over.
  bekle(20);
  expect(gorunenler()).toEqual(['uzun']);
  bekle(2500);
  expect(gorunenler()).toEqual([]);
});

test('the five newest of many show; the others come when there is room, each for its whole time', () => {
  render(ekran());
  goster('ekran', '1', '2', '3', '4', '5', '6', '7');
  bekle(10);
  expect(gorunenler()).toEqual(['3', '4', '5', '6', '7']);
  bekle(3500);
  bekle(10);
  expect(gorunenler()).toEqual(['1', '2']);
  // At 6620 ms both are still up: their time runs from when they appeared, not from when they were
  // raised.
  bekle(3100);
  expect(gorunenler()).toEqual(['1', '2']);
  bekle(500);
  expect(gorunenler()).toEqual([]);
});

test('toasts of a modal screen go on outside when it closes, and so do those raised later', () => {
  const { rerender } = render(ekran(pencere));
  goster('pencere', 'eski');
  bekle(2900);
  goster('pencere', 'yeni');
  bekle(100);

  // Here 'eski' has 500 ms left, too little to be moved, while 'yeni' has 3400 and goes on
  // outside.
  rerender(ekran());
  goster('pencere', 'sonra');
  bekle(10);
  expect(gorunenler()).toEqual(['yeni', 'sonra']);
  bekle(3100);
  expect(gorunenler()).toEqual(['sonra']);
});

test('what went wrong while the app was away is told when it is back', () => {
  render(ekran());
  appStateBox.set(false);
  goster('ekran', 'gitmedi');
  // Far longer than a toast lasts, so it can be seen afterwards only if its time had not begun.
  bekle(60_000);
  act(() => appStateBox.set(true));
  bekle(10);
  expect(gorunenler()).toEqual(['gitmedi']);
});
