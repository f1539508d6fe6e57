/*
 * Runs the lazily loaded suggestions against a fake api that records each request and answers with
 * one reader, id 5. The row is first rendered off the screen, where nothing may be sent, then on
 * it. After an unmount the same row is mounted again and must show the new follow state without a
 * second request.
 */
import { act, screen } from '@testing-library/react';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { kartlariKaydet } from '../../app/kartlariKaydet';
import { ekranda } from '../../ui/testEkrani';
import { OkurTakipOnerileriLazy } from './OkurTakipOnerileriLazy';

const gidenler: object[] = [];
jest.mock('../../api/useApiGet', () => ({
  ...jest.requireActual('../../api/useApiGet'),
  useApiGetObj: () => async (istek: object) => {
    gidenler.push(istek);
    const takipButon = { turu: 'takip', takipDurumu: '1' };
    return { bilgi: 1, gonderiler: [{ id: 5, kadi: 'can', adi: 'Can', resim: '', takipButon }] };
  },
}));

test('suggestions load once, on the screen, and are up to date when the row comes back', async () => {
  kartlariKaydet();
  // Both mounts get this same object, because what has loaded is found again through the row.
  const satir = { id: 'oneri' };
  const { rerender, unmount } = await ekranda(<OkurTakipOnerileriLazy satir={satir} />);
  expect(gidenler).toEqual([]);
  await act(async () => rerender(<OkurTakipOnerileriLazy satir={satir} isOnEkran />));
  expect(await screen.findByText('Takip Et')).toBeTruthy();
  unmount();

  const yayinla = useSetDataDegisim();
  // Published while no suggestions are mounted, so the second mount has to catch up by itself:
  // state '1' read 'Takip Et', state '2' must read 'Takiptesin'.
  yayinla('okur', { id: 5, takipButon: { turu: 'takip', takipDurumu: '2' } });
  await ekranda(<OkurTakipOnerileriLazy satir={satir} isOnEkran />);
  expect(await screen.findByText('Takiptesin')).toBeTruthy();
  expect(gidenler).toHaveLength(1);
});
