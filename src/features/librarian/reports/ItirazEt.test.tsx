/*
 * Renders the appeal form against a fake service and changes the service's answer between fetches.
 * Losing and regaining app focus makes the form ask again.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { sahteServis } from '../../../api/testIstekleri';
import { appFocus } from '../../../state/genelSlice';
import { sessionManager } from '../../../state/sessionManager';
import { store } from '../../../state/store';
import { ekranda } from '../../../ui/testEkrani';
import { ItirazEt } from './ItirazEt';

const servis = sahteServis();
beforeAll(() => sessionManager.initialize());

test('an appeal that another phone has made and withdrawn leaves the form open, with what was typed here', async () => {
  const alan = () => screen.getByLabelText('Açıklama');
  // The answer is set before the focus changes, because the return of focus triggers the fetch.
  // Each dispatch has its own act, so the loss of focus is settled before the return.
  const oneGel = async (metin: string) => {
    servis.cevap = { metin };
    await act(async () => void store.dispatch(appFocus(false)));
    await act(async () => void store.dispatch(appFocus(true)));
  };
  servis.cevap = { metin: '{"bilgi":1}' };
  await ekranda(<ItirazEt sikayetId={4} nedenBaslik="Spam" />);
  fireEvent.change(await screen.findByLabelText('Açıklama'), { target: { value: 'Katılmıyorum' } });
  await oneGel('{"bilgi":1,"itiraz":1,"aciklama":"Öteki telefondan"}');
  expect(alan()).toMatchObject({ value: 'Öteki telefondan', readOnly: true });
  // No itiraz in the answer opens the form again. The typed text must return, not the other
  // phone's.
  await oneGel('{"bilgi":1}');
  expect(alan()).toMatchObject({ value: 'Katılmıyorum', readOnly: false });
});
