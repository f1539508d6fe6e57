/*
 * Runs useButonToProps inside a small component with the request function replaced, so that each
 * test decides when and how the service answers. The tests follow one press through its stages:
 * the new side at once, then success or failure. They also cover changes from outside, an unknown
 * state and a side that asks first.
 */
import { act, screen } from '@testing-library/react';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { ekranda } from '../testEkrani';
import type { DurumButonu } from './durumButonu';
import { useButonToProps } from './useButonToProps';

/**
 * Each request replaces this function, so a test answers the latest one.
 */
let cevapla: (cevap: ApiCevabi) => void = () => {};
const mockApiGet = jest.fn(
  () =>
    new Promise<ApiCevabi>((coz) => {
      cevapla = coz;
    }),
);
// Jest lifts this call above the imports; the mock prefix is what lets the factory refer to
// mockApiGet. The inner arrow reads it only when the hook is called, after it has been set.
jest.mock('../../api/useApiGet', () => ({
  ...jest.requireActual('../../api/useApiGet'),
  useApiGet: () => mockApiGet,
}));

const temel: DurumButonu = {
  bir: { baslik: 'Beğen', onPressMesaj: 'Beğendiniz' },
  iki: { baslik: 'Beğendin' },
  url: 'kitapBegen?id=1',
  durum: '1',
};

/**
 * Overwritten on each render, so read it only after act has finished.
 */
let sonuc: ReturnType<typeof useButonToProps>;
const onButonChanged = jest.fn();
function Yer({ buton }: { buton: DurumButonu }) {
  sonuc = useButonToProps({ buton, onButonChanged });
  return null;
}
/**
 * The check narrows the union: onPress exists only on a usable result.
 */
const bas = () => act(async () => void (!sonuc.hataVarMi && sonuc.onPress()));
const cevap = (govde: ApiCevabi) => act(async () => cevapla(govde));
const gorunen = () => (sonuc.hataVarMi ? 'unusable' : [sonuc.title, sonuc.active, sonuc.loading]);

beforeEach(() => {
  mockApiGet.mockClear();
  onButonChanged.mockClear();
});

test('the new side shows at once, one request flips it, and its success is told', async () => {
  await ekranda(<Yer buton={temel} />);
  expect(gorunen()).toEqual(['Beğen', false, false]);
  await bas();
  expect(gorunen()).toEqual(['Beğendin', true, true]);
  // A press during the request sends nothing; the count of 1 at the end proves it.
  await bas();
  expect(screen.getByLabelText('Lütfen bekleyiniz.')).toBeTruthy();
  await cevap({ bilgi: 1 });
  expect(gorunen()).toEqual(['Beğendin', true, false]);
  // The message comes from the side that was pressed, not from the one now shown.
  expect(screen.getByLabelText('Beğendiniz')).toBeTruthy();
  expect(mockApiGet).toHaveBeenCalledTimes(1);
});

test('a failure takes it back, also for those who follow it', async () => {
  await ekranda(<Yer buton={temel} />);
  await bas();
  await cevap({ hata: 1 });
  expect(gorunen()).toEqual(['Beğen', false, false]);
  // Followers hear '2' on the press and '1' when the failure undoes it.
  expect(onButonChanged.mock.calls.map(([{ yeniDurum }]) => yeniDurum)).toEqual(['2', '1']);
});

test('a state from outside replaces its own; the same one again changes nothing', async () => {
  const { rerender } = await ekranda(<Yer buton={temel} />);
  // A new object with equal content must not count as a change.
  rerender(<Yer buton={{ ...temel }} />);
  expect(onButonChanged).not.toHaveBeenCalled();
  // The number 2 is accepted just like the string '1' in temel.
  rerender(<Yer buton={{ ...temel, durum: 2 }} />);
  expect(gorunen()).toEqual(['Beğendin', true, false]);
  rerender(<Yer buton={{ ...temel, url: undefined }} />);
  expect(gorunen()).toBe('unusable');
});

test('a press in no known state does nothing', async () => {
  // Without a state there is no opposite to ask for, so no request goes out.
  await ekranda(<Yer buton={{ ...temel, durum: undefined }} />);
  await bas();
  expect(mockApiGet).not.toHaveBeenCalled();
});

test('a side with a question asks before it acts', async () => {
  await ekranda(<Yer buton={{ ...temel, bir: { onPressOnayYazisi: 'Emin misiniz?' } }} />);
  await bas();
  await screen.findByText('Emin misiniz?');
  expect(mockApiGet).not.toHaveBeenCalled();
  await act(async () => screen.getByText('Evet').click());
  expect(mockApiGet).toHaveBeenCalledTimes(1);
});
