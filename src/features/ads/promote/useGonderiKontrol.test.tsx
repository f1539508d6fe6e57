/*
 * Drives the hook with a fake service and fake timers, so that its delays can be stepped through
 * exactly. The tests look at the ids that were sent and at the state that comes back.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import { sessionManager } from '../../../state/sessionManager';
import { useGonderiKontrol } from './useGonderiKontrol';

const gonderi = (id: number) => JSON.stringify({ bilgi: 1, gonderi: { id, uye: { id: 1 } } });
const sorulanlar = ({ gidenler }: ReturnType<typeof sahteServis>) =>
  gidenler.map(({ adres }) => new URL(adres).searchParams.get('gonderiId'));
const bekle = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeAll(() => sessionManager.initialize());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a link is checked once, when the typing has stopped', async () => {
  const servis = sahteServis();
  servis.cevap = { metin: gonderi(12) };
  const { result } = hookCiz(() => useGonderiKontrol(''));
  // 300 ms is less than the hook's 400, so typing '12' cancels the timer of '1' before it fires.
  for (const yazi of ['1', '12']) {
    act(() => result.current.yaz(yazi));
    await bekle(300);
  }
  expect(sorulanlar(servis)).toEqual([]);
  // With the 300 ms already waited after '12' this makes 500, past the delay of 400.
  await bekle(200);
  expect(sorulanlar(servis)).toEqual(['12']);
  expect(result.current).toMatchObject({ gonderi: { id: 12 }, mesaj: '', kontrolEdiliyor: false });
});

test('a reply for a text that has changed since chooses no post', async () => {
  const servis = sahteServis();
  servis.cevap = { metin: gonderi(12) };
  // The real fake is kept and called a second later, which leaves time to change the text while
  // the request is on its way.
  const asil = globalThis.fetch;
  globalThis.fetch = async (...istek) => {
    await new Promise((tamam) => setTimeout(tamam, 1000));
    return asil(...istek);
  };
  const { result } = hookCiz(() => useGonderiKontrol('12'));
  await bekle(500);
  expect(result.current.kontrolEdiliyor).toBe(true);
  // Emptying the field resets the state at once, without waiting for the reply.
  act(() => result.current.yaz(''));
  expect(result.current).toMatchObject({ mesaj: '', kontrolEdiliyor: false });
  // The check began at 400 ms and its reply comes at about 1400, so this wait runs well past it.
  await bekle(2000);
  expect(result.current.gonderi).toBeUndefined();
});

// The service's own message comes first; a reply with neither post nor message falls back to the
// hook's text.
test.each([
  [{ metin: '{"bilgi":1,"mesaj":"Bu sizin değil."}' }, 'Bu sizin değil.'],
  [{ metin: '{"bilgi":1}' }, 'Bu gönderi uygun değil.'],
  [{ kopuk: true }, 'Bağlantıda bir hata oldu.'],
])('a post that cannot be promoted, or not be asked about: %j', async (cevap, mesaj) => {
  sahteServis().cevap = cevap;
  const { result } = hookCiz(() => useGonderiKontrol('12'));
  await bekle(500);
  expect(result.current).toMatchObject({ mesaj, kontrolEdiliyor: false });
});
