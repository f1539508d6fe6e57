import { fireEvent, screen, waitFor } from '@testing-library/react';
import { ekranda } from '../testEkrani';
import { Yazi } from '../Yazi';
import { AcilirMenu } from './AcilirMenu';
import { AcilirMenuItem } from './AcilirMenuItem';
import { AcilirMenuView } from './AcilirMenuView';
import type { AcilirMenuIcerigi } from './acilirMenuProps';

test('a closed sheet builds nothing; a row closes it at once and still acts a moment later', async () => {
  const sil = jest.fn();
  const icerik = jest.fn<ReturnType<AcilirMenuIcerigi>, Parameters<AcilirMenuIcerigi>>((menu) => (
    <AcilirMenuView>
      <AcilirMenuItem {...menu} title="Sil" addTimeOut onPress={sil} />
    </AcilirMenuView>
  ));
  await ekranda(
    <AcilirMenu icerik={icerik}>
      <Yazi>Seçenekler</Yazi>
    </AcilirMenu>,
  );
  expect(icerik).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Seçenekler'));
  fireEvent.click(await screen.findByText('Sil'));
  expect(screen.queryByText('Sil')).toBeNull();
  expect(sil).not.toHaveBeenCalled();
  await waitFor(() => expect(sil).toHaveBeenCalledTimes(1));
});
