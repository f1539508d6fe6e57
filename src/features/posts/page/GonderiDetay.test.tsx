/*
 * Checks what a published change of the post does to its page, with the comment list replaced by a
 * stub. The stub collects the render functions it is given and offers a yerindeYenile that only
 * notes the call, so the test can count both.
 */
import { act } from '@testing-library/react';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import type { ListeRenderItem } from '../../../lists/listeTurleri';
import type { Gonderi } from '../../../records/gonderi';
import { ekranda } from '../../../ui/testEkrani';
import { GonderiDetay } from './GonderiDetay';

const mockCizenler = new Set<ListeRenderItem>();
const mockIstenen: unknown[] = [];
jest.mock('../../../lists/Liste', () => ({
  Liste: (p: { renderItem: ListeRenderItem; listIslemRef: { current: object } }) => {
    // A set keeps one entry per function identity: a size of 1 after a like means that renderItem
    // was not made anew.
    mockCizenler.add(p.renderItem);
    p.listIslemRef.current = { yerindeYenile: () => mockIstenen.push('yenile') };
    return null;
  },
}));

const gonderi: Gonderi = { id: 5, begeniSayisi: 3, uye: { id: 2, adi: 'Ece' }, yorumSayisi: 4 };
const yayinla = (degisim: Partial<Gonderi>) =>
  act(async () => useSetDataDegisim()('gonderi', { id: '5', ...degisim }));

test('a like of the post draws none of its comments again; its menu has them read anew, once for each time, as far as the reader has come', async () => {
  await ekranda(<GonderiDetay islemId="5" gonderi={gonderi} />);
  await yayinla({ begeniSayisi: 4 });
  expect(mockCizenler.size).toBe(1);
  expect(mockIstenen).toEqual([]);
  await yayinla({ gonderiDetayYenile: 100 });
  // The time is still 100, so this change must not cause a second reading; 200 further down does.
  await yayinla({ gonderiDetayYenile: 100, begeniSayisi: 5 });
  expect(mockIstenen).toHaveLength(1);
  await yayinla({ gonderiDetayYenile: 200 });
  expect(mockIstenen).toHaveLength(2);
});
