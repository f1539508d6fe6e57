/*
 * Sends a report that the service refuses, first in a steady session and then with the session
 * changing while the request is under way.
 */
import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import * as pencere from '../../../device/screen/platformAlert';
import { sessionManager } from '../../../state/sessionManager';
import { useOkurSikayeti } from './useOkurSikayeti';

test('what the service says of a report reaches its own member alone', async () => {
  await sessionManager.initialize();
  const uyari = jest.spyOn(pencere, 'platformAlert').mockImplementation(() => {});
  sahteServis().cevap = { metin: '{"hata":1,"hataMesaji":"Bu okuru bildirmiştiniz."}' };
  const { result } = hookCiz(() => useOkurSikayeti({ okurId: 4, nedenId: 2 }));
  const gonder = () => act(async () => result.current.gonder());
  await act(async () => result.current.yaz('Sürekli yazıyor.'));
  await gonder();
  expect(uyari).toHaveBeenCalledTimes(1);
  // Sending and changing the session share one act, so the answer comes after the change. The
  // count stays at the 1 from the first refusal.
  await act(async () => {
    result.current.gonder();
    sessionManager.setOturumKodu('emily');
  });
  expect(uyari).toHaveBeenCalledTimes(1);
});
