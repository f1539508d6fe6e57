/*
 * Tests the retry timing of the phones' picture component: a mocked Image records the props it is
 * drawn with, and fake timers step through the waits.
 */
import { render } from '@testing-library/react';
import type { RefObject } from 'react';
import type { ResimGorunumu as Tur } from './resimGorunumuTuru';

type Cizilen = { ref: RefObject<unknown>; onError: () => void };
const mockCizilenler: Cizilen[] = [];
jest.mock('expo-image', () => ({
  Image: (p: Cizilen) => {
    mockCizilenler.push(p);
    return null;
  },
}));
// The tests run as the preview does; this is the phones' own.
const { ResimGorunumu } = jest.requireActual<{ ResimGorunumu: Tur }>('./ResimGorunumu.tsx');

test('a picture that did not come is asked for again, once for several failures, less often each time', () => {
  jest.useFakeTimers();
  render(<ResimGorunumu source="a.jpg" contentFit="cover" />);
  const [resim] = mockCizilenler;
  const reloadAsync = jest.fn(async () => {});
  // The mock fills no ref itself, so the test puts in the one method that a retry calls.
  if (resim) resim.ref.current = { reloadAsync };
  resim?.onError();
  // The second failure clears the first timer and waits 15 s anew, so only one reload follows.
  resim?.onError();
  jest.advanceTimersByTime(16_000);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  resim?.onError();
  // The wait has doubled to 30 s: 16 s after the failure is too early, 32 s is enough.
  jest.advanceTimersByTime(16_000);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(16_000);
  expect(reloadAsync).toHaveBeenCalledTimes(2);
});
