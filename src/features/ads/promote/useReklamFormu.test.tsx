import { act } from '@testing-library/react';
import { hookCiz, sahteServis } from '../../../api/testIstekleri';
import type { Gonderi } from '../../../records/gonderi';
import { sessionManager } from '../../../state/sessionManager';
import { useReklamFormu } from './useReklamFormu';

test('an ad on its way is not paid for again when its form is closed and opened', async () => {
  await sessionManager.initialize();
  const servis = sahteServis();
  servis.cevap = {};
  const ac = () => hookCiz(() => useReklamFormu({ id: 12 } as Gonderi, () => {}));
  const kaydet = async ({ result }: ReturnType<typeof ac>) => {
    act(() => result.current.setToplam('300'));
    await act(async () => void result.current.kaydet());
  };
  const ilk = ac();
  await kaydet(ilk);
  ilk.unmount();
  const yeni = ac();
  expect(yeni.result.current.kaydediliyor).toBe(true);
  await kaydet(yeni);
  expect(servis.gidenler).toHaveLength(1);
});
