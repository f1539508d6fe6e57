/*
 * Hands two codes to the hook in one go and expects a single request, for the first.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../api/testIstekleri';
import { sessionManager } from '../../state/sessionManager';
import { useKodIsle } from './useKodIsle';

const servis = sahteServis();
beforeAll(() => sessionManager.initialize());

test('of several codes that the camera sees at once the first is looked up', async () => {
  servis.cevap = {};
  const { result } = hookCiz(() => useKodIsle({ kapat: () => {} }));
  await act(async () => {
    // No drawing happens between the two calls, so state alone could not hold back the second.
    for (const text of ['9789750719004', '00004'])
      result.current.kameradanIsle({ type: 'ean', text });
    // Gives a wrong second request time to show up.
    await new Promise((coz) => setTimeout(coz, 20));
  });
  expect(servis.gidenler.map(({ adres }) => new URL(adres).searchParams.get('kod'))).toEqual([
    '9789750719004',
  ]);
});
