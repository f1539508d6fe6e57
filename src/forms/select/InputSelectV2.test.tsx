/*
 * Checks that a select opened by a press on its title shuts after a choice and stays shut for the
 * next 600 ms.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ekranda } from '../../ui/testEkrani';
import { InputSelectV2 } from './InputSelectV2';

test('whoever presses the title and chooses at once does not meet the sheet again', async () => {
  await ekranda(<InputSelectV2 baslik="Neden" values={['Spam', 'Hakaret']} />);
  fireEvent.click(screen.getByText('Neden'));
  fireEvent.click(await screen.findByText('Hakaret'));
  for (const sure of [500, 100]) {
    await act(() => new Promise<void>((bitti) => setTimeout(bitti, sure)));
  }
  // The one 'Hakaret' is the field's own text; a sheet still open would add a second and show
  // 'Spam' too.
  expect(screen.getAllByText('Hakaret')).toHaveLength(1);
  expect(screen.queryByText('Spam')).toBeNull();
});
