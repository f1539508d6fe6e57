/*
 * Checks that a draft waits for its owner: reading is asked for before the member is known, and
 * finishes under the key of member 7 once the member's reply has been handled.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../../api/testIstekleri';
import { dbGetItem, dbSetItem } from '../../base/db';
import { oturumKoduBox, sessionManager } from '../../state/sessionManager';
import { uyeCevabiniIsle } from '../../state/uyeKutusu';
import { useFormOzuTaslagi } from './useFormOzuTaslagi';

test('a form that opens before its member is known gets that member’s draft, and keeps it there', async () => {
  // The extra key baska is not among the form's fields, so it is dropped on reading.
  await dbSetItem('konuTaslak-7', { adi: 'Dün', baska: 1 });
  await sessionManager.initialize();
  oturumKoduBox.set('stored');
  const { result } = hookCiz(() => useFormOzuTaslagi('konu', ['adi']));
  const taslak = result.current;
  const eski = taslak.initialValuesAsync();
  // Ignored, because the old draft has not been read yet; otherwise it would overwrite "Dün".
  taslak.onChangeValues({ adi: 'too early' });
  act(() => uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id: 7 } as never } }));
  expect(await eski).toEqual({ adi: 'Dün' });
  taslak.onChangeValues({ adi: 'Bugün' });
  await act(async () => {});
  expect(await dbGetItem('konuTaslak-7')).toEqual({ adi: 'Bugün' });
  expect(await dbGetItem('konuTaslak-')).toBeNull();
});
