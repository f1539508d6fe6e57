import { act } from '@testing-library/react';
import { hookCiz } from '../api/testIstekleri';
import { useCacheCek } from '../api/useCacheCek';
import { useCacheKaydet } from '../api/useCacheKaydet';
import { useSetDataDegisim } from '../api/useSetDataDegisim';
import { gidenIslem, useGiden } from '../base/gidenIslem';
import { sessionManager } from './sessionManager';
import { store } from './store';
import { taninanUyeId } from './taninanUyeId';
import { useOturumSuruyorMu } from './useOturumSuruyorMu';
import type { UyeBilgileri } from './uyeBilgileri';
import { uyeCevabiniIsle } from './uyeKutusu';

const ekran = () =>
  hookCiz(() => ({
    yayinla: useSetDataDegisim(),
    sakla: useCacheKaydet(),
    cek: useCacheCek(),
    ayniMi: useOturumSuruyorMu(),
    begeni: useGiden<boolean>('begen 3'),
  }));
const degisimler = () => store.getState().dataDegisim.degisimler.length;
const uyeGeldi = (id: number) =>
  uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id } as UyeBilgileri } });

beforeAll(() => sessionManager.initialize());

test('what the first member still had under way reaches nothing of the second', async () => {
  act(() => sessionManager.setOturumKodu('ayse'));
  const ilk = ekran();
  const { yayinla, sakla, ayniMi } = ilk.result.current;
  const once = degisimler();
  yayinla('gonderi', { id: 3 });
  expect([degisimler(), ayniMi()]).toEqual([once + 1, true]);
  void act(() => void gidenIslem('begen 3', true, () => new Promise(() => {})));
  expect(ilk.result.current.begeni).toBe(true);

  act(() => sessionManager.setOturumKodu('emily'));
  const ikinci = ekran().result.current;
  yayinla('gonderi', { id: 3, buton: { begeni: 1 } });
  sakla('arama', ['Ayşe']);
  expect([degisimler(), ayniMi(), ikinci.cek('arama')]).toEqual([once + 1, false, undefined]);
  expect(ikinci.begeni).toBeUndefined();
  ikinci.yayinla('gonderi', { id: 3 });
  expect([degisimler(), ikinci.ayniMi()]).toEqual([once + 2, true]);
});

test('a draft waits until it is known whose it is, and not for ever', async () => {
  jest.useFakeTimers();
  act(() => sessionManager.setOturumKodu(''));
  expect(await taninanUyeId()).toBe('');
  act(() => sessionManager.setOturumKodu('ayse'));
  const bekleyen = taninanUyeId();
  await jest.advanceTimersByTimeAsync(1000);
  uyeGeldi(7);
  expect([await bekleyen, await taninanUyeId()]).toEqual([7, 7]);
  act(() => sessionManager.setOturumKodu('emily'));
  const bosuna = taninanUyeId();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await bosuna).toBeUndefined();
  jest.useRealTimers();
});
