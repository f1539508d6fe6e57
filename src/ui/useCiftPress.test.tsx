/*
 * Checks how taps are told apart, using fake timers so that the gaps between them are exact. Each
 * case replays its taps, lets the last wait run out, then compares the order of the recorded
 * events.
 */
import { act, renderHook } from '@testing-library/react';
import { useCiftPress } from './useCiftPress';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The numbers are gaps since the previous tap, not times from the start: [0, 100, 100] taps at 0,
// 100 and 200 ms.
test.each<[durum: string, basislar: number[], beklenen: string[]]>([
  ['one tap', [0], ['tek']],
  ['two quick taps', [0, 399], ['cift']],
  ['two slow taps', [0, 401], ['tek', 'tek']],
  ['three quick taps', [0, 100, 100], ['cift', 'tek']],
])('%s', (_durum, basislar, beklenen) => {
  const olaylar: string[] = [];
  const { result } = renderHook(() =>
    useCiftPress({
      onTekTiklandi: () => olaylar.push('tek'),
      onCiftTiklandi: () => olaylar.push('cift'),
    }),
  );
  for (const ara of basislar) {
    act(() => jest.advanceTimersByTime(ara));
    act(() => result.current());
  }
  // A last unpaired tap is still waiting here; without these 400 ms its 'tek' would be missing.
  act(() => jest.advanceTimersByTime(400));
  expect(olaylar).toEqual(beklenen);
});

test('without a double action a tap acts at once', () => {
  const onTekTiklandi = jest.fn();
  const { result } = renderHook(() => useCiftPress({ onTekTiklandi }));
  result.current();
  expect(onTekTiklandi).toHaveBeenCalledTimes(1);
});
