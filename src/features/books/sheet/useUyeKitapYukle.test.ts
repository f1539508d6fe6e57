/*
 * Checks how `useUyeKitapYukle` behaves when reloads overlap. `mockApiGet` parks the resolver of
 * each request in `bekleyenler`, and `cevapla` answers the oldest one, so the test decides when a
 * reply lands.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../../../api/testIstekleri';
import { useUyeKitapYukle } from './useUyeKitapYukle';

const bekleyenler: ((cevap: object) => void)[] = [];
const mockApiGet = () => new Promise((coz) => bekleyenler.push(coz));
jest.mock('../../../api/useApiGet', () => ({ useApiGetObj: () => mockApiGet }));
const cevapla = (okumaSayi: string) =>
  act(async () => bekleyenler.shift()?.({ bilgi: 1, modal: { okumaSayi } }));

test('a second change during the reload of the first one is read as well', async () => {
  const gelenler: unknown[] = [];
  const { result, unmount, toastlar } = hookCiz(() =>
    useUyeKitapYukle({
      url: 'v2/uye/kitap/modal',
      kitapId: 4,
      hazirMi: true,
      onGeldi: ({ modal }) => gelenler.push(modal?.okumaSayi),
    }),
  );
  act(() => void result.current.yukle());
  act(() => void result.current.yukle());
  expect(bekleyenler).toHaveLength(1);
  // Reply '1' was asked for before the second `yukle`, so the hook drops it, stays loading and
  // sends a new request, which `cevapla('2')` then answers.
  await cevapla('1');
  expect([gelenler, result.current.yukleniyor]).toEqual([[], true]);
  await cevapla('2');
  expect([gelenler, result.current.yukleniyor]).toEqual([['2'], false]);

  unmount();
  void result.current.yukle();
  expect([bekleyenler, toastlar()]).toEqual([[], []]);
});
