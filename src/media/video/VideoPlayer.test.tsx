/*
 * Drives VideoPlayer and the store with a mocked device player, and reads the result from that
 * mock. There is one player object per address, so a test can see what was played or muted, or put
 * a broken player in place before drawing. Time is fake: the mocked listener moves playback on by
 * a second per second. The store is shared by the tests, so its sound setting and last claim are
 * reset before each.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { setDigerMedyayiDurdur, setVideoSesAcik } from '../../state/genelSlice';
import { store } from '../../state/store';
import { ekranda } from '../../ui/testEkrani';
import type { VideoIzlemeBilgisi } from './useVideoHamEtkilesim';
import { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';

type Sahte = ReturnType<typeof mockOynaticiYap>;
/**
 * Jest lifts jest.mock calls above the imports and lets their factories use outer variables only
 * if the names begin with 'mock'.
 */
const mockOynaticilar = new Map<string, Sahte>();
const mockOynaticiYap = (currentTime: number) => ({
  playing: false,
  muted: true,
  duration: 60,
  currentTime,
  bufferedPosition: 60,
  status: 'readyToPlay',
  // Works through this, so a spread copy with another status plays itself and not the object it
  // was copied from.
  play() {
    this.playing = true;
  },
  pause() {
    this.playing = false;
  },
});
let mockOdakta = true;
jest.mock('./useVideoEkranOdagi', () => ({ useVideoEkranOdagi: () => mockOdakta }));
jest.mock('../../device/picture/videoOynatici', () => ({
  useVideoOynatici: (video: string, { saniye }: { saniye: number }) => {
    // The hook runs at every draw, so the player is made once and the start second counts only
    // then.
    if (!mockOynaticilar.has(video)) mockOynaticilar.set(video, mockOynaticiYap(saniye));
    return mockOynaticilar.get(video);
  },
  videoyuDinle: (oynatici: Sahte, { onZaman }: { onZaman: () => void }) => {
    // Ticks while paused too, but the time stands still then.
    const zamanlayici = setInterval(() => {
      if (oynatici.playing) oynatici.currentTime += 1;
      onZaman();
    }, 1000);
    return () => clearInterval(zamanlayici);
  },
  VideoGorunumu: () => null,
}));

const durum = (video: string) => {
  // An address that was never drawn reads as paused.
  const { playing, muted } = mockOynaticilar.get(video) ?? {};
  if (!playing) return 'paused';
  return muted ? 'muted' : 'with sound';
};
const gec = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const oynaticilar = (...liste: VideoPlayerProps[]) => (
  <>
    {liste.map((props) => (
      <VideoPlayer key={props.video} {...props} />
    ))}
  </>
);

beforeEach(() => {
  jest.useFakeTimers();
  mockOynaticilar.clear();
  mockOdakta = true;
  store.dispatch(setVideoSesAcik(false));
  store.dispatch(setDigerMedyayiDurdur(''));
});
afterEach(() => {
  // Unmounting must come first, while the fake clock can still clear its own timers.
  cleanup();
  jest.useRealTimers();
});

test('a video that comes into focus plays muted and stops the one before', async () => {
  const { rerender } = await ekranda(
    oynaticilar({ video: 'a', isOdaklandi: true }, { video: 'b' }),
  );
  expect([durum('a'), durum('b')]).toEqual(['muted', 'paused']);
  await act(async () =>
    rerender(oynaticilar({ video: 'a', isOdaklandi: true }, { video: 'b', isOdaklandi: true })),
  );
  expect([durum('a'), durum('b')]).toEqual(['paused', 'muted']);
});

test('a second video mounted while another holds the sound starts all the same', async () => {
  // A standing claim by another code makes useMedyaMerkezi stop this player at mount; the focus
  // effect runs after it and starts the video.
  store.dispatch(setDigerMedyayiDurdur('xxxx'));
  await ekranda(oynaticilar({ video: 'a', isOdaklandi: true, isForceSesAcik: true }));
  expect(durum('a')).toBe('with sound');
});

test('a screen that is left stops its video', async () => {
  const odakta = () => oynaticilar({ video: 'a', isOdaklandi: true });
  const { rerender } = await ekranda(odakta());
  // The mock tells no one of the change, so the new className below is what gets past memo and has
  // it read.
  mockOdakta = false;
  await act(async () =>
    rerender(oynaticilar({ video: 'a', isOdaklandi: true, className: 'w-full' })),
  );
  expect(durum('a')).toBe('paused');
});

test('a video that did not load is tried again by a press, and when it is looked at anew', async () => {
  const ciz = (isOdaklandi: boolean) => oynaticilar({ video: 'a', isOdaklandi });
  const boz = () => mockOynaticilar.set('a', { ...mockOynaticiYap(0), status: 'error' });
  boz();
  const { rerender } = await ekranda(ciz(true));
  // The press mounts the player anew, but the address still has the broken one, so the button
  // comes back.
  await act(async () => fireEvent.click(screen.getByText('YENİDEN DENE')));
  expect(screen.getByText('YENİDEN DENE')).toBeTruthy();
  await act(async () => rerender(ciz(false)));
  mockOynaticilar.clear();
  await act(async () => rerender(ciz(true)));
  expect(screen.queryByText('YENİDEN DENE')).toBeNull();
  expect(durum('a')).toBe('muted');
});

test('the sound button tells its owner, and every video keeps to it', async () => {
  const onSesAcildi = jest.fn();
  await ekranda(oynaticilar({ video: 'a', isOdaklandi: true, onSesAcildi }));
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Sesi aç' })));
  expect(onSesAcildi).toHaveBeenCalledTimes(1);
  expect(durum('a')).toBe('with sound');
  expect(store.getState().genelCevap.videoIsSesAcik).toBe(true);
});

test('watching is reported every twenty seconds and at the end, to the second', async () => {
  const bilgiler: VideoIzlemeBilgisi[] = [];
  const ciz = (isOdaklandi: boolean) =>
    oynaticilar({ video: 'a', isOdaklandi, onVideoIzleniyor: (bilgi) => bilgiler.push(bilgi) });
  const { rerender } = await ekranda(ciz(true));
  // Measured for the first time 1.4 seconds after the start.
  await gec(46_400);
  // Counting starts at the first measurement above zero: 46.4 - 1.4 leaves 45 seconds for the last
  // report.
  await act(async () => rerender(ciz(false)));
  expect(
    bilgiler.map(({ toplamIzlenenSn, isIzleniyor }) => [toplamIzlenenSn, isIzleniyor]),
  ).toEqual([
    [20, true],
    [40, true],
    [45, false],
  ]);
  expect(bilgiler[0]).toMatchObject({ toplamSn: 60, isSesAcik: false });
});
