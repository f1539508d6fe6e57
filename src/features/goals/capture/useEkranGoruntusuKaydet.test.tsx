/*
 * Tests the hook that saves and shares views, with the picture module, the camera check and the
 * window size replaced by fakes. Each test runs one action through dene, which returns its result
 * and the toasts shown. The fakes write what they were asked to do into olaylar, and beforeEach
 * empties that list and restores the picture functions.
 */
import { act } from '@testing-library/react';
import type { View } from 'react-native';
import { hookCiz } from '../../../api/testIstekleri';
import { goruntu } from '../../../device/picture/goruntu';
import { kameraGaleriIzinKontrol } from '../../../forms/barcode/kameraGaleriIzinKontrol';
import { useEkranGoruntusuKaydet } from './useEkranGoruntusuKaydet';

// An empty object that beforeEach fills. The hook holds the same object, so a test can swap a
// single function by assigning to it.
jest.mock('../../../device/picture/goruntu', () => ({ goruntu: {} }));
jest.mock('../../../forms/barcode/kameraGaleriIzinKontrol', () => ({
  kameraGaleriIzinKontrol: jest.fn(async () => true),
}));
// The size used for views that come without their own: 844 × 900 / 390 is 1947.7, hence the
// 900x1948 below.
jest.mock('../../../style/useWindowSizes', () => ({
  useGenislik: () => 390,
  useYukseklik: () => 844,
}));

/**
 * A view is only a name here. The fake cek puts it into the address, so a result tells which view
 * it came from.
 */
const gorunum = (ad: string) => ({ current: { ad } as unknown as View });
const olaylar: unknown[] = [];
const yaz =
  (ad: string) =>
  async (adres: string): Promise<void> =>
    void olaylar.push([ad, adres]);

beforeEach(() => {
  olaylar.length = 0;
  Object.assign(goruntu, {
    izinAl: async () => true,
    cek: async ({ ad }: { ad: string }, { width, height }: { width: number; height: number }) =>
      `${ad} ${width}x${height}`,
    kaydet: yaz('kaydet'),
    paylas: yaz('paylas'),
  });
});

/**
 * Runs inside act, so that state changes are applied before the checks. Each run, failed ones too,
 * must end with loading off.
 */
async function dene<T>(islem: (kit: ReturnType<typeof useEkranGoruntusuKaydet>) => Promise<T>) {
  const { result, toastlar } = hookCiz(useEkranGoruntusuKaydet);
  let sonuc: T | undefined;
  await act(async () => {
    sonuc = await islem(result.current);
  });
  expect(result.current.loading).toBe(false);
  return { sonuc, toastlar: toastlar() };
}

// The last row shows that a size of zero counts as none and gives way to the window's.
test.each([
  [390, 390, '900x900'],
  [390, 780, '900x1800'],
  [0, 0, '900x1948'],
])('a view of %i × %i points is saved as %s', async (w, h, olcu) => {
  const { sonuc, toastlar } = await dene((kit) => kit.kaydet(gorunum('a'), w, h));
  expect(sonuc).toBe(`a ${olcu}`);
  expect(toastlar).toEqual([['Kitaplığınıza kaydedildi', false]]);
});

test('sharing keeps a copy without a word', async () => {
  const { toastlar } = await dene((kit) => kit.paylas(gorunum('a'), 390, 390));
  expect(olaylar).toEqual([
    ['kaydet', 'a 900x900'],
    ['paylas', 'a 900x900'],
  ]);
  expect(toastlar).toEqual([]);
});

test('several pages: those without a view are left out, and a failure keeps what was saved', async () => {
  const sayfalar = [gorunum('a'), { current: null }, gorunum('c'), gorunum('d')];
  const hepsi = await dene((kit) => kit.topluKaydet(sayfalar.slice(0, 3)));
  expect(hepsi.sonuc).toEqual(['a 900x1948', 'c 900x1948']);
  // Saving c throws and ends the loop, so d is not tried. The address of a was already in the list
  // and is still returned.
  goruntu.kaydet = async (adres) => {
    if (adres.startsWith('c')) throw new Error('The phone is full');
  };
  const { sonuc, toastlar } = await dene((kit) => kit.topluKaydet(sayfalar));
  expect(sonuc).toEqual(['a 900x1948']);
  expect(toastlar).toEqual([['Bir hata oluştu', true]]);
});

test('without permission nothing is captured, and whoever pressed hears why', async () => {
  goruntu.izinAl = async () => false;
  goruntu.cek = jest.fn();
  const { sonuc, toastlar } = await dene((kit) => kit.kaydet(gorunum('a')));
  expect(sonuc).toBeUndefined();
  expect(toastlar).toEqual([[expect.stringMatching(/^Fotoğraflarınıza erişim izni/), true]]);
  // The batch answers with an empty list where a single save gives undefined.
  expect((await dene((kit) => kit.topluKaydet([gorunum('a')]))).sonuc).toEqual([]);
  expect(goruntu.cek).not.toHaveBeenCalled();
});

test('a camera that is closed to the app is told of once, however many pages there are', async () => {
  // beforeEach refills goruntu only, so this refusal also holds for any test placed below.
  jest.mocked(kameraGaleriIzinKontrol).mockResolvedValue(false);
  const { sonuc, toastlar } = await dene((kit) => kit.topluKaydet([gorunum('a'), gorunum('b')]));
  expect(sonuc).toEqual([]);
  expect(toastlar).toHaveLength(1);
});
