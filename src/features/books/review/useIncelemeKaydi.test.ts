/*
 * Checks that a draft that met no answer is sent again by itself, while a refused one is left
 * alone after a single try.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import { taslakAc } from '../../../forms/taslak';
import type { Inceleme } from './incelemeVerisi';
import { useIncelemeKaydi } from './useIncelemeKaydi';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['is sent again when nobody has answered', { kopuk: true }, 3],
  ['is not sent again when it was refused', { metin: '', status: 413 }, 1],
])('a draft %s', async (ad, cevap, kacKez) => {
  const servis = sahteServis();
  servis.cevap = cevap;
  // The empty okunan stands for a service that answered without a review. With undefined no draft
  // would be sent at all.
  const istek = { kitapId: '4', taslak: await taslakAc<Inceleme>(ad), okunan: {}, oku: jest.fn() };
  const { result } = hookCiz(() => useIncelemeKaydi(istek));
  act(() => result.current.yaz({ inceleme: 'Bir' }));
  // The first send waits 800 ms after the typing, and the rest of the time leaves room for two
  // repeats.
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(servis.gidenler).toHaveLength(kacKez);
});
