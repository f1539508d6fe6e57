/*
 * Checks what a press on the ad bar of a sponsored post does. The bar is rendered with a report
 * context that writes the reported kinds into an array, while the browser and the follow hook are
 * mocked. The tests then press the bar by its label and compare what was opened, liked or
 * reported.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { Gonderi, ReklamButonu } from '../../../records/gonderi';
import { ekranda } from '../../../ui/testEkrani';
import { type Raporlar, RaporlarContext } from '../reports/raporlar';
import { GonderiReklamButon } from './GonderiReklamButon';

const acilanlar: string[] = [];
jest.mock('../../../device/sharing/tarayici', () => ({
  tarayici: { sistemdeAc: (adres: string) => acilanlar.push(adres) },
}));
/**
 * Keeps the onChange of the latest render, so that a test can give the service's answer when it
 * wants to.
 */
const mockTakip: { onChange?: (takipte: boolean) => void } = {};
jest.mock('../../readers/useOkurTakip', () => ({
  useOkurTakip: ({ onChange }: typeof mockTakip) => {
    mockTakip.onChange = onChange;
    // The press does nothing here, so a report can't come from it.
    return { isActive: false, onPress: () => {} };
  },
}));

const begen = jest.fn(() => true);
const bildirilenler: string[] = [];
const raporlar: Raporlar = {
  etkilesimEkle: ({ turu }) => bildirilenler.push(turu),
  gosterimEkle: () => {},
};
/**
 * The button is spread in last, so it wins over one in the given post.
 */
const ciz = (reklamButon: ReklamButonu, gonderi: Partial<Gonderi> = {}) =>
  ekranda(
    <RaporlarContext value={raporlar}>
      <GonderiReklamButon
        uxTuru="normal"
        gonderi={{ id: 5, ...gonderi, reklamButon }}
        gonderiIslemRef={{ current: { begen } }}
      />
    </RaporlarContext>,
  );
/**
 * The async act lets promises started by the press settle before the test goes on.
 */
const bas = (yazi: string) => act(async () => fireEvent.click(screen.getByText(yazi)));

beforeEach(() => {
  // Emptied in place, since the mocks write to these same constant arrays.
  acilanlar.length = 0;
  bildirilenler.length = 0;
});

// Where a button has several addresses, one must win: the price's link over the general one, and
// here the ios address over the android one.
test.each<[ReklamButonu, string, string]>([
  [{ tur: 'izle', link: 'https://a.example' }, 'İzle', 'https://a.example'],
  [
    { tur: 'kitapSatinAl', link: 'https://a.example', fiyat: { link: 'https://b.example' } },
    'Satın Al',
    'https://b.example',
  ],
  [
    { tur: 'uygulamayiIndir', android: 'https://a.example', ios: 'https://i.example' },
    'Şimdi Yükle',
    'https://i.example',
  ],
])('%j opens its address outside and is reported', async (reklamButon, yazi, adres) => {
  await ciz(reklamButon);
  await bas(yazi);
  expect(acilanlar).toEqual([adres]);
  expect(bildirilenler).toEqual(['reklamButonTiklandi']);
});

test('a liked post says so, and a press likes through the card', async () => {
  await ciz({ tur: 'begen' }, { buton: { begeni: 1 } });
  await bas('Beğendin');
  expect(begen).toHaveBeenCalledTimes(1);
});

test('a follow is reported once the service has taken it', async () => {
  await ciz({ tur: 'beniTakipEt' });
  await bas('Takip Et');
  // Still empty after the press, which shows that the report waits for onChange.
  expect(bildirilenler).toEqual([]);
  act(() => mockTakip.onChange?.(true));
  expect(bildirilenler).toEqual(['reklamButonTiklandi']);
});
