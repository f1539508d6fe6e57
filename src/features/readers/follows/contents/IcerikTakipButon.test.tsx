/*
 * Follows one button through being switched off, scrolled away and brought back. The fake api
 * records its calls, and the set of dropped ids outlives the unmount as it would in the list. A
 * refused request must leave both the label and the set as they were.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ekranda } from '../../../../ui/testEkrani';
import { IcerikTakipButon } from './IcerikTakipButon';

const gidenler: [url: string, params: unknown][] = [];
/**
 * One shared object answers every call, so changing hata between taps turns the next reply into a
 * failure or back into a success.
 */
const cevap = { bilgi: 1, hata: 0 };
jest.mock('../../../../api/useApiGet', () => ({
  ...jest.requireActual('../../../../api/useApiGet'),
  useApiGet: () => async (url: string, params: unknown) => {
    gidenler.push([url, params]);
    return cevap;
  },
}));

const bas = (yazi: string) => act(async () => fireEvent.click(screen.getByText(yazi)));

test('a row that comes back into the list knows that it was switched off', async () => {
  // Held by the test and not by the button, which is how the second mount learns that 4 was
  // dropped.
  const birakilanlar = { current: new Set<string | number>() };
  const buton = (
    <IcerikTakipButon id={4} turu="kitaplar" isSessiz={false} url="x/ekle" {...{ birakilanlar }} />
  );
  const { unmount } = await ekranda(buton);
  await bas('Takip ediliyor');
  unmount();
  await ekranda(buton);
  cevap.hata = 1;
  await bas('Takip et');
  expect(screen.getByText('Takip et')).toBeTruthy();
  // The id may leave the set only after a successful reply.
  expect(birakilanlar.current.has(4)).toBe(true);
  cevap.hata = 0;
  await bas('Takip et');
  expect(screen.getByText('Takip ediliyor')).toBeTruthy();
  // One request does both.
  const istek = ['x/ekle', { icerikId: 4, turu: 'kitaplar' }];
  // Three taps, the refused one included, send three equal requests.
  expect(gidenler).toEqual([istek, istek, istek]);
});
