/*
 * Tests the member poller with a fake service and a fake clock. A test puts the next reply into
 * servis.cevap, mounts the poller with ac and lets time pass with bekle. The hooks that ac draws
 * beside the poller show what views elsewhere would read.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../api/testIstekleri';
import { useSetDataDegisim } from '../api/useSetDataDegisim';
import { gidenIslem } from '../base/gidenIslem';
import { sessionManager } from '../state/sessionManager';
import { useUyeBilgileriYenile, useUyeDurum, useUyeId, useUyeSec } from '../state/useUyeBilgileri';
import { UyeBilgileriYoklayici } from './UyeBilgileriYoklayici';

let servis: ReturnType<typeof sahteServis>;
// The request cache tells its views one tick after a reply.
const bekle = async (ms = 0) => {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  // The extra tick makes bekle(20_000) move the clock by 20,001 ms in all.
  await act(() => jest.advanceTimersByTimeAsync(1));
};
const uye = (id: number, resim = 'eski') => ({
  metin: JSON.stringify({ bilgi: 1, _sonuc: { uye: { id, resim } } }),
});
/**
 * A reply whose uye has no id is that of a visitor.
 */
const ziyaretci = { metin: '{"bilgi":1,"_sonuc":{"uye":{}}}' };

async function ac() {
  const ekran = hookCiz(() => {
    // The poller returns null, so it can be called like a hook, in the same component as its
    // readers.
    UyeBilgileriYoklayici();
    // As many readers as a feed has cards.
    const idler = Array.from({ length: 50 }, useUyeId);
    return {
      id: idler[0],
      uyeMi: useUyeDurum(),
      resim: useUyeSec(({ uye: { resim } }) => resim),
      yenile: useUyeBilgileriYenile(),
    };
  });
  // The session is initialized only after the mount, so the poller is already there before the
  // stored sign-in has been read.
  await act(() => sessionManager.initialize());
  await bekle();
  return ekran;
}

beforeEach(() => {
  jest.useFakeTimers();
  servis = sahteServis();
  sessionManager.setOturumKodu('jeton');
});
afterEach(() => jest.useRealTimers());

test('the first read finds the member, also when it began before the stored sign-in was known', async () => {
  localStorage.setItem('oturumkodu', 'stored');
  servis.cevap = uye(7);
  expect((await ac()).result.current.id).toBe(7);
});

test('a long time without a connection does not sign the member out, and the poll goes on', async () => {
  servis.cevap = uye(7);
  const { result, toastlar } = await ac();
  // Fifty readers are mounted, yet one request has gone out.
  expect(servis.gidenler).toHaveLength(1);
  servis.cevap = { kopuk: true };
  // That is fifteen poll intervals of 20 s, each without a connection. The member must stay, and
  // no message may appear.
  await bekle(300_000);
  expect(result.current).toMatchObject({ id: 7, uyeMi: true });
  expect(toastlar()).toEqual([]);

  servis.cevap = ziyaretci;
  // One more interval with a visitor's reply signs the member out, which shows that the failures
  // did not end the polling.
  await bekle(20_000);
  expect(result.current).toMatchObject({ id: '', uyeMi: false });
});

test('a picture that is still being uploaded is not taken back by the poll', async () => {
  servis.cevap = uye(7);
  const { result } = await ac();
  const yayinla = useSetDataDegisim();
  let yuklendi = () => {};
  // The upload stays open until yuklendi is called. Meanwhile 45 s leave room for the polls at 20
  // s and 40 s, whose replies still carry the old picture.
  void gidenIslem('resimYukle', true, () => {
    yayinla('okur', { id: 7, resim: 'yeni' });
    return new Promise<void>((coz) => {
      yuklendi = coz;
    });
  });
  await bekle(45_000);
  expect(result.current.resim).toBe('yeni');
  yuklendi();
  // This third value differs from both earlier ones, so seeing it proves that the poll is heeded
  // again.
  servis.cevap = uye(7, 'yeni, küçük');
  await bekle(20_000);
  expect(result.current.resim).toBe('yeni, küçük');
});

test('a reply that was on its way at the logout does not bring the member back', async () => {
  servis.cevap = uye(7);
  const { result, unmount } = await ac();
  const { fetch } = globalThis;
  // Replies now arrive 1 s late: the poll at 20 s is still unanswered when the logout comes.
  globalThis.fetch = async (...istek) => {
    const cevap = await fetch(...istek);
    await new Promise((coz) => setTimeout(coz, 1000));
    return cevap;
  };
  servis.cevap = uye(8);
  await bekle(20_000);
  act(() => sessionManager.setOturumKodu(''));
  expect(result.current.id).toBe('');
  await bekle(5000);
  expect(result.current.id).toBe('');

  unmount();
  servis.cevap = uye(9);
  const sonraki = await ac();
  // The slow fetch is still in place, so the new mount needs more than 1 s for its first reply.
  await bekle(2000);
  expect(sonraki.result.current.id).toBe(9);
});
