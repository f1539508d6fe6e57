/*
 * Checks that a new flag shows the button even far down the feed, and that further scrolling hides
 * it until the reader is near the top. The hook and the flag are rendered together under the same
 * providers, so setting the flag reaches the hook.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { store } from '../../../state/store';
import { AkisSonIdProvider } from '../AkisSonIdProvider';
import { useAkisYeniVarMi } from '../useAkisYeniVarMi';
import { useYeniGonderiler } from './useYeniGonderiler';

test('new posts are told far down the feed too, until the reader scrolls on', () => {
  const { result } = renderHook(() => ({ ...useYeniGonderiler(), flag: useAkisYeniVarMi() }), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <AkisSonIdProvider>{children}</AkisSonIdProvider>
      </Provider>
    ),
  });
  const kaydir = (konum: number) => act(() => result.current.onScroll(konum));
  const gorulen = [result.current.goster];
  // Nineteen scrolls, up to 1900, so neither the count nor the position would show the button by
  // now.
  for (let konum = 100; konum < 2000; konum += 100) kaydir(konum);
  act(() => result.current.flag[1](true));
  gorulen.push(result.current.goster);
  // The count began anew with the flag: 2000 and 2100 are scrolls one and two, 2200 is the third
  // and hides the button, and 30 is under the limit of 40.
  for (const konum of [2000, 2100, 2200, 30]) {
    kaydir(konum);
    gorulen.push(result.current.goster);
  }
  expect(gorulen).toEqual([false, true, true, true, false, true]);
});
