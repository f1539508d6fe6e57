/*
 * Checks that blocking a reader is undone when the service refuses, for the reader the question
 * was asked about.
 */
import { act, screen } from '@testing-library/react';
import type { Okur } from '../../records/okur';
import { store } from '../../state/store';
import { ApiButon } from '../../ui/button/ApiButon';
import { ekranda } from '../../ui/testEkrani';
import { useOkurEngelleButon } from './okurButonlari';

jest.mock('../../api/useApiGet', () => ({
  ...jest.requireActual('../../api/useApiGet'),
  // Every request answers with an error; the rest of the module stays real.
  useApiGet: () => async () => ({ hata: 1 }),
}));

const Engelle = ({ okur }: { okur: Partial<Okur> }) => (
  <ApiButon config={useOkurEngelleButon(okur)} />
);

test('a refused block gives the follower back, though the row shows another reader by then', async () => {
  const { rerender } = await ekranda(<Engelle okur={{ id: 7, seniTakipEdiyor: 1 }} />);
  await act(async () => screen.getByText('Okuru engelle').click());
  const evet = await screen.findByText('Evet');
  // The row passes to reader 8 while the question about reader 7 is still open.
  rerender(<Engelle okur={{ id: 8, engelledimMi: 1 }} />);
  await act(async () => evet.click());
  expect(screen.getByText('Okur engellendi')).toBeTruthy();
  // The first entry is the change made ahead of the reply, the second takes it back. Both carry id
  // 7, and seniTakipEdiyor returns to 1.
  expect(store.getState().dataDegisim.degisimler).toEqual([
    ['okur', { id: 7, engelledimMi: 1, seniTakipEdiyor: 0 }],
    ['okur', { id: 7, engelledimMi: 0, seniTakipEdiyor: 1 }],
  ]);
});
