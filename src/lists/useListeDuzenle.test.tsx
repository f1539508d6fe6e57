/*
 * Ticks two rows through the rendered buttons and checks that their ids reach the action builder
 * in the order of ticking, and that the contents of the rows are mounted only once.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import tr from '../lang/tr/ortak';
import { ekranda } from '../ui/testEkrani';
import { Yazi } from '../ui/Yazi';
import { useListeDuzenle } from './useListeDuzenle';

const kuruldu = jest.fn();
const islemler = jest.fn(() => null);

function Satir({ ad }: { ad: string }) {
  // Runs at mount, so a row that was built anew would be counted again.
  useEffect(() => kuruldu(ad), [ad]);
  return <Yazi>{ad}</Yazi>;
}

function Liste() {
  const { butonlar, renderItem } = useListeDuzenle({
    islemler,
    xIcerigiBaslik: 'kitabı',
    noIcerikBaslik: 'kitap',
    isActive: true,
  });
  return (
    <>
      {butonlar}
      {renderItem({ id: 4, children: <Satir ad="Dört" /> })}
      {renderItem({ id: 7, children: <Satir ad="Yedi" /> })}
    </>
  );
}

test('rows stay as they are while the reader ticks them', async () => {
  await ekranda(<Liste />);
  // Outside edit mode this press must do nothing. Had it ticked 7, the press in the loop would
  // untick it and the ids would end as `4`.
  fireEvent.click(screen.getByText('Yedi'));
  fireEvent.click(screen.getByText(tr.liste.duzenle));
  for (const ad of ['Yedi', 'Dört']) fireEvent.click(screen.getByText(ad));
  fireEvent.click(screen.getByText(tr.liste.secildi(2, 'kitabı')));
  await waitFor(() =>
    expect(islemler).toHaveBeenLastCalledWith(expect.objectContaining({ ids: '7,4' })),
  );
  // Two ticked rows are still few enough to close without a question, so the edit button is back
  // at once.
  fireEvent.click(screen.getByText(tr.liste.bitti));
  expect(screen.getByText(tr.liste.duzenle)).toBeTruthy();
  expect(kuruldu).toHaveBeenCalledTimes(2);
});
