/*
 * Drives the draft hook without drawing a form. formAc plays the form's part: it reports a loaded
 * record, then takes the watched columns, whose onChangeText the test calls as rows would. Opening
 * it twice shows that the second hook finds what the first one stored.
 */
import { act } from '@testing-library/react';
import { hookCiz } from '../../api/testIstekleri';
import { dbGetItem } from '../../base/db';
import { formV2Sutun } from './formV2Sutun';
import { useFormTaslagi } from './useFormTaslagi';

const ikisi = [
  { id: 9, adi: 'Sabahattin Ali' },
  { id: 12, adi: 'Yunus Emre' },
];

test('only what differs from the loaded record is kept, with what the chips show', async () => {
  const formAc = async () => {
    const { result } = hookCiz(() => useFormTaslagi('deneme'));
    // Lets pending promises settle, so that the draft is open before the record is reported.
    await act(async () => {});
    const setVeriler = jest.fn();
    act(() =>
      result.current.onBilgiCekildi({
        veriler: { adi: 'Falaka', yazarid: '12,9' },
        bilgiler: {},
        setVeriler,
        setBilgiler: jest.fn(),
        setLoaded: jest.fn(),
      } as never),
    );
    const [adi, yazar] = result.current.sutunlariIzle([
      formV2Sutun({ sutun: 'adi' }),
      formV2Sutun({ sutun: 'yazarid' }),
    ]);
    return { result, setVeriler, adi, yazar };
  };
  const kalan = () => dbGetItem<{ yazilan: object }[]>('taslak-deneme-');
  const { adi, yazar } = await formAc();
  // The picker tells what it starts with, in its own order.
  act(() => yazar?.onChangeText?.('9,12', ikisi));
  act(() => adi?.onChangeText?.('Falaka 2'));
  act(() => adi?.onChangeText?.('Falaka'));
  await act(async () => {});
  // The picker's first report became its starting value, and the title is back at "Falaka", so
  // nothing differs.
  expect(await kalan()).toBeNull();

  act(() => yazar?.onChangeText?.('9', ikisi.slice(0, 1)));
  act(() => adi?.onChangeText?.(''));
  await act(async () => {});
  const yazilan = {
    yazarid: { deger: '9', secili: [{ id: 9, adi: 'Sabahattin Ali' }] },
    adi: { deger: '' },
  };
  expect(await kalan()).toMatchObject([{ yazilan }]);
  const sonraki = await formAc();
  expect(sonraki.result.current.geriGeldiMi).toBe(true);
  // Both drafts differ from the loaded "Falaka" and "12,9", so both replace them.
  expect(sonraki.setVeriler).toHaveBeenCalledWith({ adi: '', yazarid: '9' });
  // A reply without an error ends the draft.
  await act(() => sonraki.result.current.gonder(async () => ({ bilgi: 1 })));
  expect(await kalan()).toBeNull();
});
