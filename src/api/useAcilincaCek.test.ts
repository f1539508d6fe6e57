/*
 * Checks when useAcilincaCek asks the service, by holding each answer back until the test releases
 * it.
 */
import { act, renderHook } from '@testing-library/react';
import { useAcilincaCek } from './useAcilincaCek';

test('it is asked for once, and again at the next opening when no reply came', async () => {
  const cevaplar: ((veri?: { kaydedildi: number }) => void)[] = [];
  const { result } = renderHook(() =>
    useAcilincaCek(
      () => new Promise<{ kaydedildi: number } | undefined>((coz) => cevaplar.push(coz)),
    ),
  );
  const ac = () => act(() => result.current.acildi());
  const cevapla = (veri?: { kaydedildi: number }) => act(async () => cevaplar.at(-1)?.(veri));
  ac();
  // The second opening comes while the first request is pending and must not start another.
  ac();
  expect(result.current.loading).toBe(true);
  expect(cevaplar).toHaveLength(1);

  // An empty answer clears the mark that it was asked, so the next opening asks again. After a
  // real answer the third opening doesn't, and the count stays at two.
  await cevapla();
  expect(result.current).toMatchObject({ loading: false, veri: undefined });
  ac();
  await cevapla({ kaydedildi: 1 });
  ac();
  expect(cevaplar).toHaveLength(2);
  expect(result.current.veri).toEqual({ kaydedildi: 1 });
});
