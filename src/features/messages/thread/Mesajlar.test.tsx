import { act } from '@testing-library/react';
import type { ReactNode } from 'react';
import { sahteServis } from '../../../api/testIstekleri';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import type { Mesaj } from '../../../records/konusma';
import { sessionManager } from '../../../state/sessionManager';
import { ekranda } from '../../../ui/testEkrani';
import { bosMesaj } from '../core/bosMesaj';
import type { MesajlarIslemRef } from '../core/mesajlarSoketi';
import { Mesajlar } from './Mesajlar';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * name begins with "mock".
 */
const mockCizilenler: unknown[] = [];
jest.mock('./Balon', () => ({
  Balon: ({ mesaj }: { mesaj: { id: unknown } }) => void mockCizilenler.push(mesaj.id),
}));
jest.mock('./MesajSwipe', () => ({
  MesajSwipe: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('../../../lists/useNativeIsFocused', () => ({ useNativeIsFocused: () => true }));
jest.mock('../../../lists/useReFocus', () => ({ useReFocus: () => {} }));

const m = (id: number): Mesaj => ({
  ...bosMesaj(),
  id,
  konusmaid: 801,
  uye: { id: 2 },
  durum: '1',
  tarihsaatTime: id,
});
/**
 * Clears the notes first, so that only drawings caused by islem count. The set drops repeats of a
 * row drawn twice.
 */
const cizilenler = async (islem: () => void) => {
  mockCizilenler.length = 0;
  await act(async () => islem());
  return [...new Set(mockCizilenler)].sort();
};

test('a new message draws itself and its neighbour, a changed one itself alone', async () => {
  await sessionManager.initialize();
  const konusmaItem = { konusmaid: 801, uye: { id: 2, adi: 'Mehmet' } };
  const gonderiler = [5, 4, 3, 2, 1].map(m);
  sahteServis().cevap.metin = JSON.stringify({ bilgi: 1, sayfa: 1, gonderiler, konusmaItem });
  const sohbet: MesajlarIslemRef = { current: null };
  await ekranda(<Mesajlar konusmaId={801} mesajlarIslemRef={sohbet} />);
  // The first page has to arrive and be drawn before counting starts.
  await act(() => new Promise((bitti) => setTimeout(bitti, 50)));

  // Message 5 was the last one and is now followed by 6 from the same sender, so its isSon and
  // altBitisik both change.
  expect(await cizilenler(() => sohbet.current?.mesajEkle?.(m(6)))).toEqual([5, 6]);
  const yayinla = useSetDataDegisim();
  expect(await cizilenler(() => yayinla('mesaj', { id: 4, benimEmoji: '👍' }))).toEqual([4]);
});
