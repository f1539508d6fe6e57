/*
 * Drives the queue with fake timers to check its quiet period, the discarding of waiting items and
 * the return of a refused batch.
 */
import { ertelenenKuyruk } from './ertelenenKuyruk';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a refused batch goes out again, before what came since; a read one does not', async () => {
  const gidenler: number[][] = [];
  const cevaplar = [false, true];
  const kuyruk = ertelenenKuyruk<number>({
    delay: 5000,
    onFlush: async (grup) => {
      gidenler.push(grup);
      return cevaplar.shift() ?? true;
    },
  });
  // Each item restarts the 5000 ms wait and only 2000 ms pass after it, so at 6000 ms all three
  // still wait and 2 can be discarded.
  for (const id of [1, 2, 3]) {
    kuyruk.enqueue(id);
    await jest.advanceTimersByTimeAsync(2000);
  }
  expect(kuyruk.discard((id) => id === 2)).toBe(true);
  // A refusal starts no timer: a whole minute brings one attempt, and only the next enqueue sends
  // the batch again.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(gidenler).toEqual([[1, 3]]);
  kuyruk.enqueue(4);
  await jest.advanceTimersByTimeAsync(5000);
  expect(gidenler).toEqual([
    [1, 3],
    [1, 3, 4],
  ]);
});
