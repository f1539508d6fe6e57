/*
 * Follows one Zaman through its own refreshes on a fake clock, then takes its value away.
 */
import { act, screen } from '@testing-library/react';
import { ekranda } from '../testEkrani';
import { Zaman } from './Zaman';
import { zamanSimdiUnix } from './zamanSimdiUnix';

test('a time stays true while it is on screen, and goes with the record', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 22, 12) });
  const { rerender } = await ekranda(<Zaman>{zamanSimdiUnix() - 10}</Zaman>);
  expect(screen.getByText('şimdi')).toBeTruthy();
  // One refresh falls due after 25 seconds, so the age goes from 10 to 35 seconds, and after the
  // next step to 60, which reads as a minute.
  act(() => jest.advanceTimersByTime(25_000));
  expect(screen.getByText('35 sn')).toBeTruthy();
  act(() => jest.advanceTimersByTime(25_000));
  expect(screen.getByText('1 dk')).toBeTruthy();
  rerender(<Zaman tarihSaat="" />);
  expect(screen.queryByText('1 dk')).toBeNull();
  jest.useRealTimers();
});
