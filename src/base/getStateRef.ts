import type { RefObject } from 'react';
import { consoleLog } from './log/consoleLog';

/** Reads a `useStateRef` value; the counter tells memoised code when to read again. */
export function getStateRef<T>(ref: RefObject<T> | undefined, sayac: number): T | undefined {
  if (sayac < 0) consoleLog('getStateRef', sayac);
  return ref?.current;
}
