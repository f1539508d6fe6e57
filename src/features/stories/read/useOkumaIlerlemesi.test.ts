/*
 * Checks `useOkumaIlerlemesi` with fake timers and a mocked sending hook that collects each
 * reported percentage in `mockBildirilen`. `ac` draws the hook and gives the tests ways to scroll,
 * to wait and to count drawings.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../../../api/testIstekleri';
import { useOkumaIlerlemesi } from './useOkumaIlerlemesi';

/**
 * The `mock` prefix is needed: Jest moves `jest.mock` to the top and lets its factory use only
 * outer variables named this way.
 */
const mockBildirilen: number[] = [];
jest.mock('./useHikayeBolumOkumaEkle', () => ({
  useHikayeBolumOkumaEkle: () => (istek: { yuzdelik: number }) =>
    mockBildirilen.push(istek.yuzdelik),
}));
const bolum = { id: 7 };

beforeEach(() => {
  jest.useFakeTimers();
  mockBildirilen.length = 0;
});
afterEach(() => jest.useRealTimers());

function ac() {
  let cizim = 0;
  const hook = hookCiz(() => {
    cizim++;
    return useOkumaIlerlemesi(bolum);
  });
  // Longer than the hook's pause of 1000 ms, so a waiting report goes out.
  const bekle = () => act(() => jest.advanceTimersByTimeAsync(1500));
  // The way to scroll is 3000 - 1000 = 2000, so a `scrollTop` of 1000 makes 50 percent.
  const kaydir = (scrollTop: number) =>
    hook.result.current.kaydi({ scrollTop, scrollHeight: 3000, offsetHeight: 1000 });
  return { ...hook, bekle, kaydir, cizim: () => cizim };
}

test('what was read is told when scrolling stops, also after turning back, and nothing is drawn again', async () => {
  const { result, bekle, kaydir, cizim, unmount } = ac();
  result.current.metinOlculdu({ width: 330, height: 2600 });
  await bekle();
  expect(mockBildirilen).toEqual([0]);

  const once = cizim();
  // Of these 51 steps only the last is reported, as each one starts the pause again.
  for (let y = 0; y <= 1000; y += 20) kaydir(y);
  await bekle();
  // A pull above the top would be -2 percent and is held at 0.
  kaydir(-40);
  await bekle();
  expect(mockBildirilen).toEqual([0, 50, 0]);
  expect(cizim()).toBe(once);

  // The hook goes away before the pause is over, so this report must never arrive.
  kaydir(2000);
  unmount();
  await bekle();
  expect(mockBildirilen).toHaveLength(3);
});

test('a chapter that hardly scrolls has been read once it is open', async () => {
  const { result, bekle, kaydir } = ac();
  // One below the margin of 80, so the text counts as short whatever the window's height.
  result.current.metinOlculdu({ width: 330, height: 79 });
  kaydir(0);
  await bekle();
  expect(mockBildirilen).toEqual([100]);
});
