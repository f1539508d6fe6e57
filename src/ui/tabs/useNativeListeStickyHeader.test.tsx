/*
 * Checks the collapsing header by feeding its hook scroll positions on fake timers, with no list
 * drawn. Each test first reports a height and waits 1000 ms, so that the opening reset is over
 * before scrolling begins.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { mevcutSayfayiYaz } from '../../links/page/mevcutSayfayiYaz';
import { store } from '../../state/store';
import { useNativeListeStickyHeader } from './useNativeListeStickyHeader';

const YUKSEKLIK = 100;
const KARE = 20;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function baslikAc() {
  const { result } = renderHook(useNativeListeStickyHeader, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  /** How much of the header is hidden. Asked at every step, as a view does that moves with it. */
  const gizli = () => {
    // `diffClamp` works out its value when read, from the change since the last reading. Steps
    // left unread would merge into one and be clamped differently.
    const { clampedScroll } = result.current;
    return Math.round((clampedScroll as unknown as { __getValue: () => number }).__getValue());
  };
  const bekle = (sure: number) =>
    act(async () => {
      for (let gecen = 0; gecen < sure; gecen += KARE) {
        await jest.advanceTimersByTimeAsync(KARE);
        gizli();
      }
    });
  const kaydir = (...yerler: number[]) =>
    act(async () => {
      for (const y of yerler) {
        result.current.scrollProps.animatedVal?.current.setValue(y);
        gizli();
      }
    });
  const birak = async () => {
    result.current.scrollProps.nativeOnScrollEndDrag?.();
    // Covers the 100 ms wait before settling and the 250 ms of the movement itself.
    await bekle(500);
  };
  return { result, bekle, kaydir, gizli, birak };
}

/**
 * The first position only tells where the list stands. So [10, 90] hides 80, more than half, but
 * 90 is not past the height of 100 and the header returns. [10, 400, 330] hides 100, then gives
 * back 70; the 30 left is under half.
 */
const birakmalar: [durum: string, yerler: number[], gizli: number][] = [
  ['near the top it comes back', [10, 90], 0],
  ['far down, mostly hidden, it goes', [10, 150, 180], YUKSEKLIK],
  ['far down, mostly shown, it comes back', [10, 400, 330], 0],
  ['pulled beyond the top it stays', [-10, -60], 0],
];
test.each(birakmalar)('when the finger lifts: %s', async (_durum, yerler, beklenen) => {
  const { result, bekle, kaydir, gizli, birak } = baslikAc();
  await act(async () => result.current.onResize({ height: YUKSEKLIK }));
  await bekle(1000);
  await kaydir(...yerler);
  await birak();
  expect(gizli()).toBe(beklenen);
});

test('another page shows the header, and its list starts from where it stands', async () => {
  const { result, bekle, kaydir, gizli } = baslikAc();
  await act(async () => result.current.onResize({ height: YUKSEKLIK }));
  await bekle(1000);
  await kaydir(10, 300, 600);
  expect(gizli()).toBe(YUKSEKLIK);
  await act(async () => mevcutSayfayiYaz('takipler', 'takipler'));
  await bekle(200);
  expect(gizli()).toBe(0);
  await kaydir(800);
  expect(gizli()).toBe(0);
  // 800 was taken as the starting point. Going up to 790 finds nothing hidden to bring back, and
  // the 40 down to 830 hides 40.
  await kaydir(790, 830);
  expect(gizli()).toBe(40);
});
