/*
 * Checks with fake timers how long an unanswered upload holds up the next one in its conversation.
 */
import { medyaSirasi } from './medyaSirasi';

/**
 * The wait is 120,000 ms plus a millisecond for every 20 bytes: 220,000 ms for the photo, under
 * its 4 minutes, and 5,120,000 ms for the video, about 85 minutes and so over its 60.
 */
const mockBoyutlar: Record<string, number> = { foto: 2_000_000, video: 100_000_000 };
jest.mock('../../device/system/dosyaBoyu', () => ({
  dosyaBoyu: async (adres: string) => mockBoyutlar[adres],
}));

test.each([
  ['a video that takes its time is not overtaken', 'video', 60, false],
  ['a photo whose line has died holds up nothing for long', 'foto', 4, true],
])('%s', async (_ad, dosya, dakika, gittiMi) => {
  jest.useFakeTimers();
  let bitir = () => {};
  const sonraki = jest.fn(async () => {});
  void medyaSirasi(dosya, dosya, () => new Promise<void>((coz) => (bitir = coz)));
  void medyaSirasi(dosya, 'foto', sonraki);
  await jest.advanceTimersByTimeAsync(dakika * 60_000);
  expect(sonraki).toHaveBeenCalledTimes(gittiMi ? 1 : 0);
  bitir();
  await jest.advanceTimersByTimeAsync(0);
  expect(sonraki).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
