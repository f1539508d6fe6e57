/*
 * Checks to whom a text belongs that is typed before the service has named the member. The draft's
 * key contains the member's id, so it changes at sign-in and the text has to move with it, while a
 * change of session empties what nobody took along.
 */
import { act, renderHook } from '@testing-library/react';
import { dbSetItem } from '../base/db';
import { oturumKoduBox } from '../state/sessionManager';
import { useUyeId } from '../state/useUyeBilgileri';
import type { UyeBilgileri } from '../state/uyeBilgileri';
import { uyeCevabiniIsle } from '../state/uyeKutusu';
import { useYaziTaslagi } from './useYaziTaslagi';

const bekle = () => act(() => new Promise((coz) => setTimeout(coz, 20)));
const girildi = (id: number) =>
  act(async () => uyeCevabiniIsle({ bilgi: 1, _sonuc: { uye: { id } as UyeBilgileri } }));

test('what is typed before the member is known is the member’s, and no other’s', async () => {
  // Stored under the key that the field gets only once member 7 is known; the typed text is then
  // put after it.
  await dbSetItem('mesaj7', 'dün');
  oturumKoduBox.set('stored');
  const { result } = renderHook(() => useYaziTaslagi(`mesaj${useUyeId()}`, '@can '));
  await bekle();
  act(() => result.current[1].yaz('@can bugün'));
  await girildi(7);
  await bekle();
  expect(result.current[0]).toBe('dün @can bugün');

  act(() => oturumKoduBox.set('another'));
  expect(result.current[0]).toBe('@can ');
  await girildi(8);
  await bekle();
  expect(result.current[0]).toBe('@can ');
});

test('what a member left before being known waits for nobody else', async () => {
  oturumKoduBox.set('stored');
  const ac = () => renderHook(() => useYaziTaslagi(`sorun${useUyeId()}`));
  const ilk = ac();
  await bekle();
  act(() => ilk.result.current[1].yaz('Numaram 555'));
  ilk.unmount();
  await bekle();
  // The first view is gone, but its draft outlives it in memory until this change empties it.
  oturumKoduBox.set('another');
  const { result } = ac();
  await bekle();
  expect(result.current[0]).toBe('');
});
