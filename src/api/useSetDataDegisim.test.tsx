/*
 * Checks how a published change reaches the kept cache entries and the open views. Publishing goes
 * through the real store, so the tests look at cache contents, at the number of store updates and
 * at the order in which views hear of changes. The cache is emptied before each test, but the
 * change queue lives on, which is why it is measured by difference.
 */
import { act, renderHook } from '@testing-library/react';
import { cokmeBildirici } from '../device/reports/cokmeBildirici';
import { cacheSifirla } from '../state/cacheSlice';
import { nativeNavSurumu } from '../state/genelSlice';
import { store } from '../state/store';
import { useCacheCek } from '../state/useCacheCek';
import { useCacheKaydet } from '../state/useCacheKaydet';
import { useGetDataDegisimler } from './useGetDataDegisimler';
import { useSetDataDegisim } from './useSetDataDegisim';

/**
 * Taken once for all tests, since these functions work on the store and need no open view.
 */
const { yayinla, kaydet, cek } = renderHook(() => ({
  yayinla: useSetDataDegisim(),
  kaydet: useCacheKaydet(),
  cek: useCacheCek(),
})).result.current;
const kuyruk = () => store.getState().dataDegisim.degisimler;

beforeEach(() => store.dispatch(cacheSifirla()));

test('one change rewrites the kept records that hold it, and wakes nobody for the others', () => {
  const gonderi = { id: 1, begeniSayisi: 0, uye: { id: 5 } };
  const baska = { gonderi: { id: 2, uye: { id: 6 } } };
  kaydet('detay', { gonderi, yorumYazFocus: true });
  kaydet('profil', { okur: { id: 5, adi: 'Ayşe' }, data: [{ renderTuru: 'gonderi', ...gonderi }] });
  kaydet('baska', baska);
  // Plain numbers stand for the marks that publishing has to skip.
  for (let i = 0; i < 50; i++) kaydet(`gonderiEtkilesimEkledim-${i}-gor`, 1);

  const uyanma = jest.fn();
  const birak = store.subscribe(uyanma);
  yayinla('okur', { id: 5, adi: 'A.' });
  birak();

  // One update each for 'detay' and 'profil', and one for the change queue; 'baska' and the 50
  // marks cause none.
  expect(uyanma).toHaveBeenCalledTimes(3);
  expect(cek('detay')).toEqual({
    gonderi: { ...gonderi, uye: { id: 5, adi: 'A.' } },
    yorumYazFocus: true,
  });
  expect(cek('profil')).toMatchObject({ okur: { adi: 'A.' }, data: [{ uye: { adi: 'A.' } }] });
  // The very same object, not an equal copy, so readers of this entry see no change.
  expect(cek('baska')).toBe(baska);
});

test('a view that answers a change with a newer one has the last word', () => {
  kaydet('kitap', { kitap: { id: 7, oy: 0 } });
  const { unmount } = renderHook(() =>
    useGetDataDegisimler(([, veri]) => {
      // Answers just the value 1; answering its own 2 as well would never end.
      if ((veri as { oy: number }).oy === 1) yayinla('kitap', { id: 7, oy: 2 });
    }),
  );
  act(() => yayinla('kitap', { id: 7, oy: 1 }));
  unmount();
  // The cache is written before views are told, so the view's 2 lands after the 1.
  expect(cek('kitap')).toEqual({ kitap: { id: 7, oy: 2 } });
});

test('what was kept before a login is not found after it', () => {
  kaydet('aramaSonclari', ['x']);
  expect(cek('aramaSonclari')).toEqual(['x']);
  store.dispatch(nativeNavSurumu(1));
  expect(cek('aramaSonclari')).toBeUndefined();
});

test('a view that fails over a change keeps it from nobody', () => {
  // Replaces the real report, so the error thrown on purpose is counted and not sent.
  const bildir = jest.spyOn(cokmeBildirici, 'bildir').mockReturnValue(undefined);
  const gelenler: unknown[] = [];
  const bozuk = renderHook(() =>
    useGetDataDegisimler(([, veri]) => {
      if (veri === 'a') throw new Error('bozuk');
      gelenler.push(`1${veri}`);
    }),
  );
  const sonraki = renderHook(() =>
    useGetDataDegisimler(([, veri]) => void gelenler.push(`2${veri}`)),
  );
  act(() => yayinla('gonderi', 'a'));
  act(() => yayinla('gonderi', 'b'));
  bozuk.unmount();
  sonraki.unmount();
  // The first view misses 'a', where it throws, yet gets 'b'; the second gets both.
  expect(gelenler).toEqual(['2a', '1b', '2b']);
  expect(bildir).toHaveBeenCalledTimes(1);
});

test('a reader without an id is published to nobody', () => {
  const onceki = kuyruk().length;
  yayinla('okur', { susturdumMu: 1 });
  expect(kuyruk()).toHaveLength(onceki);
});

test('an open view gets what is published from now on, once and in order', () => {
  // Published before the view opens, so it must not show up in the list.
  yayinla('kitap', { id: 0 });
  const gelenler: unknown[] = [];
  const { rerender, unmount } = renderHook(() =>
    useGetDataDegisimler(([, veri]) => {
      gelenler.push(veri);
      // What a view publishes in turn comes after what was there before.
      if (veri === 'a') {
        // Published while 'a' is still being handled; 'b' must wait until that call is done.
        yayinla('gonderi', 'b');
        gelenler.push('a ends');
      }
    }),
  );
  act(() => yayinla('gonderi', 'a'));
  rerender();
  act(() => yayinla('gonderi', 'c'));
  unmount();
  yayinla('gonderi', 'd');
  // 'd' is missing because the view was closed before it was published.
  expect(gelenler).toEqual(['a', 'a ends', 'b', 'c']);
});
