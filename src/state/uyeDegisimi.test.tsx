/*
 * Signs in one member, then another, then the first again, and checks that functions handed out
 * under one sign-in do nothing under the next. `ekran` draws a fresh set of hooks each time, while
 * the store and the session are shared, so changes are counted from `once`.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../api/testIstekleri';
import { useSetDataDegisim } from '../api/useSetDataDegisim';
import { gidenIslem, useGiden } from '../base/gidenIslem';
import { sessionManager } from './sessionManager';
import { store } from './store';
import { useCacheCek } from './useCacheCek';
import { useCacheKaydet } from './useCacheKaydet';
import { useOturumSuruyorMu } from './useOturumSuruyorMu';

const ekran = () =>
  hookCiz(() => ({
    yayinla: useSetDataDegisim(),
    sakla: useCacheKaydet(),
    cek: useCacheCek(),
    ayniMi: useOturumSuruyorMu(),
    begeni: useGiden<boolean>('begen 3'),
  }));
const degisimler = () => store.getState().dataDegisim.degisimler.length;

beforeAll(() => sessionManager.initialize());

test('what the first member still had under way reaches nothing of the second', async () => {
  act(() => sessionManager.setOturumKodu('ayse'));
  const ilk = ekran();
  const { yayinla, sakla, ayniMi } = ilk.result.current;
  const once = degisimler();
  yayinla('gonderi', { id: 3 });
  expect([degisimler(), ayniMi()]).toEqual([once + 1, true]);
  // The promise never settles, so the like stays under way through both changes of member.
  void act(() => void gidenIslem('begen 3', true, () => new Promise(() => {})));
  expect(ilk.result.current.begeni).toBe(true);

  act(() => sessionManager.setOturumKodu('emily'));
  const ikinci = ekran().result.current;
  // These are the first member's functions: the count stays at once + 1 and the cache stays empty,
  // while the same call from the second screen below is counted.
  yayinla('gonderi', { id: 3, buton: { begeni: 1 } });
  sakla('arama', ['Ayşe']);
  expect([degisimler(), ayniMi(), ikinci.cek('arama')]).toEqual([once + 1, false, undefined]);
  expect(ikinci.begeni).toBeUndefined();
  ikinci.yayinla('gonderi', { id: 3 });
  expect([degisimler(), ikinci.ayniMi()]).toEqual([once + 2, true]);

  act(() => sessionManager.setOturumKodu('ayse'));
  // The unfinished like was set aside with its sign-in code, not dropped, and shows again when
  // that code returns.
  expect(ekran().result.current.begeni).toBe(true);
});
