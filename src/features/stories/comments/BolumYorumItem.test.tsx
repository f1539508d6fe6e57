/*
 * Renders one row whose comment changes, and checks that the reply field opened by loading replies
 * under the first comment is gone under the second.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { sahteServis } from '../../../api/testIstekleri';
import { sessionManager } from '../../../state/sessionManager';
import { ekranda } from '../../../ui/testEkrani';
import { BolumYorumItem } from './BolumYorumItem';

const sonrakiSayi = { sayi: 2, yanitId: 9 };

/** One place on the screen, which shows one comment after the other. */
function TekSatir() {
  const [id, setId] = useState(1);
  return (
    <>
      <button type="button" onClick={() => setId(id + 1)}>
        kaydir
      </button>
      <BolumYorumItem item={{ id, sonrakiSayi }} bolumItem={{ id: 5 }} />
    </>
  );
}

test('a field that was opened under one comment is not open under the next one', async () => {
  // An empty result is enough here: it replaces the button and opens the reply field.
  sahteServis().cevap = { metin: '{"bilgi":1,"_sonuc":{}}' };
  await sessionManager.initialize();
  await ekranda(<TekSatir />);
  fireEvent.click(screen.getByText(/2/));
  // One is the reply trigger under the comment, the other the field that loading has opened.
  await waitFor(() => expect(screen.getAllByText('Yanıtla')).toHaveLength(2));
  fireEvent.click(screen.getByText('kaydir'));
  expect(screen.getAllByText('Yanıtla')).toHaveLength(1);
});
