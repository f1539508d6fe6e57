/*
 * Draws the field with a limit of 2 and two records, clicks both chips away, and checks when the
 * add button shows and which id texts the owner hears.
 */
import { fireEvent, screen } from '@testing-library/react';
import { ekranda } from '../../ui/testEkrani';
import { InputIcerik } from './InputIcerik';

test('the chosen ids are told in order; a full field offers no more', async () => {
  const duyulan = jest.fn();
  const secili = [
    { id: 12, adi: 'On iki' },
    { id: '3', baslik: 'Üç' },
  ];
  await ekranda(
    <InputIcerik turu="konular" limit={2} secili={secili} onChangeText={(y) => duyulan(y)} />,
  );
  expect(screen.queryByText('Ekle')).toBeNull();
  fireEvent.click(screen.getByText('On iki'));
  expect(screen.getByText('Ekle')).toBeTruthy();
  fireEvent.click(screen.getByText('Üç'));
  // The first text is heard on mounting, before any click. The wrapper passes on only the first
  // argument, so `flat()` leaves plain texts.
  expect(duyulan.mock.calls.flat()).toEqual(['3,12', '3', '']);
});
