/*
 * Checks which text the follow button shows for each state of a reader, and which requests its
 * presses send. The mocked `useApiGet` records the addresses in order and reports success, so the
 * tests can tell a press that acts at once from one that asks first.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { Okur } from '../../records/okur';
import { ekranda } from '../../ui/testEkrani';
import { OkurTakipButon } from './OkurTakipButon';

const gidenler: string[] = [];
jest.mock('../../api/useApiGet', () => ({
  ...jest.requireActual('../../api/useApiGet'),
  useApiGet: () => async (url: string) => {
    gidenler.push(url);
    return { bilgi: 1 };
  },
}));

// Emptied in place, because the mocked hook writes to this same array.
beforeEach(() => gidenler.splice(0));

const ciz = (okur: Partial<Okur>) =>
  ekranda(<OkurTakipButon okur={{ id: 5, kadi: 'ayse', ...okur }} isGeriTakipEtYazisi />);
const bas = async (yazi: string) => {
  const dugme = await screen.findByText(yazi);
  await act(async () => fireEvent.click(dugme));
};

const takip = (takipDurumu?: string | number, seniTakipEdiyor = 0) => ({
  takipButon: { turu: 'takip', takipDurumu, seniTakipEdiyor },
});
/**
 * The state comes as a number or as text, and both forms appear here. A waiting request reads the
 * same with and without `isGizli`.
 */
const durumlar: [yazi: string, okur: Partial<Okur>][] = [
  ['Takip Et', {}],
  ['Takip Et', takip()],
  ['Geri Takip Et', takip('1', 1)],
  ['Takiptesin', { ...takip(2), isGizli: 1 }],
  ['İstek gönderildi', takip('3')],
  ['İstek gönderildi', { ...takip('3'), isGizli: 1 }],
  ['Engelledin', { takipButon: { turu: 'engelKaldir' } }],
];
test.each(durumlar)('"%s" for %j', async (yazi, okur) => {
  await ciz(okur);
  expect(screen.getByText(yazi)).toBeTruthy();
});

test('a request that waits is taken back without a question, a follow is not', async () => {
  const { unmount } = await ciz({ ...takip('3'), isGizli: 1 });
  await bas('İstek gönderildi');
  expect(gidenler).toEqual(['okurTakipEt?id=5']);
  unmount();
  await ciz(takip('2'));
  await bas('Takiptesin');
  // Still the one request from before: this press has just opened the question, and 'Evet' sends
  // the second.
  expect(gidenler).toHaveLength(1);
  await bas('Evet');
  expect(gidenler).toHaveLength(2);
});

test('who is no longer blocked can be followed at once', async () => {
  await ciz({ takipButon: { turu: 'engelKaldir' } });
  await bas('Engelledin');
  await bas('Evet');
  // The button was drawn once with the blocked record, so it has to offer following by its own
  // state after the unblocking.
  await bas('Takip Et');
  expect(await screen.findByText('Okur takip edildi: @ayse')).toBeTruthy();
  expect(gidenler).toEqual(['okurEngelle?id=5', 'okurTakipEt?id=5']);
});

test('a reader who cannot be followed says why', async () => {
  await ciz({ takipButon: { turu: 'hata', mesaj: 'Bu okur takip edilemez' } });
  await bas('Takip Et');
  expect(await screen.findByText('Bu okur takip edilemez')).toBeTruthy();
  // The reason comes from the record itself, without asking the service.
  expect(gidenler).toEqual([]);
});
