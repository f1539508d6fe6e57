/*
 * Drives useAppFocusHam with a faked AppState, whose value and listener the test holds. `gec`
 * changes the value and tells the listener in one step, so a change made before the hook
 * subscribes reaches only the value.
 */
import { act, renderHook } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { rozetAyarla } from '../device/system/rozet';
import { useAppFocusHam } from './useAppFocus';

jest.mock('../device/system/rozet', () => ({ rozetAyarla: jest.fn() }));

test('the app knows that it is in front, also when it came there while it was being drawn', () => {
  let durum: AppStateStatus = 'background';
  let dinleyici = (_durum: AppStateStatus) => {};
  jest.spyOn(AppState, 'currentState', 'get').mockImplementation(() => durum);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_olay, yeni) => {
    dinleyici = yeni as typeof dinleyici;
    return { remove: () => {} };
  });
  const gec = (yeni: AppStateStatus) => {
    durum = yeni;
    dinleyici(yeni);
  };
  const { result } = renderHook(() => {
    const aktif = useAppFocusHam();
    // Before the effects run, and so before anybody listens.
    useLayoutEffect(() => gec('active'), []);
    return aktif;
  });
  expect(result.current).toBe(true);
  // The catch-up call in the hook's effect saw background turn into active and cleared the badge,
  // though no event was heard.
  expect(rozetAyarla).toHaveBeenCalledTimes(1);
  act(() => gec('inactive'));
  expect(result.current).toBe(false);
  act(() => gec('background'));
  act(() => gec('active'));
  expect(result.current).toBe(true);
  // Going to inactive and background clears nothing; the return to active is the second clearing.
  expect(rozetAyarla).toHaveBeenCalledTimes(2);
});
