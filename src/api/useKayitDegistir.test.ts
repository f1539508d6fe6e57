/*
 * Checks that taking a change back touches just the fields that still hold the changed value.
 * Views are drawn with renderHook, and the last entry of the change queue in the store shows what
 * was published.
 */
import { renderHook } from '@testing-library/react';
import { store } from '../state/store';
import { useKayitDegistir } from './useKayitDegistir';
import { useSetDataDegisim } from './useSetDataDegisim';

const gonderi = {
  id: 1,
  begeniSayisi: 4,
  buton: { begeni: 0, paylas: 0 },
  uye: { id: 5, adi: 'A' },
};
const yayinla = renderHook(() => useSetDataDegisim()).result.current;
const sonYayin = () => store.getState().dataDegisim.degisimler.at(-1);
const izle = (kayit = gonderi) => renderHook(() => useKayitDegistir('gonderi', kayit));

test('a like made during a repost stays, and a failed like takes back only itself, from a view that has gone', () => {
  const { result, unmount } = izle();
  // The functions must go on working from the store once their view is unmounted.
  unmount();
  const { degistir, guncel } = result.current;
  const geriAl = degistir({ begeniSayisi: 5, buton: { begeni: 1 } });
  expect(sonYayin()).toEqual([
    'gonderi',
    { id: 1, begeniSayisi: 5, buton: { begeni: 1, paylas: 0 } },
  ]);

  // Another view sets paylas to 1; the undo must put begeni from 1 to 0 and leave paylas alone.
  izle().result.current.degistir({ buton: { begeni: 1, paylas: 1 } });
  yayinla('okur', { id: 5, adi: 'B' });
  geriAl();
  expect(sonYayin()).toEqual([
    'gonderi',
    { id: 1, begeniSayisi: 4, buton: { begeni: 0, paylas: 1 } },
  ]);
  expect(guncel()).toMatchObject({ begeniSayisi: 4, uye: { adi: 'B' } });
});

test('what the service has said since is not taken back', () => {
  const geriAl = izle().result.current.degistir({ begeniSayisi: 5, buton: { begeni: 1 } });
  // Now begeniSayisi is 9, not 5, and begeni is 0, not 1, so nothing is left to undo or publish.
  yayinla('gonderi', { ...gonderi, begeniSayisi: 9 });
  const sayi = store.getState().dataDegisim.degisimler.length;
  geriAl();
  expect(store.getState().dataDegisim.degisimler).toHaveLength(sayi);
});
