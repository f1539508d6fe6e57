/*
 * Checks the shared read on fake timers, so that minutes of retries and polls pass at once. `oku`
 * draws the hook and lets the first reply arrive; each test then changes the service's answer,
 * moves the clock and looks at the requests sent or at the record shown.
 */
import { act } from '@testing-library/react';
import { sessionManager } from '../state/sessionManager';
import { hookCiz, sahteServis } from './testIstekleri';
import { type IstekQueryAyarlari, useIstekGetCache } from './useIstekGetCache';

let servis: ReturnType<typeof sahteServis>;
const gec = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
// The request cache tells its views one tick after a reply.
const bekle = async (ms = 0) => {
  await gec(ms);
  await gec(1);
};
/**
 * The language each request was sent in, in order of sending.
 */
const diller = () => servis.gidenler.map(({ adres }) => new URL(adres).searchParams.get('hl'));

beforeAll(() => sessionManager.initialize());
beforeEach(() => {
  servis = sahteServis();
  jest.useFakeTimers();
});
// Real timers come back after each test, so a faked clock doesn't outlive the test that set it.
afterEach(() => jest.useRealTimers());

async function oku(ayarlar?: IstekQueryAyarlari<Record<string, unknown>>) {
  // The parameters are a new record at each drawing, as callers write them.
  const ekran = hookCiz(() => useIstekGetCache('v2/x', { id: 5 }, ayarlar), 'en');
  await bekle();
  return ekran;
}

test('a view that draws again reads nothing again, another language does', async () => {
  const { rerender, ortam } = await oku();
  rerender();
  await bekle();
  expect(diller()).toEqual(['en']);
  ortam.dil = 'az';
  rerender();
  await bekle();
  expect(diller()).toEqual(['en', 'az']);
});

test('a lost connection is tried ten times more, ever less often, then told once', async () => {
  servis.cevap = { kopuk: true };
  const { result, toastlar } = await oku({ mesajAc: true });
  const anlar: number[] = [];
  // Runs far beyond the last expected retry, to show that nothing more is sent.
  for (let saniye = 1; saniye <= 200; saniye++) {
    const onceki = servis.gidenler.length;
    await bekle(1000);
    if (servis.gidenler.length > onceki) anlar.push(saniye);
  }
  // The waits are 1, 2, 4 and 8 seconds, then 10 each: 1, 1+2=3, 3+4=7, 7+8=15, and six steps of
  // 10 up to 75.
  expect(anlar).toEqual([1, 3, 7, 15, 25, 35, 45, 55, 65, 75]);
  expect(result.current.sonuc).toMatchObject({ hata: 1, hataTuru: 'diger' });
  // Eleven requests have failed by now, but only the final failure is told.
  expect(toastlar()).toHaveLength(1);
});

test.each(['', 'null', '<html>', '{"bilgi":1,'])(
  'the body %j is asked for again',
  async (metin) => {
    servis.cevap = { metin };
    const { result } = await oku();
    // Replaced before the first retry, which is due after one second.
    servis.cevap = { metin: '{"bilgi":1}' };
    await bekle(1000);
    expect(result.current.sonuc).toEqual({ bilgi: 1 });
  },
);

test('each poll that succeeds is told, and the same reply stays the same record', async () => {
  const onBasarili = jest.fn();
  const { result } = await oku({ intervalSn: 20, disableAutoRevalidate: true, onBasarili });
  const ilk = result.current.sonuc;
  await bekle(20_000);
  await bekle(20_000);
  expect(servis.gidenler).toHaveLength(3);
  expect(onBasarili).toHaveBeenCalledTimes(3);
  // Equal content keeps the old record, so views that compare by identity don't redraw.
  // `onBasarili` is still called for each poll, because it follows the time of the update and not
  // the record.
  expect(result.current.sonuc).toBe(ilk);

  // `hataMesaji` outweighs `bilgi`: the record is replaced, but it doesn't count as a success.
  servis.cevap = { metin: '{"bilgi":1,"hataMesaji":"x"}' };
  await bekle(20_000);
  expect(result.current.sonuc?.hataMesaji).toBe('x');
  expect(onBasarili).toHaveBeenCalledTimes(3);
});

test('a reading that fails later leaves the reply in place', async () => {
  // With `hatadaDaYokla` there are no retries, so the one failed poll is already a final failure.
  const { result } = await oku({ intervalSn: 20, hatadaDaYokla: true });
  const ilk = result.current.sonuc;
  servis.cevap = { kopuk: true };
  await bekle(20_000);
  expect(servis.gidenler).toHaveLength(2);
  expect(result.current.sonuc).toBe(ilk);
});

test.each([
  ['pauses after a failure', false, 11],
  ['goes on after a failure when asked to', true, 35],
])('a poll %s', async (_durum, hatadaDaYokla, istekSayisi) => {
  servis.cevap = { kopuk: true };
  await oku({ intervalSn: 20, disableAutoRevalidate: true, hatadaDaYokla });
  // 170 seconds in all. Without the option the first read and its ten retries make 11, and no poll
  // follows. With it nothing is retried, but a poll goes out every 5 seconds: 1 + 170 / 5 = 35.
  await bekle(75_000 + 20_000 + 75_000);
  expect(servis.gidenler).toHaveLength(istekSayisi);
});
