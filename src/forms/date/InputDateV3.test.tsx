/*
 * Drives the date field through an owner that stores what it hears. A whole date must be told
 * once, a half-typed year must only raise the message, and clearing the value must leave the
 * fields as they are.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { ekranda } from '../../ui/testEkrani';
import { InputDateV3 } from './InputDateV3';

const duyulan = jest.fn();

/** An owner that hands down a new function in each drawing. */
function Sahip() {
  const [tarih, setTarih] = useState('05.03.2024');
  // The empty `maxDate` lifts the upper bound. Left out, it would be today, and 2027 might lie
  // beyond it.
  return (
    <>
      <InputDateV3
        value={tarih}
        maxDate=""
        onChangeText={(yeni) => {
          duyulan(yeni);
          setTarih(yeni);
        }}
      />
      <button type="button" onClick={() => setTarih('')}>
        sil
      </button>
    </>
  );
}

test('each new date is told once; half a year is none', async () => {
  await ekranda(<Sahip />);
  const yil = screen.getByLabelText('Yıl');
  fireEvent.change(yil, { target: { value: '202' } });
  expect(screen.getByText('Yanlış bir tarih seçtiniz.')).toBeTruthy();
  fireEvent.change(yil, { target: { value: '2027' } });
  expect(screen.queryByText('Yanlış bir tarih seçtiniz.')).toBeNull();
  fireEvent.click(screen.getByText('sil'));
  // The first entry comes from mounting, before any change.
  expect(duyulan.mock.calls.flat()).toEqual(['05.03.2024', '05.03.2027']);
  expect(yil).toHaveProperty('value', '2027');
});
