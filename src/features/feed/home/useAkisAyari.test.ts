/*
 * Checks when useAkisAyari lets the feed be asked for and when it counts a change, using the real
 * member store and a fake clock. A case sets a session code and mounts the hook, then delivers a
 * member record or a failure and moves the time on. Store updates and timers run inside act, so
 * the result read afterwards is the current one.
 */
import { act, renderHook } from '@testing-library/react';
import { oturumKoduBox } from '../../../state/sessionManager';
import type { UyeBilgileri } from '../../../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../../../state/uyeKutusu';
import { useAkisAyari } from './useAkisAyari';

const uyeGeldi = (akisKitapAyari: unknown) =>
  act(() => {
    uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7, akisKitapAyari } as UyeBilgileri } });
  });
const girisYap = (kod: string) => {
  act(() => oturumKoduBox.set(kod));
  return renderHook(useAkisAyari).result;
};
const gecen = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('after a login the feed is asked for once the setting is known', () => {
  const akis = girisYap('biri');
  // Still under the limit of 1000 ms, so the hook goes on waiting.
  gecen(300);
  expect(akis.current.bekle).toBe(true);
  // The first known value ends the wait without counting as a change; only the 0 that follows
  // raises degisim to 1.
  uyeGeldi(3);
  expect(akis.current).toEqual({ bekle: false, degisim: 0 });
  uyeGeldi(0);
  expect(akis.current.degisim).toBe(1);
  // No number: as if none had been chosen.
  uyeGeldi('abc');
  expect(akis.current.degisim).toBe(1);
});

test('a slow or lost record holds nothing up, and replaces no feed that is there', () => {
  const akis = girisYap('yavas');
  gecen(1000);
  expect(akis.current.bekle).toBe(false);
  uyeGeldi(3);
  expect(akis.current).toEqual({ bekle: false, degisim: 0 });
  uyeGeldi(1);
  expect(akis.current.degisim).toBe(1);

  const kopuk = girisYap('kopuk');
  act(() => uyeCevabiniIsle({ hata: 1, hataTuru: 'diger' }));
  // After the failure nothing is on its way, so the delay is 0, but the timer still has to fire.
  gecen(0);
  expect(kopuk.current.bekle).toBe(false);
});
