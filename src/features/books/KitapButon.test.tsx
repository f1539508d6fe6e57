/*
 * Renders the button with a fake API that notes the book id of each request, which tells whose
 * sheet is open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { modalKapatKodu } from '../../state/genelSlice';
import { store } from '../../state/store';
import { ekranda } from '../../ui/testEkrani';
import { KitapButon } from './KitapButon';

const sorulanlar: unknown[] = [];
const mockApiGet = async ({ data }: { data?: { kitapId?: unknown } }) => {
  sorulanlar.push(data?.kitapId);
  return { bilgi: 1 } as ApiCevabi;
};
jest.mock('../../api/useApiGet', () => ({
  ...jest.requireActual('../../api/useApiGet'),
  // Wrapped in a function because jest lifts this mock above the const; mockApiGet is read only
  // when the hook is called.
  useApiGetObj: () => mockApiGet,
}));

const satir = (id: number, durum: string, yazi: string) => (
  <KitapButon kitap={{ id, okumaDurumuButon: { durum, yazi } }} />
);
const ac = (yazi: string) => act(async () => fireEvent.click(screen.getByText(yazi)));

test('an open sheet stays with its book when the row shows another one', async () => {
  const { rerender } = await ekranda(satir(5, '0', 'Ekle'));
  expect(sorulanlar).toEqual([]);
  await ac('Ekle');
  // The same button now gets book 8, as in a reused row, while the sheet of book 5 is open.
  rerender(satir(8, '1', 'Okudum'));
  await waitFor(() => expect(sorulanlar).toEqual([5]));
  await act(async () => void store.dispatch(modalKapatKodu('kapat')));
  // A new opening takes over the row's current id, so 8 is asked for now.
  await ac('Okudum');
  await waitFor(() => expect(sorulanlar).toEqual([5, 8]));
});
